/** With `onScanDNI` the camera reads an identity card, and passes its text on. */
type CameraScanner = { isPriceList?: boolean; onScanDNI?: (text: string) => void } | undefined;

/**
 * With `isPriceList` the code is looked up at the nearest branch, then added to the calculator.
 * With `fromScanner` the camera has looked the code up already.
 */
type ScannedProduct = { ean: string; isPriceList?: boolean; fromScanner?: boolean };

type SearchProduct = { isPriceList?: boolean } | undefined;

export type BranchesRoutes = {
  CameraScanner: CameraScanner;
  BrancheList: undefined;
  ScannedProduct: ScannedProduct;
  SearchProductText: SearchProduct;
  ScannerScreen: undefined;
  SearchBranch: undefined;
  SearchByLocation: undefined;
  SelectLocation: undefined;
  NearbyBranchesScreen: undefined;
  PricedList: { ean?: string } | undefined;
  PricedListCoupons: undefined;
  FavoriteBranch: undefined;
};

export type BranchesGuestRoutes = {
  CameraScannerGuest: CameraScanner;
  BrancheListGuest: undefined;
  ScannedProductGuest: ScannedProduct;
  SearchProductTextGuest: SearchProduct;
  ScannerScreenGuest: undefined;
  SearchBranchGuest: undefined;
  SearchByLocationGuest: undefined;
  SelectLocationGuest: undefined;
  NearbyBranchesScreenGuest: undefined;
};

export type BranchesTabs = {
  Scanner: undefined;
};
