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

export type NormalizedStatus =
  | "confirmed"
  | "preparation"
  | "onWay"
  | "readyForPickup"
  | "driver_assigned"
  | "confirmedExternal"
  | "delivered"
  | "canceled"
  | "error";

/** The middleware's status codes, folded into those that the screens know. */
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

/** What sets one kind of order apart. */
export type OrderKind = {
  /** The statuses that are steps, in their order. */
  sequence: NormalizedStatus[];
  steps: ComponentType<StepIconProps>[];
  /** Quick orders have none: they show a running clock. */
  picture?: "shopbox" | "blenderbox" | "starts_blue_box";
  hasMap?: boolean;
  /** Ids of the back end's frequent questions. */
  questions: number[];
};

const TO_PICK_UP: NormalizedStatus[] = ["confirmed", "preparation", "readyForPickup"];

export const TRACKING_TYPES = new Map<string | undefined, OrderKind>(
  Object.entries<OrderKind>({
    DELIVERY_IMMEDIATE: {
      sequence: ["confirmed", "preparation", "onWay"],
      steps: [TrackingSheetIcon, TrackingBoxIcon, UserCheckIcon, BycicleIcon],
      hasMap: true,
      questions: [294, 293, 291],
    },
    PICKUP_IMMEDIATE: {
      sequence: TO_PICK_UP,
      steps: [SheetIcon, TrackingBoxIcon, StoreIcon],
      questions: [294, 291, 296],
    },
    DELIVERY_SCHEDULED_ELECTRO: {
      sequence: ["confirmed", "preparation", "onWay", "driver_assigned"],
      steps: [SheetIcon, TrackingBoxIcon, TrackingTruckIcon, StoreIcon],
      picture: "blenderbox",
      hasMap: true,
      questions: [294, 293, 291],
    },
    PICKUP_SCHEDULED_ELECTRO: {
      sequence: TO_PICK_UP,
      steps: [SheetIcon, TrackingBoxIcon, StoreIcon],
      picture: "blenderbox",
      questions: [294, 291, 302],
    },
    DELIVERY_SCHEDULED_FOOD: {
      sequence: ["confirmed", "preparation", "onWay"],
      steps: [TrackingSheetIcon, TrackingBoxIcon, TrackingTruckIcon],
      picture: "shopbox",
      hasMap: true,
      questions: [294, 291, 299],
    },
    PICKUP_SCHEDULED_FOOD: {
      sequence: TO_PICK_UP,
      steps: [TrackingSheetIcon, TrackingBoxIcon, StoreIcon],
      picture: "shopbox",
      questions: [294, 291, 299],
    },
    EXTERNAL: {
      sequence: ["confirmed", "confirmedExternal"],
      steps: [SheetIcon, StoreCheckIcon],
      picture: "starts_blue_box",
      questions: [294, 293, 291],
    },
  }),
);

export const UNKNOWN_KIND: OrderKind = {
  sequence: [],
  steps: [],
  picture: "shopbox",
  questions: [],
};

/** These take the place of the kind's questions. */
export const FAQ_QUESTIONS_BY_ORDER_STATUS: Partial<Record<NormalizedStatus, number[]>> = {
  canceled: [],
  delivered: [297, 298, 299],
};

export const PROGRESS_VALUES = { INITIAL: 25, COMPLETED: 100 };
