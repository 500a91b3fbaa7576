type CameraScanner = { isPriceList?: boolean; onScanDNI?: (text: string) => void } | undefined;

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
