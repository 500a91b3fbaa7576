import { useEffect, useState } from "react";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";
import { TitleRow } from "@/components/catalog/TitleRow";
import { LoadingOverlay } from "@/components/kit/LoadingOverlay";
import { KnownTerms } from "@/screens/catalog/search/KnownTerms";
import { SearchInputPLP } from "@/screens/catalog/search/SearchInputPLP";
import { SearchSuggestionsList } from "@/screens/catalog/search/SearchSuggestionsList";
import type { Suggestion } from "@/screens/catalog/search/suggestions";
import { useSearchTerm } from "@/screens/catalog/search/useSearchTerm";
import { getTopSearches } from "@/store/catalog/catalog.thunks";
import { useAppDispatch } from "@/store/hooks";
import type { AppThunk } from "@/store/store";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { logSearch } from "@/utils/ecommerceEvents";

type Props = {
  onClose: () => void;
  onBackPress: () => void;
  onSelectSuggestion: (productId: string, itemId: string) => void;
  onViewAllSuggestions: (term: string) => void;
  onSelectHistoryOrTrending: (term: string) => void;
};

export function SmartSearch({ onClose, onBackPress, ...host }: Props) {
  const dispatch = useAppDispatch();
  const { term, problem, onSearch } = useSearchTerm();
  const [pending, setPending] = useState<"viewAll" | "choice" | null>(null);
  useEffect(() => dispatch(getMissingTopSearches), [dispatch]);

  function searched(text: string) {
    Keyboard.dismiss();
    if (text.trim()) logSearch({ search_term: text });
  }

  function select({ id, itemId }: Suggestion) {
    searched(term);
    host.onSelectSuggestion(id, itemId);
  }

  function viewAll() {
    searched(term);
    setPending("viewAll");
    host.onViewAllSuggestions(term);
    onClose();
  }

  function choose(known: string) {
    searched(known);
    setPending("choice");
    host.onSelectHistoryOrTrending(known);
    onClose();
  }

  return (
    <>
      <TitleRow title="megaMenu.search" onBackPress={onBackPress} />
      <View style={styles.fill}>
        <SearchInputPLP value={term} onSearch={onSearch} />
        <ScrollView
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          style={styles.fill}
          contentContainerStyle={styles.content}
        >
          {!term && <KnownTerms onChoose={choose} />}
          {!!term.trim() && (
            <SearchSuggestionsList
              problem={problem}
              onSelect={select}
              onViewAll={viewAll}
              onRetry={() => onSearch(term)}
              isLoadingViewAll={pending === "viewAll"}
            />
          )}
        </ScrollView>
        {pending === "choice" && <LoadingOverlay style={styles.waiting} />}
      </View>
    </>
  );
}

const getMissingTopSearches: AppThunk<void> = (dispatch, getState) => {
  const { topSearchesData, loadingTopSearches } = getState().catalog;
  if (!topSearchesData && !loadingTopSearches) dispatch(getTopSearches());
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: spacing.medium, paddingBottom: spacing.medium },
  waiting: { backgroundColor: colors.palette.overlayLight90 },
});
