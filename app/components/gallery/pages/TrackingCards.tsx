import { useState } from "react";
import { View } from "react-native";
import { HomeVTracking } from "@/components/tracking/HomeVTracking";
import { readOverview } from "@/services/tracking/readOverview";

const ORDERS: [type: string, status: string, minutesToGo?: number][] = [
  ["DELIVERY_IMMEDIATE", "DELIVERY_IN_TRANSIT", 90],
  ["PICKUP_IMMEDIATE", "ORDER_IN_PROCESS", 25],
  ["DELIVERY_IMMEDIATE", "ORDER_IN_PROCESS", -12],
  ["DELIVERY_SCHEDULED_FOOD", "ORDER_RECEIVED"],
  ["PICKUP_SCHEDULED_FOOD", "ORDER_IN_PROCESS"],
  ["DELIVERY_SCHEDULED_ELECTRO", "PENDING_DISPATCH"],
  ["PICKUP_SCHEDULED_ELECTRO", "AVAILABLE_IN_PICKUP"],
  ["EXTERNAL", "EXTERNAL_SELLER"],
  ["DELIVERY_IMMEDIATE", "COMPLETED", -40],
  ["DELIVERY_SCHEDULED_FOOD", "CANCELED"],
  ["PICKUP_SCHEDULED_FOOD", "ERROR"],
  ["BY_DRONE", "ORDER_RECEIVED"],
];

const address = { street: "Avenida Hipólito Yrigoyen", number: "3862", city: "Lanús" };
const pickupPoint = { address: "Avenida Rivadavia 5108, Ciudad Autónoma de Buenos Aires" };

function sampleEntries() {
  return readOverview(
    ORDERS.map(([trackingType, trackingStatus, minutesToGo = 1500], index) => {
      const shippingEstimateDate = new Date(Date.now() + minutesToGo * 60_000).toISOString();
      const shippingData = { shippingEstimateDate, address, pickupPoint };
      const order = { orderId: index, sellers: [{ name: "Casa Nube" }], shippingData };
      return { trackingType, trackingStatus, order };
    }),
  );
}

export function TrackingCards() {
  const [entries] = useState(sampleEntries);
  return entries.map((entry) => (
    <View key={entry.order.orderId} style={{ height: 160 }}>
      <HomeVTracking orderProps={entry} />
    </View>
  ));
}
