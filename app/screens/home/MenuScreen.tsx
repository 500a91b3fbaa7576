import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { FavoriteFeature } from "@/components/benefits/FavoriteFeature";
import { pressMiNorvale } from "@/components/home/cardApp";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { MiNorvaleCard } from "@/components/nvl/cards/MiNorvaleCard";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { Constants } from "@/config/constants/Constants";
import type { AppNavigation } from "@/routes/params";
import { MenuRow } from "@/screens/home/MenuRow";
import { indexSeparators, useMenu } from "@/screens/home/useMenu";
import { fetchFavorite } from "@/store/benefits/favorite.thunks";
import { useHomeFeatures } from "@/store/core/useHomeFeatures";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { spacing } from "@/theme/spacing";

export function MenuScreen({ navigation }: { navigation: AppNavigation }) {
  const isAuth = useAppSelector((state) => state.auth.isAuth);
  const user = useAppSelector((state) => state.user.user);
  const avatarUrl = useAppSelector((state) => state.avatar.userAvatar?.av_filename);
  const items = useMenu();
  const hasFavorite = useHomeFeatures()(Constants.FEATURE_FLAGS.FAVORITE_FF);
  const isInFront = useIsInFront();
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (isInFront) dispatch(fetchFavorite());
  }, [dispatch, isInFront]);

  return (
    <NVLHeaderWrapper
      user={user}
      avatarUrl={avatarUrl}
      onLeftPress={() => isAuth && navigation.navigate("Profile")}
      onRightPress={() => navigation.navigate("Login")}
    >
      <View testID="menu" style={styles.page}>
        <MiNorvaleCard isAuth={isAuth} onButtonPress={() => pressMiNorvale(isAuth)} />
        {hasFavorite && <FavoriteFeature type="secondary" />}
        <View>
          {items.map((item, index) => (
            <MenuRow key={item.id} item={item} hasRule={indexSeparators.includes(index)} />
          ))}
        </View>
        <Text
          tx="menuScreen.version"
          txOptions={{ version: Constants.APP_VERSION }}
          size="xxs"
          style={styles.version}
        />
      </View>
    </NVLHeaderWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: spacing.medium, padding: spacing.medium, paddingBottom: spacing.extraLarge },
  version: { textAlign: "center" },
});
