import { ScrollView, StyleSheet } from "react-native";
import { StateView, type StateViewAction } from "../controls/StateView";
import { usePalette } from "../styles/ThemeContext";

interface Props {
  onRetry(): void;
  wayOut?: StateViewAction;
}

/** Stands in for what cannot be drawn. It brings its own ground: a light box has none, and a stage's is dark. */
export function FailureView({ onRetry, wayOut }: Props) {
  const { page } = usePalette();
  return (
    <ScrollView
      testID="FAILURE_VIEW"
      style={{ backgroundColor: page }}
      contentContainerStyle={styles.content}
    >
      <StateView kind="error" isLocal onAction={onRetry} wayOut={wayOut} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
