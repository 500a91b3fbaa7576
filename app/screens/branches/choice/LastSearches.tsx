import { StyleSheet } from "react-native";
import { BranchRow } from "@/screens/branches/choice/BranchRow";
import { Heading } from "@/screens/branches/Heading";
import { useAppSelector } from "@/store/hooks";
import { spacing } from "@/theme/spacing";

export function LastSearches() {
  const lastSeeks = useAppSelector((state) => state.branches.lastSeeks);
  if (lastSeeks.length === 0) return null;
  return (
    <>
      <Heading tx="scannerScreen.lastSearches" style={styles.heading} />
      {lastSeeks.map(({ id, branch, favorite }) => (
        <BranchRow key={id} lastSearch branch={{ ...branch, favorite }} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({ heading: { marginTop: spacing.small } });
