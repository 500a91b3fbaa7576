import { View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";
import { useHasComeNear } from "@/components/kit/useIsInView";
import { CarouselSection } from "@/components/shop/CarouselSection";
import { CategoryVIcon } from "@/components/shop/CategoryVIcon";
import { CustomVChip } from "@/components/shop/CustomVChip";
import { CustomVSectionHeader } from "@/components/shop/CustomVSectionHeader";
import { SideList } from "@/components/shop/SideList";
import { sectionStyles } from "@/components/shop/sectionStyles";
import {
  SkeletonVCategories,
  SkeletonVChips,
  SkeletonVProducts,
} from "@/components/shop/skeletons";
import { useOpenProducts } from "@/components/shop/useOpenProducts";
import { usePlaceGuard } from "@/components/shop/usePlaceGuard";
import { navigate } from "@/routes/ref";
import { logProductPress } from "@/screens/shop/home/homeEvents";
import { useAppSelector } from "@/store/hooks";
import {
  selectAwaitsCategories,
  selectAwaitsContent,
  selectAwaitsProducts,
  selectCarousels,
  selectCategories,
  selectChips,
} from "@/store/shop/homeSections";
import { translate } from "@/texts/translate";
import { timing } from "@/theme/timing";

export function Chips() {
  const handleNavigateToPLPwithId = useOpenProducts();
  const isAwaited = useAppSelector(selectAwaitsContent);
  const chips = useAppSelector(selectChips);
  if (isAwaited) return <SkeletonVChips />;
  if (chips.length === 0) return null;
  return (
    <SideList
      data={chips}
      keyExtractor={({ text }) => text}
      contentContainerStyle={sectionStyles.chips}
      renderItem={({ item }) => (
        <CustomVChip
          text={item.text}
          LeftIcon={item.iconUrl}
          onPress={() => handleNavigateToPLPwithId(item)}
        />
      )}
    />
  );
}

export function Categories() {
  const guard = usePlaceGuard();
  const isAwaited = useAppSelector(selectAwaitsCategories);
  const categories = useAppSelector(selectCategories);
  if (isAwaited) return <SkeletonVCategories />;
  if (categories.length === 0) return null;
  return (
    <Animated.View entering={FadeIn.duration(timing.quick)} style={sectionStyles.section}>
      <CustomVSectionHeader
        title={translate("home.categories")}
        actionLabel={translate("home.viewAll")}
        onActionPress={() => guard(() => navigate("MegaMenu"))}
        containerStyle={sectionStyles.header}
      />
      <SideList
        data={categories}
        contentContainerStyle={sectionStyles.categories}
        renderItem={({ item }) => (
          <CategoryVIcon
            icon={item.icon}
            label={item.name}
            onPress={() => guard(() => navigate("MegaMenu", { selectedCategoryId: item.id }))}
          />
        )}
      />
    </Animated.View>
  );
}

export function Products({ position }: { position: number }) {
  const isAwaited = useAppSelector(selectAwaitsProducts);
  const carousel = useAppSelector(selectCarousels)[position];
  const [place, isNear] = useHasComeNear(position === 0);
  return (
    <View ref={place}>
      {isAwaited ? (
        <SkeletonVProducts />
      ) : (
        carousel && (
          <CarouselSection carousel={carousel} isNear={isNear} onProductPress={logProductPress} />
        )
      )}
    </View>
  );
}
