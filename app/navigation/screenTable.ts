import { AnimatedSplash } from "@/components/coupons/AnimatedSplash";
import { CommerceNavigator } from "@/navigation/CommerceNavigator";
import { DeliveryNavigator } from "@/navigation/DeliveryNavigator";
import { HomeNavigator } from "@/navigation/HomeNavigator";
import type { ScreenTable } from "@/navigation/rootRoutes";
import { ChatBox } from "@/screens/account/ChatBox";
import { DeleteAccountScreen } from "@/screens/account/DeleteAccountScreen";
import { FeedbackScreen } from "@/screens/account/FeedbackScreen";
import { FrequentQuestions } from "@/screens/account/FrequentQuestions";
import { MyTicketsScreen } from "@/screens/account/MyTicketsScreen";
import { PhotoProfileScreen } from "@/screens/account/PhotoProfileScreen";
import { ProfileScreen } from "@/screens/account/ProfileScreen";
import { QuestionDetailScreen } from "@/screens/account/QuestionDetailScreen";
import { TicketDetailScreen } from "@/screens/account/TicketDetailScreen";
import { TicketFilterScreen } from "@/screens/account/TicketFilterScreen";
import { AllCategories } from "@/screens/benefits/AllCategories";
import { EmployeeDiscountListScreen } from "@/screens/benefits/EmployeeDiscountListScreen";
import { EmployeeDiscountScreen } from "@/screens/benefits/EmployeeDiscountScreen";
import { FavoriteBalanceScreen } from "@/screens/benefits/FavoriteBalanceScreen";
import { FavoriteDetailScreen } from "@/screens/benefits/FavoriteDetailScreen";
import { FavoriteListScreen } from "@/screens/benefits/FavoriteListScreen";
import { FavoriteScreen } from "@/screens/benefits/FavoriteScreen";
import { FavoriteSuccessScreen } from "@/screens/benefits/FavoriteSuccessScreen";
import { BrancheList } from "@/screens/branches/BrancheList";
import { CameraScanner } from "@/screens/branches/CameraScanner";
import { FavoriteBranch } from "@/screens/branches/FavoriteBranch";
import { NearbyBranchesScreen } from "@/screens/branches/NearbyBranchesScreen";
import { PricedList } from "@/screens/branches/PricedList";
import { PricedListCoupons } from "@/screens/branches/PricedListCoupons";
import { ScannedProduct } from "@/screens/branches/ScannedProduct";
import { ScannerScreen } from "@/screens/branches/ScannerScreen";
import { SearchBranchScreen } from "@/screens/branches/SearchBranchScreen";
import { SearchByLocationScreen } from "@/screens/branches/SearchByLocationScreen";
import { SearchProductList } from "@/screens/branches/SearchProductList";
import { SelectLocationScreen } from "@/screens/branches/SelectLocationScreen";
import { PaymentScreen } from "@/screens/checkout/PaymentScreen";
import { PaymentSuccessScreen } from "@/screens/checkout/PaymentSuccessScreen";
import { PaymentVerifyingScreen } from "@/screens/checkout/PaymentVerifyingScreen";
import { EmailConfirmationScreen } from "@/screens/core/EmailConfirmationScreen";
import { WebViewContainer } from "@/screens/core/WebViewContainer";
import { CouponDetailScreen } from "@/screens/coupons/CouponDetailScreen";
import { CouponDetailScreenV } from "@/screens/coupons/CouponDetailScreenV";
import { CouponSurpriseSuccessScreen } from "@/screens/coupons/CouponSurpriseSuccessScreen";
import { QRDetailScreen } from "@/screens/coupons/QRDetailScreen";
import { QRDetailScreenV } from "@/screens/coupons/QRDetailScreenV";
import { SavingDetails } from "@/screens/coupons/SavingDetails";
import { Savings } from "@/screens/coupons/Savings";
import { SurpiseCameraScanner } from "@/screens/coupons/SurpiseCameraScanner";
import { NotificationScreen } from "@/screens/home/NotificationScreen";
import { InviteToListScreen } from "@/screens/lists/InviteToListScreen";
import { ShopingListDetailScreen } from "@/screens/lists/ShopingListDetailScreen";
import { ShopListMainScreen } from "@/screens/lists/ShopListMainScreen";
import { Tracking } from "@/screens/tracking/Tracking";

