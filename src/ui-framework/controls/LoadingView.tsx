import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { usePalette } from "../styles/ThemeContext";
import { Button } from "./Button";
import { controlStrings } from "./controlStrings";
import { DefaultText } from "./DefaultText";
import { LoadingLines } from "./LoadingLines";

interface Props {
  testID?: string;
  onRetry?(): void;
}

/** When a wait shows itself, and when it offers to begin again. */
export const PATIENCE = { lines: 300, retry: 8000 };

/** Fills its parent while content loads: nothing at first, as most is there at once; late, a way to try again. */
export function LoadingView({ testID, onRetry }: Props) {
  const { secondaryText } = usePalette();
  const [stage, setStage] = useState<"start" | "lines" | "retry">("start");
  useEffect(() => {
    const timers = (["lines", "retry"] as const).map((next) => setTimeout(setStage, PATIENCE[next], next));
    return () => timers.forEach(clearTimeout);
  }, []);
  const isLate = stage === "retry" && onRetry !== undefined;
  return (
    <View testID={testID} role="progressbar" aria-label={controlStrings.loading} style={styles.view}>
      {stage === "start" ? null : <LoadingLines size={64} />}
      {isLate ? (
        <>
          <DefaultText style={{ color: secondaryText }}>{controlStrings.stillLoading}</DefaultText>
          <Button
            kind="tinted"
            text={strings.tryAgain}
            onPress={() => {
              setStage("lines");
              onRetry();
            }}
          />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, minHeight: 120, alignItems: "center", justifyContent: "center", gap: 16, padding: 16 },
});
