import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet } from "react-native";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { StateView, type StateViewAction } from "../controls/StateView";
import { getPalette } from "../styles/getPalette";

interface Props {
  onRetry(): void;
  wayOut?: StateViewAction;
}

/** Stands in for what cannot be drawn. It brings its own ground: a light box has none, and a stage's is dark. */
export const FailureView = observer(function FailureView({ onRetry, wayOut }: Props) {
  const { theme } = ServiceRegistry.services.rootStore.themeStore;
  return (
    <ScrollView
      testID="FAILURE_VIEW"
      style={{ backgroundColor: getPalette(theme).page }}
      contentContainerStyle={styles.content}
    >
      <StateView theme={theme} kind="error" isLocal onAction={onRetry} wayOut={wayOut} />
    </ScrollView>
  );
});

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
