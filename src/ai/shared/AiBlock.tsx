/*
 * Chooses between three views of one answer: an error with a way to try again, a card with loading
 * lines, or the card with the children. Loading wins over an error, so a second attempt shows
 * progress even while the old error is still set. The parent holds both flags, and nothing is
 * remembered here.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Card } from "@/ui-framework/controls/Card";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";

interface Props {
  testID?: string;
  isLoading: boolean;
  isError: boolean;
  onTryAgain(): void;
  /**
   * The parent builds these elements even while they are not shown, so its expressions must cope
   * with an answer that is not there yet.
   */
  children: ReactNode;
}

/** A card for what the AI writes, with what stands there until it has. */
export function AiBlock({ testID, isLoading, isError, onTryAgain, children }: Props) {
  const { note } = usePalette();
  // This view stands in place of the card, so `testID` finds nothing while the error is shown.
  if (isError && !isLoading)
    return <StateView kind="error" isCompact text={aiStrings.failed} onAction={onTryAgain} />;
  return (
    <Card testID={testID} style={styles.card}>
      {isLoading ? (
        <View role="progressbar" aria-label={controlStrings.loading} aria-busy style={styles.loading}>
          <LoadingLines size={56} />
          <DefaultText kind="note" style={{ color: note }}>
            {strings.AI_thinking_wait_a_sec}
          </DefaultText>
        </View>
      ) : (
        children
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 96, gap: 8, padding: 16 },
  loading: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8 },
});
