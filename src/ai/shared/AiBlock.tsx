import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Card } from "@/ui-framework/controls/Card";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { StateView } from "@/ui-framework/controls/StateView";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { aiStrings } from "../aiStrings";

interface Props {
  testID?: string;
  theme: Theme;
  isLoading: boolean;
  isError: boolean;
  onTryAgain(): void;
  children: ReactNode;
}

/** A card for what the AI writes, with what stands there until it has. */
export function AiBlock({ testID, theme, isLoading, isError, onTryAgain, children }: Props) {
  if (isError && !isLoading)
    return <StateView theme={theme} kind="error" isCompact text={aiStrings.failed} onAction={onTryAgain} />;
  return (
    <Card testID={testID} theme={theme} style={styles.card}>
      {isLoading ? (
        <View role="progressbar" aria-label={controlStrings.loading} aria-busy style={styles.loading}>
          <LoadingLines size={56} />
          <DefaultText kind="note" style={{ color: getPalette(theme).note }}>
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
