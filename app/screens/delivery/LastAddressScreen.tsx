import { FlatList, StyleSheet, View } from "react-native";
import { SpokenText } from "@/components/base/SpokenText";
import { AddressOptionCard } from "@/components/delivery/AddressOptionCard";
import { LoadingOverlay } from "@/components/kit/LoadingOverlay";
import { Spinner } from "@/components/kit/Spinner";
import { RefreshControl } from "@/platform/refresh";
import { deliveryStyles } from "@/screens/delivery/deliveryStyles";
import { StepButton } from "@/screens/delivery/StepButton";
import { StepLayout } from "@/screens/delivery/StepLayout";
import { TouchableText } from "@/screens/delivery/TouchableText";
import { useLastAddress } from "@/screens/delivery/useLastAddress";
import { getAddressDisplayName } from "@/services/delivery/addressNames";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

export function LastAddressScreen() {
  const { chosen, choose, error, isReloading, isLocating, ...book } = useLastAddress();
  const whyEmpty = isReloading ? "loading" : error ? "error" : "empty";

  return (
    <StepLayout
      title="geolocation.lastAddress.title"
      description="geolocation.lastAddress.description"
      onBack={book.goBack}
      cta={[
        book.hasDetails && chosen && (
          <StepButton
            key="details"
            disabled={isLocating}
            onPress={book.showDetails}
            tx="geolocation.lastAddress.editButton"
            type="outlined"
          />
        ),
        <StepButton
          key="next"
          disabled={!chosen || isLocating}
          onPress={book.confirm}
          tx="geolocation.lastAddress.button"
        />,
      ]}
    >
      <View style={deliveryStyles.fill}>
        <FlatList
          contentContainerStyle={deliveryStyles.cards}
          data={book.addresses}
          keyExtractor={({ id }) => id}
          ListEmptyComponent={
            <SpokenText
              style={styles.empty}
              tx={`geolocation.lastAddress.${whyEmpty}`}
              txOptions={{ error: error ?? "" }}
            />
          }
          ListFooterComponent={
            <>
              {book.hasMore && (
                <View style={styles.more}>
                  {book.isLoadingMore && <Spinner inline size="small" />}
                </View>
              )}
              <TouchableText onPress={book.searchAnother}>
                {translate("geolocation.lastAddress.linkButton")}
              </TouchableText>
            </>
          }
          onEndReached={book.loadMore}
          onEndReachedThreshold={0.5}
          refreshControl={<RefreshControl refreshing={isReloading} onRefresh={book.reload} />}
          renderItem={({ item: { id, addressLabel, street, number, city } }) => (
            <AddressOptionCard
              description={`${street} ${number}, ${city}`}
              onPress={() => choose(id)}
              selected={id === chosen?.id}
              title={getAddressDisplayName(addressLabel, street, number)}
            />
          )}
        />
        {isLocating && <LoadingOverlay />}
      </View>
    </StepLayout>
  );
}

const styles = StyleSheet.create({
  empty: { ...typography.styles.bodyM("", colors.palette.grey900), textAlign: "center" },
  // The row keeps its height without the spinner: after a change of length, the list would call
  // `onEndReached` again.
  more: { height: spacing.massive, justifyContent: "center" },
});
