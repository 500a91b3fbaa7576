import { CommerceNavigator } from "@/navigation/CommerceNavigator";
import { DeliveryNavigator } from "@/navigation/DeliveryNavigator";
import { HomeNavigator } from "@/navigation/HomeNavigator";
import { RootStack } from "@/navigation/RootStack";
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
import { AnimatedSplash } from "@/screens/coupons/AnimatedSplash";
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

/** Each screen's module runs when the route is first shown. */
export const signedInRoutes = (
  <>
    <RootStack.Screen
      name="Home"
      getComponent={() => HomeNavigator}
      options={{ gestureEnabled: false }}
    />
    <RootStack.Screen name="EmailConfirmation" getComponent={() => EmailConfirmationScreen} />
    <RootStack.Screen name="CameraScanner" getComponent={() => CameraScanner} />
    <RootStack.Screen name="SurpriseCameraScanner" getComponent={() => SurpiseCameraScanner} />
    <RootStack.Screen name="BrancheList" getComponent={() => BrancheList} />
    <RootStack.Screen name="ScannedProduct" getComponent={() => ScannedProduct} />
    <RootStack.Screen name="SearchProductText" getComponent={() => SearchProductList} />
    <RootStack.Screen name="ScannerScreen" getComponent={() => ScannerScreen} />
    <RootStack.Screen name="MyTickets" getComponent={() => MyTicketsScreen} />
    <RootStack.Screen name="Profile" getComponent={() => ProfileScreen} />
    <RootStack.Screen name="Feedback" getComponent={() => FeedbackScreen} />
    <RootStack.Screen name="Questions" getComponent={() => FrequentQuestions} />
    <RootStack.Screen name="QuestionDetailScreen" getComponent={() => QuestionDetailScreen} />
    <RootStack.Screen name="TicketDetail" getComponent={() => TicketDetailScreen} />
    <RootStack.Screen name="TicketFilter" getComponent={() => TicketFilterScreen} />
    <RootStack.Screen name="CouponDetail" getComponent={() => CouponDetailScreen} />
    <RootStack.Screen name="CouponDetailV" getComponent={() => CouponDetailScreenV} />
    <RootStack.Screen name="QRDetail" getComponent={() => QRDetailScreen} />
    <RootStack.Screen name="QRDetailV" getComponent={() => QRDetailScreenV} />
    <RootStack.Screen name="WebViewScreen" getComponent={() => WebViewContainer} />
    <RootStack.Screen name="FavoriteCategories" getComponent={() => FavoriteScreen} />
    <RootStack.Screen name="FavoriteList" getComponent={() => FavoriteListScreen} />
    <RootStack.Screen name="FavoriteDetail" getComponent={() => FavoriteDetailScreen} />
    <RootStack.Screen name="FavoriteSuccess" getComponent={() => FavoriteSuccessScreen} />
    <RootStack.Screen name="FavoriteBalance" getComponent={() => FavoriteBalanceScreen} />
    <RootStack.Screen name="PhotoProfile" getComponent={() => PhotoProfileScreen} />
    <RootStack.Screen name="SearchBranch" getComponent={() => SearchBranchScreen} />
    <RootStack.Screen name="SearchByLocation" getComponent={() => SearchByLocationScreen} />
    <RootStack.Screen name="SelectLocation" getComponent={() => SelectLocationScreen} />
    <RootStack.Screen name="Notifications" getComponent={() => NotificationScreen} />
    <RootStack.Screen name="ShopList" getComponent={() => ShopListMainScreen} />
    <RootStack.Screen
      name="CouponSurpriseSuccessScreen"
      getComponent={() => CouponSurpriseSuccessScreen}
    />
    <RootStack.Screen name="ShopingListDetailScreen" getComponent={() => ShopingListDetailScreen} />
    <RootStack.Screen name="ShopListMain" getComponent={() => ShopListMainScreen} />
    <RootStack.Screen name="InviteToListScreen" getComponent={() => InviteToListScreen} />
    <RootStack.Screen name="AnimatedSplash" getComponent={() => AnimatedSplash} />
    <RootStack.Screen name="DeleteAccountScreen" getComponent={() => DeleteAccountScreen} />
    <RootStack.Screen name="Savings" getComponent={() => Savings} />
    <RootStack.Screen name="SavingDetails" getComponent={() => SavingDetails} />
    <RootStack.Screen name="AllCategories" getComponent={() => AllCategories} />
    <RootStack.Screen name="NearbyBranchesScreen" getComponent={() => NearbyBranchesScreen} />
    <RootStack.Screen name="Delivery" getComponent={() => DeliveryNavigator} />
    <RootStack.Screen name="Commerce" getComponent={() => CommerceNavigator} />
    <RootStack.Screen name="Tracking" getComponent={() => Tracking} />
    <RootStack.Screen name="PaymentSuccess" getComponent={() => PaymentSuccessScreen} />
    <RootStack.Screen name="PaymentVerifying" getComponent={() => PaymentVerifyingScreen} />
    <RootStack.Screen name="Payment" getComponent={() => PaymentScreen} />
    <RootStack.Screen name="PricedList" getComponent={() => PricedList} />
    <RootStack.Screen name="PricedListCoupons" getComponent={() => PricedListCoupons} />
    <RootStack.Screen name="FavoriteBranch" getComponent={() => FavoriteBranch} />
    <RootStack.Screen name="EmployeeDiscountScreen" getComponent={() => EmployeeDiscountScreen} />
    <RootStack.Screen
      name="EmployeeDiscountListScreen"
      getComponent={() => EmployeeDiscountListScreen}
    />
  </>
);
