import type { AutoImageSource } from "@/components/base/useAutoImage";
import type { TextKey } from "@/texts/translate";

export type EmptyStatePreset = {
  imageSource: AutoImageSource;
  heading?: TextKey;
  content?: TextKey;
  button?: TextKey;
  secondaryButton?: TextKey;
};

const nothingHere: AutoImageSource = require("@/assets/images/EmptyState.svg");
const problem: AutoImageSource = require("@/assets/images/ErrorEmptyState.svg");
const maintenance: AutoImageSource = require("@/assets/images/MaintenanceEmptyState.svg");
const noBranchHere: AutoImageSource = require("@/assets/images/cloudLocationPin.svg");
const noBranchThere: AutoImageSource = require("@/assets/images/cloudUbication.svg");
const calculator: AutoImageSource = require("@/assets/images/cloudcalculator.svg");
const noCoupons: AutoImageSource = require("@/assets/images/couponEmpty.svg");

export const emptyStatePresets = {
  empty: {
    imageSource: nothingHere,
    heading: "emptyStateComponent.empty.heading",
    content: "emptyStateComponent.empty.content",
  },
  error: {
    imageSource: problem,
    heading: "emptyStateComponent.error.heading",
    content: "emptyStateComponent.error.content",
  },
  maintenance: {
    imageSource: maintenance,
    heading: "emptyStateComponent.maintenance.heading",
    content: "emptyStateComponent.maintenance.content",
  },
  coupons: {
    imageSource: nothingHere,
    heading: "emptyStateComponent.coupon.heading",
    content: "emptyStateComponent.coupon.content",
  },
  notification: {
    imageSource: nothingHere,
    heading: "emptyStateComponent.notification.heading",
    content: "emptyStateComponent.notification.content",
  },
  tickets: {
    imageSource: nothingHere,
    heading: "emptyStateComponent.ticket.heading",
    content: "emptyStateComponent.ticket.content",
  },
  branchs: {
    imageSource: nothingHere,
    heading: "emptyStateComponent.branch.heading",
    content: "emptyStateComponent.branch.content",
  },
  nearbyBranches: {
    imageSource: nothingHere,
    heading: "emptyStateComponent.branch.heading",
    content: "emptyStateComponent.nearbyBranches.content",
  },
  favorites: {
    imageSource: nothingHere,
    heading: "emptyStateComponent.favorite.heading",
    content: "emptyStateComponent.favorite.content",
  },
  scanner: {
    imageSource: nothingHere,
    heading: "emptyStateComponent.scanner.heading",
    content: "emptyStateComponent.scanner.content",
    button: "emptyStateComponent.scanner.button",
    secondaryButton: "emptyStateComponent.scanner.secondaryButton",
  },
  branchesPermissionsRequired: {
    imageSource: problem,
    heading: "emptyStateComponent.branchesPermissionsRequired.heading",
    content: "emptyStateComponent.branchesPermissionsRequired.content",
  },
  faqs: {
    imageSource: nothingHere,
    heading: "emptyStateComponent.frequentQuestions.heading",
    content: "emptyStateComponent.frequentQuestions.content",
  },
  noBranchesNearby: {
    imageSource: noBranchHere,
    heading: "stock.noNearbyBranches.title",
    content: "stock.noNearbyBranches.subtitle",
    button: "scannerScreen.location",
    secondaryButton: "stock.noNearbyBranches.cancelButton",
  },
  noBranchesNearbyByLocation: {
    imageSource: noBranchThere,
    heading: "stock.noBranchesNearbyByLocation.title",
    content: "stock.noBranchesNearbyByLocation.subtitle",
    button: "stock.noBranchesNearbyByLocation.searchButton",
    secondaryButton: "stock.noNearbyBranches.cancelButton",
  },
  branchesPermissionsRequiredPriceList: {
    imageSource: problem,
    heading: "pricedList.empty.noPermissions.title",
    content: "pricedList.empty.noPermissions.subtitle",
    button: "pricedList.empty.noPermissions.finish",
  },
  noBranchesNearbyShop: {
    imageSource: noBranchHere,
    heading: "pricedList.empty.noBranch.title",
    content: "pricedList.empty.noBranch.subtitle",
    button: "pricedList.empty.noBranch.finish",
  },
  addProductScanner: { imageSource: calculator },
  addCouponPricedList: {
    imageSource: noCoupons,
    heading: "pricedList.coupons.title",
    content: "pricedList.coupons.subtitle",
  },
  calculatorNotAvailable: {
    imageSource: calculator,
    button: "pricedList.empty.calculatorNotAvailable.button",
  },
  calculatorNotFound: {
    imageSource: calculator,
    button: "pricedList.empty.calculatorNotAvailable.button",
  },
} satisfies Record<string, EmptyStatePreset>;
