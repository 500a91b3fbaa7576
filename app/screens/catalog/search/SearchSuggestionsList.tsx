import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { SpokenText } from "@/components/base/SpokenText";
import { Text } from "@/components/base/Text";
import { CustomButton } from "@/components/kit/CustomButton";
import { Spinner } from "@/components/kit/Spinner";
import { SearchProductItem } from "@/screens/catalog/search/SearchProductItem";
import { MOST_SUGGESTIONS, suggestionsOf } from "@/screens/catalog/search/suggestions";
import { useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue350, listEmptyText } = colors.palette;

type Props = {
  onSelect: (productId: string) => void;
  onViewAll: () => void;
  onRetry: () => void;
  isLoadingViewAll: boolean;
};

/** What the shop finds for the text in the field. */
export function SearchSuggestionsList({ onSelect, onViewAll, onRetry, isLoadingViewAll }: Props) {
  const answer = useAppSelector(({ catalog }) => catalog.searchResultsIntelligent);
  const isLoading = useAppSelector(({ catalog }) => catalog.loadingSearchResultsIntelligent);
  const hasFailed = useAppSelector(({ catalog }) => catalog.errorSearchResultsIntelligent);
  if (isLoading) return <Spinner inline style={styles.waiting} />;

  const suggestions = suggestionsOf(answer?.products ?? []);
  if (!answer || suggestions.length === 0) {
    return <NoSuggestions onRetry={hasFailed ? onRetry : undefined} />;
  }

  const resultsCount = answer.totalResults;
  return (
    <>
      {suggestions.map((suggestion, place) => (
        <SearchProductItem
          key={`${suggestion.id}-${suggestion.itemId}`}
          suggestion={suggestion}
          isLast={place === suggestions.length - 1}
          onPress={() => onSelect(suggestion.id)}
        />
      ))}
      {isLoadingViewAll && <Spinner inline size="small" style={styles.viewAll} />}
      {!isLoadingViewAll && resultsCount > MOST_SUGGESTIONS && (
        <CustomButton
          type="outlined"
          title={translate("plp.productSearch.viewAll", { resultsCount })}
          onPress={onViewAll}
          style={styles.viewAll}
        />
      )}
    </>
  );
}

function NoSuggestions({ onRetry }: { onRetry?: () => void }) {
  return (
    <View style={styles.nothing}>
      <Icon icon="deliveryError" size={spacing.enormous} />
      <SpokenText tx="plp.productSearch.error.title" style={styles.title} />
      <Text tx="plp.productSearch.error.subtitle" style={styles.subtitle} />
      {onRetry && (
        <CustomButton type="outlined" title={translate("plp.error.btn")} onPress={onRetry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { marginTop: spacing.massive },
  viewAll: {
    minHeight: spacing.huge,
    marginTop: spacing.extraSmall,
    borderWidth: 1,
    borderColor: colors.palette.blue100,
    borderRadius: spacing.extraSmall,
  },
  nothing: { alignItems: "center", gap: spacing.extraSmall, padding: spacing.medium },
  title: { ...typography.styles.BodyMBold("", blue350), textAlign: "center" },
  subtitle: { ...typography.styles.bodyS("", listEmptyText), textAlign: "center" },
});
