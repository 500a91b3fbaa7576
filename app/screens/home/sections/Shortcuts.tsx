import { StyleSheet } from "react-native";
import { toIconName } from "@/components/base/iconRegistry";
import { OptionsSlider } from "@/components/coupons/OptionsSlider";
import { useModal } from "@/components/kit/useModal";
import { CustomIcon } from "@/components/nvl/cards/CustomIcon";
import { Modal } from "@/components/nvl/modal/Modal";
import { useHome } from "@/screens/home/useHome";
import { useAppSelector } from "@/store/hooks";
import { colors } from "@/theme/colors";
import { horizontalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { useIsDrawn } from "@/utils/useIsDrawn";

export function Shortcuts() {
  const icons = useAppSelector((state) => state.appFeatures.icons);
  const isAuth = useAppSelector((state) => state.auth.isAuth);
  const { showModal, hideModal } = useModal();
  const { followShortcut } = useHome();
  const isDrawn = useIsDrawn();

  function handleOnPress(event: string) {
    if (!event || followShortcut(event)) return;
    showModal(
      <Modal
        preset="update"
        mainTx="home.outdated.title"
        secondaryTx="home.outdated.text"
        mainButtonTx="modal.eCommerce.mainButton"
        mainOnPress={hideModal}
        onClose={hideModal}
      />,
    );
  }

  if (icons.length === 0) return null;
  return (
    <OptionsSlider
      // The first frame draws only the tiles that are visible at first.
      data={isDrawn ? icons : icons.slice(0, 4)}
      bounces={false}
      snapToInterval={horizontalScale(96)}
      style={styles.row}
      contentContainerStyle={styles.tiles}
      renderItems={(
        { icon, title, event, authRequired, iconType, tag, tagName, tagColor },
        index,
      ) => (
        <CustomIcon
          key={index}
          {...{ title, tag, tagName, tagColor, isAuth }}
          icon={toIconName(icon) ?? "info"}
          iconType={isAuth ? iconType : undefined}
          disabled={authRequired && !isAuth}
          titleStyle={[styles.title, authRequired && !isAuth && styles.locked]}
          onPress={() => handleOnPress(event)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  /** On narrow phones a long word may use the gap between the tiles. */
  title: { minWidth: 80, marginHorizontal: -spacing.tiny },
  locked: { color: colors.palette.grey600 },
  row: { flexGrow: 0 },
  tiles: { gap: horizontalScale(16), paddingHorizontal: spacing.medium },
});
