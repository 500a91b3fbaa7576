import {
  FAQ_QUESTIONS_BY_ORDER_STATUS,
  FAQ_QUESTIONS_BY_TRACKING_TYPE,
  type NormalizedStatus,
  ORDER_TYPE_IMAGES,
  PROGRESS_VALUES,
  STEP_CONFIGS,
  STEP_SEQUENCE_BY_TYPE,
  TRACKING_STATUS_MAPPER,
  TRACKING_TYPE,
  TRACKING_TYPE_KEYWORD,
} from "@/components/tracking/tables";
import type { TrackingAddress, TrackingEntry } from "@/services/tracking/types";
import { translate } from "@/texts/translate";

/** Orders in these statuses are never late, and their clocks stand at zero. */
const WAIT_IS_OVER: NormalizedStatus[] = ["readyForPickup", "delivered", "canceled"];

export type TrackedOrder = ReturnType<typeof trackingOf>;

export function trackingOf({ trackingStatus, trackingType, order }: TrackingEntry) {
  const { shippingEstimateDate, address, pickupPoint } = order.shippingData;
  // An order of an unknown type has the picture of food orders, and no steps.
  const type = Object.values(TRACKING_TYPE).find((each) => each === trackingType);
  const steps = type ? STEP_CONFIGS[type] : [];
  const picture = type ? ORDER_TYPE_IMAGES[type] : "shopbox";
  const status = normalizeStatus(trackingStatus);
  const currentStep = stepOf(status, type ? STEP_SEQUENCE_BY_TYPE[type] : []);
  const isPickup = trackingType?.toUpperCase().includes(TRACKING_TYPE_KEYWORD.PICKUP) ?? false;
  const isExternal = type === TRACKING_TYPE.EXTERNAL;
  return {
    steps,
    picture,
    hasMap: type !== undefined && !isPickup && !isExternal,
    normalizedStatus: status,
    currentStep,
    progressPercentage: progressOf(status, currentStep, steps.length),
    isPickup,
    isExternal,
    isQuick: !picture,
    place: isPickup
      ? pickupPoint.address || pickupPoint.name || translate("tracking.pickupPoint")
      : formatAddress(address),
    seller: order.sellers[0]?.name ?? "",
    /** The estimated time. Clocks count down to it or, for a late order, up from it. */
    awaitedAt: WAIT_IS_OVER.includes(status) ? "" : shippingEstimateDate,
    questionIds:
      FAQ_QUESTIONS_BY_ORDER_STATUS[status] ?? (type ? FAQ_QUESTIONS_BY_TRACKING_TYPE[type] : []),
  };
}

function normalizeStatus(code: string): NormalizedStatus {
  return code ? (TRACKING_STATUS_MAPPER.get(code) ?? "confirmed") : "error";
}

function stepOf(status: NormalizedStatus, sequence: NormalizedStatus[]): number {
  if (status === "error") return -1;
  const isOver = status === "delivered" || status === "canceled";
  return Math.max(0, isOver ? sequence.length - 1 : sequence.indexOf(status));
}

/** The progress bar's length in percent. `step / (icons - 1)` is the place of the step's icon. */
function progressOf(status: NormalizedStatus, step: number, icons: number): number {
  if (step < 0 || icons === 0) return 0;
  if (status === "delivered") return PROGRESS_VALUES.COMPLETED;
  return step === 0 ? PROGRESS_VALUES.INITIAL : (step / (icons - 1)) * PROGRESS_VALUES.COMPLETED;
}

function formatAddress(address?: TrackingAddress): string {
  if (!address) return "";
  const { street, number, complement, city, state } = address;
  const door = street && number && `${street} ${number}`;
  // The city of Buenos Aires is also its own province: the name must not appear twice.
  return [door, complement, city, state !== city && state].filter(Boolean).join(", ");
}
