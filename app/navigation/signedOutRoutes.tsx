import { HomeNavigator } from "@/navigation/HomeNavigator";
import { RootStack } from "@/navigation/RootStack";
import { ChatBox } from "@/screens/account/ChatBox";
import { FeedbackScreen } from "@/screens/account/FeedbackScreen";
import { FrequentQuestions } from "@/screens/account/FrequentQuestions";
import { QuestionDetailScreen } from "@/screens/account/QuestionDetailScreen";
import { BrancheList } from "@/screens/branches/BrancheList";
import { CameraScanner } from "@/screens/branches/CameraScanner";
import { NearbyBranchesScreen } from "@/screens/branches/NearbyBranchesScreen";
import { ScannedProduct } from "@/screens/branches/ScannedProduct";
import { ScannerScreen } from "@/screens/branches/ScannerScreen";
import { SearchBranchScreen } from "@/screens/branches/SearchBranchScreen";
import { SearchByLocationScreen } from "@/screens/branches/SearchByLocationScreen";
import { SearchProductList } from "@/screens/branches/SearchProductList";
import { SelectLocationScreen } from "@/screens/branches/SelectLocationScreen";
import { LoginScreen } from "@/screens/core/LoginScreen";
import { SplashScreen } from "@/screens/core/SplashScreen";
import { WebViewContainer } from "@/screens/core/WebViewContainer";
import { WelcomeScreen } from "@/screens/core/WelcomeScreen";
import { ShopListMainScreen } from "@/screens/lists/ShopListMainScreen";

/** Names ending in "Guest" are store-face screens that need no login. */
export const signedOutRoutes = (
  <>
    <RootStack.Screen name="SplashScreen" getComponent={() => SplashScreen} />
    <RootStack.Screen name="Welcome" getComponent={() => WelcomeScreen} />
    <RootStack.Screen name="Login" getComponent={() => LoginScreen} />
    <RootStack.Screen name="WebViewScreenGuest" getComponent={() => WebViewContainer} />
    <RootStack.Screen name="HomeGuest" getComponent={() => HomeNavigator} />
    <RootStack.Screen name="FeedbackGuest" getComponent={() => FeedbackScreen} />
    <RootStack.Screen name="QuestionsGuest" getComponent={() => FrequentQuestions} />
    <RootStack.Screen name="QuestionDetailScreenGuest" getComponent={() => QuestionDetailScreen} />
    <RootStack.Screen name="CameraScannerGuest" getComponent={() => CameraScanner} />
    <RootStack.Screen name="BrancheListGuest" getComponent={() => BrancheList} />
    <RootStack.Screen name="SearchProductTextGuest" getComponent={() => SearchProductList} />
    <RootStack.Screen name="ScannedProductGuest" getComponent={() => ScannedProduct} />
    <RootStack.Screen name="ScannerScreenGuest" getComponent={() => ScannerScreen} />
    <RootStack.Screen name="SearchByLocationGuest" getComponent={() => SearchByLocationScreen} />
    <RootStack.Screen name="SearchBranchGuest" getComponent={() => SearchBranchScreen} />
    <RootStack.Screen name="SelectLocationGuest" getComponent={() => SelectLocationScreen} />
    <RootStack.Screen name="ShopListGuest" getComponent={() => ShopListMainScreen} />
    <RootStack.Screen name="NearbyBranchesScreenGuest" getComponent={() => NearbyBranchesScreen} />
    <RootStack.Screen name="ChatBox" getComponent={() => ChatBox} />
  </>
);