/** Browsers fetch this table and its screens as a separate file: see `laterScreens`. */
export const screenTable: ScreenTable = {
  Home: () => HomeNavigator,
  EmailConfirmation: () => EmailConfirmationScreen,
  CameraScanner: () => CameraScanner,
  SurpriseCameraScanner: () => SurpiseCameraScanner,
  BrancheList: () => BrancheList,
  ScannedProduct: () => ScannedProduct,
  SearchProductText: () => SearchProductList,
  ScannerScreen: () => ScannerScreen,
  MyTickets: () => MyTicketsScreen,
  Profile: () => ProfileScreen,
  Feedback: () => FeedbackScreen,
  Questions: () => FrequentQuestions,
  QuestionDetailScreen: () => QuestionDetailScreen,
  TicketDetail: () => TicketDetailScreen,
  TicketFilter: () => TicketFilterScreen,
  CouponDetail: () => CouponDetailScreen,
  CouponDetailV: () => CouponDetailScreenV,
  QRDetail: () => QRDetailScreen,
  QRDetailV: () => QRDetailScreenV,
  WebViewScreen: () => WebViewContainer,
  FavoriteCategories: () => FavoriteScreen,
  FavoriteList: () => FavoriteListScreen,
  FavoriteDetail: () => FavoriteDetailScreen,
  FavoriteSuccess: () => FavoriteSuccessScreen,
  FavoriteBalance: () => FavoriteBalanceScreen,
  PhotoProfile: () => PhotoProfileScreen,
  SearchBranch: () => SearchBranchScreen,
  SearchByLocation: () => SearchByLocationScreen,
  SelectLocation: () => SelectLocationScreen,
  Notifications: () => NotificationScreen,
  ShopList: () => ShopListMainScreen,
  CouponSurpriseSuccessScreen: () => CouponSurpriseSuccessScreen,
  ShopingListDetailScreen: () => ShopingListDetailScreen,
  ShopListMain: () => ShopListMainScreen,
  InviteToListScreen: () => InviteToListScreen,
  AnimatedSplash: () => AnimatedSplash,
  DeleteAccountScreen: () => DeleteAccountScreen,
  Savings: () => Savings,
  SavingDetails: () => SavingDetails,
  AllCategories: () => AllCategories,
  NearbyBranchesScreen: () => NearbyBranchesScreen,
  Delivery: () => DeliveryNavigator,
  Commerce: () => CommerceNavigator,
  Tracking: () => Tracking,
  PaymentSuccess: () => PaymentSuccessScreen,
  PaymentVerifying: () => PaymentVerifyingScreen,
  Payment: () => PaymentScreen,
  PricedList: () => PricedList,
  PricedListCoupons: () => PricedListCoupons,
  FavoriteBranch: () => FavoriteBranch,
  EmployeeDiscountScreen: () => EmployeeDiscountScreen,
  EmployeeDiscountListScreen: () => EmployeeDiscountListScreen,

  WebViewScreenGuest: () => WebViewContainer,
  HomeGuest: () => HomeNavigator,
  FeedbackGuest: () => FeedbackScreen,
  QuestionsGuest: () => FrequentQuestions,
  QuestionDetailScreenGuest: () => QuestionDetailScreen,
  CameraScannerGuest: () => CameraScanner,
  BrancheListGuest: () => BrancheList,
  SearchProductTextGuest: () => SearchProductList,
  ScannedProductGuest: () => ScannedProduct,
  ScannerScreenGuest: () => ScannerScreen,
  SearchByLocationGuest: () => SearchByLocationScreen,
  SearchBranchGuest: () => SearchBranchScreen,
  SelectLocationGuest: () => SelectLocationScreen,
  ShopListGuest: () => ShopListMainScreen,
  NearbyBranchesScreenGuest: () => NearbyBranchesScreen,
  ChatBox: () => ChatBox,
};
