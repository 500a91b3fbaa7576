export { GoToCartButton } from "@/components/catalog/GoToCartButton";
export { SpecificationComponent } from "@/components/catalog/SpecificationComponent";
export { AnimatedSplash } from "@/components/coupons/AnimatedSplash";
export { Coupon } from "@/components/coupons/Coupon";
export { CouponBadge } from "@/components/coupons/CouponBadge";
export { CustomTooltip } from "@/components/coupons/CustomTooltip";
export { UsedCouponImageOverlay } from "@/components/coupons/UsedCouponImageOverlay";
export { AcceptedRecommendationsChip } from "@/components/home/AcceptedRecommendationsChip";
export { AppRecommendationCouponsCard } from "@/components/home/AppRecommendationCouponsCard";
export { AppRecommendationHomeCard } from "@/components/home/AppRecommendationHomeCard";
export { VoucherCard } from "@/components/home/VoucherCard";
export { InfoMessageCard } from "@/components/kit/InfoMessageCard";
export { RoundedContent } from "@/components/kit/RoundedContent";
export { Spinner } from "@/components/kit/Spinner";
export { toastConfig } from "@/components/kit/toastConfig";
export { toastConfigNVL } from "@/components/kit/toastConfigNVL";
export {
  showErrorToast,
  showInfoToast,
  showingToast,
  showSuccessToast,
  showSuccessToastNVL,
} from "@/components/kit/toasts";
export { Accordion } from "@/components/nvl/Accordion";
export { BottomSheetModal } from "@/components/nvl/BottomSheetModal";
export { BranchOptions } from "@/components/nvl/BranchOptions";
export { BranchType } from "@/components/nvl/BranchType";
export { CategoryCard } from "@/components/nvl/CategoryCard";
export { CollapsibleView } from "@/components/nvl/CollapsibleView";
export { CollapsibleWithImage } from "@/components/nvl/CollapsibleWithImage";
export { CustomCard } from "@/components/nvl/cards/CustomCard";
export { CustomIcon } from "@/components/nvl/cards/CustomIcon";
export { DualTextRow } from "@/components/nvl/cards/DualTextRow";
export { ExpirationChip } from "@/components/nvl/cards/ExpirationChip";
export { MagnoPriceCard } from "@/components/nvl/cards/MagnoPriceCard";
export { MiNorvaleCard } from "@/components/nvl/cards/MiNorvaleCard";
export { ModalStatus } from "@/components/nvl/cards/ModalStatus";
export { MonthFav } from "@/components/nvl/cards/MonthFav";
export { MonthFavSkel } from "@/components/nvl/cards/MonthFavSkel";
export { Price } from "@/components/nvl/cards/Price";
export { PromotionCard } from "@/components/nvl/cards/PromotionCard";
export { SearchBar } from "@/components/nvl/cards/SearchBar";
export { SearchBranchCard } from "@/components/nvl/cards/SearchBranchCard";
export { ShopListItemCard } from "@/components/nvl/cards/ShopListItemCard";
export { Stepper } from "@/components/nvl/cards/Stepper";
export { StepperList } from "@/components/nvl/cards/StepperList";
export { NVLHeader } from "@/components/nvl/header/NVLHeader";
export { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
export { LoadingDots } from "@/components/nvl/LoadingDots";
export { NVLButton } from "@/components/nvl/NVLButton";
export { Skeleton } from "@/components/nvl/Skeleton";
export { CartTotalsSkeleton } from "@/components/nvl/skeletons/CartTotalsSkeleton";
export { ReplacementCriteriaSkeleton } from "@/components/nvl/skeletons/ReplacementCriteriaSkeleton";
export { SkeletonPlaceholderCategory } from "@/components/nvl/skeletons/SkeletonPlaceholderCategory";
export { SkeletonPlaceholderCoupons } from "@/components/nvl/skeletons/SkeletonPlaceholderCoupons";
export { SkeletonPlaceholderIconGrid } from "@/components/nvl/skeletons/SkeletonPlaceholderIconGrid";
export { SkeletonPlaceholderMonthFav } from "@/components/nvl/skeletons/SkeletonPlaceholderMonthFav";
export { SkeletonPlaceholderSlider } from "@/components/nvl/skeletons/SkeletonPlaceholderSlider";
export { TextWithUrls } from "@/components/nvl/TextWithUrls";
