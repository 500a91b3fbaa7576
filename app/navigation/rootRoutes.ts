import type { RouteProp } from "@react-navigation/native";
import type { ComponentType } from "react";
import type { AppNavigation, RootParams } from "@/routes/params";

export const signedInRoutes = [
  "Home",
  "EmailConfirmation",
  "CameraScanner",
  "SurpriseCameraScanner",
  "BrancheList",
  "ScannedProduct",
  "SearchProductText",
  "ScannerScreen",
  "MyTickets",
  "Profile",
  "Feedback",
  "Questions",
  "QuestionDetailScreen",
  "TicketDetail",
  "TicketFilter",
  "CouponDetail",
  "CouponDetailV",
  "QRDetail",
  "QRDetailV",
  "WebViewScreen",
  "FavoriteCategories",
  "FavoriteList",
  "FavoriteDetail",
  "FavoriteSuccess",
  "FavoriteBalance",
  "PhotoProfile",
  "SearchBranch",
  "SearchByLocation",
  "SelectLocation",
  "Notifications",
  "ShopList",
  "CouponSurpriseSuccessScreen",
  "ShopingListDetailScreen",
  "ShopListMain",
  "InviteToListScreen",
  "AnimatedSplash",
  "DeleteAccountScreen",
  "Savings",
  "SavingDetails",
  "AllCategories",
  "NearbyBranchesScreen",
  "Delivery",
  "Commerce",
  "Tracking",
  "PaymentSuccess",
  "PaymentVerifying",
  "Payment",
  "PricedList",
  "PricedListCoupons",
  "FavoriteBranch",
  "EmployeeDiscountScreen",
  "EmployeeDiscountListScreen",
] as const;

export const guestRoutes = [
  "WebViewScreenGuest",
  "HomeGuest",
  "FeedbackGuest",
  "QuestionsGuest",
  "QuestionDetailScreenGuest",
  "CameraScannerGuest",
  "BrancheListGuest",
  "SearchProductTextGuest",
  "ScannedProductGuest",
  "ScannerScreenGuest",
  "SearchByLocationGuest",
  "SearchBranchGuest",
  "SelectLocationGuest",
  "ShopListGuest",
  "NearbyBranchesScreenGuest",
  "ChatBox",
] as const;

export type LaterRoute = (typeof signedInRoutes | typeof guestRoutes)[number];

type ScreenProps<Name extends LaterRoute> = {
  route: RouteProp<RootParams, Name>;
  navigation: AppNavigation;
};

/** Functions, so that a screen's module runs only when its route is first shown. */
export type ScreenTable = { [Name in LaterRoute]: () => ComponentType<ScreenProps<Name>> };
