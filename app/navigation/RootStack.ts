import { createNativeStackNavigator } from "@react-navigation/native-stack";
import type { SignedInParams, SignedOutParams } from "@/navigation/params";

export const RootStack = createNativeStackNavigator<SignedInParams & SignedOutParams>();
