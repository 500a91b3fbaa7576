/** Findings that were looked at and stay. */
export const KEPT = [
  // The component library, with what only its indexes offer.
  /^app\/components\/((base\/)?index\.ts|kit\/toastConfig\.tsx)/,
  // Taken whole: the server loads every service, the delivery machine every actor.
  /^sandbox\/services\/\w+\.ts: routes$/,
  /^app\/screens\/delivery\/machine\/actors\.ts/,
  // Two slices of one name answer the same actions, through whichever creator.
  /^app\/store\/benefits\/employeeDiscount\w*\.ts: setEmployee(List|Selected)$/,
  // Ready, but no screen asks for them.
  /^app\/store\/delivery\/.+: (clear|reset)\w+$/,
  /^app\/screens\/delivery\/machine\/selectors\.ts/,
  /^app\/config\/constants\/BarcodeFormat\.ts/,
  /^app\/store\/(core\/user\.thunks|home\/AppRecommendation|session\/modalError)\.ts/,
  /: (getSurpriseCoupons|setCouponStepperStatus)$/,
  /^app\/store\/branches\/pricedListLookups\.thunks\.ts/,
  /branches\/.+: (cardFunctionsEnabledAction|setSelectedBranch|setDetailPromotion(Loading)?)$/,
  /catalog\/.+: (clear(SearchResults|AppliedFacets|MegaMenu|SearchHistory)|getDiscountPercentage)$/,
  /catalog\/.+: reset(Department|StockState)$/,
  /^app\/screens\/benefits\/favorite\/useCategories\.ts/,
  /benefits\/.+: (clearCategory|setFetchedCategories|setIsLoadingAssets)$/,
  /(benefits|branches|coupons)\/.+: reset\w+State$/,
  /^app\/store\/home\/(rateApp|survey)\.ts/,
  /^app\/store\/shop\/ecommerceHome\.ts: (clear|reset)\w+$/,
  /^plp\.productLimitModal\./,
  /^app\/components\/lists\/useModalNotificationListAdd\.ts$/,
  /shoppingLists\.ts: (MODAL_NOTIFICATION_LIST_ADD_STEPS|INVITATION_ACTIONS)$/,
  /session\/.+: (clearEmailError|setEmails|setLastProcessedDeepLink|resetEcommerce)$/,
  /session\/.+: (setEcommerceLoginData|clearEcommerceLogin|ECOMMERCE_VALIDATE_EMAIL)$/,
  /: (setIconsLoading|setIsScanningInfo|formatCurrencyCartDiscount|resetAvatar|setCrashUser)$/,
  /^app\/theme\/scale\.ts: moderateScale$/,
  // Texts in the same state.
  /^(buttons|modalLevelSavings|timedBanner|emailConfirmationScreen\.modal)\./,
  /^(common\.(ok|cancel|back|logOut)|webView\.(password|email|ecommerce|profile))$/,
  /^(errors\.invalidEmail|errorScreen\.traceTitle|loginScreen\.unregisteredEmail)$/,
  /^modal\.(genericError|wrong(Password|User)|eCommerce|(rate|bad)\w+|emptyCoupon)\.secondaryButton$/,
  /^modal\.(rateApp\.(sub)?title|downloadSuccess\.mainButton|registerChatBot\.subtitle)$/,
  /^(tutorial\.(first|second|third)StepTitle|emptyStateComponent\.nearbyBranches\.heading)$/,
  /^(appRecommendation\.(share\w+|desc1)|monthFav\.(endDiscount|error\w+)|coupon\.daysRemaining)$/,
  /^(favoriteSuccessScreen\.info1|scanneedProduct\.(priceNumber2?|myNVPrice|packForOneUnit))$/,
  /^stock\.(homeStock\.error|listItemsScreen\.product|stock(NotAvailableInBranch|Result)|chipEan)$/,
  /^pricedList\.(details\.validUntil|empty\.calculatorNotFound\.title)$/,
  /^shopList\w*\.(members.+\.deletedSuccess|errorToast|\w+\.errorToastDeleteNotAdmin)$/,
  /^(ticketScreen\.ticketMessage|feedbackScreen\.(errorInput|fullCharacter))$/,
  /^checkout\.cart\.(productDeleted|error\.(add|remove)Item|error\.updateQuantity)$/,
  /^geolocation\.(availableDeliveryOptions\.tabs\.notAvailable\.\w+|errorScreens\.\w+\.button)$/,
  /^tracking\.(stepper\.(onWay\.from|delivered\.message)|errorMessageTracking)$/,
  // The drawing of the app's icon.
  /^app\/assets\/app\/mark\.svg$/,
  // Other packages need these, and the project fixes their versions.
  /^(@types\/.+|@expo\/metro-runtime|babel-plugin-react-compiler|esbuild|prop-types)$/,
  /^(react-dom|react-native-(pager-view|screens))$/,
];
