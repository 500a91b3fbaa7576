import type { ComponentProps } from "react";
import { ScrollView } from "react-native";
import { EmptyState } from "@/components/base/EmptyState";
import { pageStyles } from "@/screens/branches/pageStyles";

/** An empty state that is the whole page, and scrolls on a small phone. */
export function EmptyPage(props: ComponentProps<typeof EmptyState>) {
  return (
    <ScrollView contentContainerStyle={pageStyles.centred}>
      <EmptyState {...props} headingStyle={pageStyles.wide} style={pageStyles.wide} />
    </ScrollView>
  );
}
