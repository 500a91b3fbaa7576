import type { ComponentType } from "react";
import {
  BycicleIcon,
  SheetIcon,
  type StepIconProps,
  StoreCheckIcon,
  StoreIcon,
  TrackingBoxIcon,
  TrackingSheetIcon,
  TrackingTruckIcon,
  UserCheckIcon,
} from "@/components/tracking/stepIcons";

export const NORMALIZED_STATUS = {
  CONFIRMED: "confirmed",
  PREPARATION: "preparation",
  ON_WAY: "onWay",
  READY_FOR_PICKUP: "readyForPickup",
  DRIVER_ASSIGNED: "driver_assigned",
  CONFIRMED_EXTERNAL: "confirmedExternal",
  DELIVERED: "delivered",
  CANCELED: "canceled",
  ERROR: "error",
} as const;

export type NormalizedStatus = (typeof NORMALIZED_STATUS)[keyof typeof NORMALIZED_STATUS];

export const TRACKING_STATUS_MAPPER = new Map<string, NormalizedStatus>([
  ["ORDER_RECEIVED", "confirmed"],
  ["ORDER_IN_PROCESS", "preparation"],
  ["DELIVERY_IN_TRANSIT", "onWay"],
  ["PICKUP_IN_TRANSIT", "onWay"],
  ["AVAILABLE_IN_PICKUP", "readyForPickup"],
  ["PENDING_DISPATCH", "driver_assigned"],
  ["EXTERNAL_SELLER", "confirmedExternal"],
  ["COMPLETED", "delivered"],
  ["CANCELED", "canceled"],
  ["RESCHEDULED", "canceled"],
  ["CREDIT_NOTE_ISSUED", "canceled"],
  ["ORDER_RETURNED", "canceled"],
  ["NOT_FOUND", "error"],
  ["ERROR", "error"],
  ["UNDEFINED", "error"],
]);

export const TRACKING_TYPE = {
  DELIVERY_IMMEDIATE: "DELIVERY_IMMEDIATE",
  PICKUP_IMMEDIATE: "PICKUP_IMMEDIATE",
  DELIVERY_SCHEDULED_ELECTRO: "DELIVERY_SCHEDULED_ELECTRO",
  PICKUP_SCHEDULED_ELECTRO: "PICKUP_SCHEDULED_ELECTRO",
  DELIVERY_SCHEDULED_FOOD: "DELIVERY_SCHEDULED_FOOD",
  PICKUP_SCHEDULED_FOOD: "PICKUP_SCHEDULED_FOOD",
  EXTERNAL: "EXTERNAL",
} as const;

export type TrackingType = keyof typeof TRACKING_TYPE;

export const TRACKING_TYPE_KEYWORD = { PICKUP: "PICKUP" };

const TO_PICK_UP: NormalizedStatus[] = ["confirmed", "preparation", "readyForPickup"];

/**
 * The steps of each order type. A step is named by the status in which it is the current step.
 * Quick deliveries have a fourth icon in `STEP_CONFIGS`, which is never the current step.
 */
export const STEP_SEQUENCE_BY_TYPE: Record<TrackingType, NormalizedStatus[]> = {
  DELIVERY_IMMEDIATE: ["confirmed", "preparation", "onWay"],
  PICKUP_IMMEDIATE: TO_PICK_UP,
  DELIVERY_SCHEDULED_ELECTRO: ["confirmed", "preparation", "onWay", "driver_assigned"],
  PICKUP_SCHEDULED_ELECTRO: TO_PICK_UP,
  DELIVERY_SCHEDULED_FOOD: ["confirmed", "preparation", "onWay"],
  PICKUP_SCHEDULED_FOOD: TO_PICK_UP,
  EXTERNAL: ["confirmed", "confirmedExternal"],
};

export const STEP_CONFIGS: Record<TrackingType, ComponentType<StepIconProps>[]> = {
  DELIVERY_IMMEDIATE: [TrackingSheetIcon, TrackingBoxIcon, UserCheckIcon, BycicleIcon],
  PICKUP_IMMEDIATE: [SheetIcon, TrackingBoxIcon, StoreIcon],
  DELIVERY_SCHEDULED_ELECTRO: [SheetIcon, TrackingBoxIcon, TrackingTruckIcon, StoreIcon],
  PICKUP_SCHEDULED_ELECTRO: [SheetIcon, TrackingBoxIcon, StoreIcon],
  DELIVERY_SCHEDULED_FOOD: [TrackingSheetIcon, TrackingBoxIcon, TrackingTruckIcon],
  PICKUP_SCHEDULED_FOOD: [TrackingSheetIcon, TrackingBoxIcon, StoreIcon],
  EXTERNAL: [SheetIcon, StoreCheckIcon],
};

/** Quick orders have no picture, but a clock. */
export const ORDER_TYPE_IMAGES = {
  DELIVERY_IMMEDIATE: undefined,
  PICKUP_IMMEDIATE: undefined,
  DELIVERY_SCHEDULED_ELECTRO: "blenderbox",
  PICKUP_SCHEDULED_ELECTRO: "blenderbox",
  DELIVERY_SCHEDULED_FOOD: "shopbox",
  PICKUP_SCHEDULED_FOOD: "shopbox",
  EXTERNAL: "starts_blue_box",
} as const;

export const ORDER_STATUS_ICONS: Partial<Record<NormalizedStatus, "green_check" | "red_alert">> = {
  delivered: "green_check",
  canceled: "red_alert",
};

export const FAQ_QUESTIONS_BY_TRACKING_TYPE: Record<TrackingType, number[]> = {
  DELIVERY_IMMEDIATE: [294, 293, 291],
  PICKUP_IMMEDIATE: [294, 291, 296],
  DELIVERY_SCHEDULED_ELECTRO: [294, 293, 291],
  PICKUP_SCHEDULED_ELECTRO: [294, 291, 302],
  DELIVERY_SCHEDULED_FOOD: [294, 291, 299],
  PICKUP_SCHEDULED_FOOD: [294, 291, 299],
  EXTERNAL: [294, 293, 291],
};

/** In these statuses, this list replaces the questions of the order's type. It may be empty. */
export const FAQ_QUESTIONS_BY_ORDER_STATUS: Partial<Record<NormalizedStatus, number[]>> = {
  canceled: [],
  delivered: [297, 298, 299],
};

export const PROGRESS_VALUES = { INITIAL: 25, COMPLETED: 100 };
