import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { elevation } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { CloseButton } from "@/ui-framework/dialogs/frame/CloseButton";
import { LightBoxFrame } from "@/ui-framework/dialogs/frame/LightBoxFrame";
import type { LightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props extends LightBoxViewProps {
  /** Of the card, and of the background that it stands on. */
  testID: string;
  screenID?: string;
  title: string;
  /** A touch beside the card, and the cross when there is one. */
  onClose(): void;
  hasCross?: boolean;
  /** See `LightBoxFrame`. */
  rest?: number;
  children: ReactNode;
}

/** A card with a title over the game or list below. */
export const LightBoxContainerWithTitle = observer(function LightBoxContainerWithTitle(props: Props) {
  const { testID, title, onClose, hasCross = false, children, ...frame } = props;
  const { surface, text } = usePalette();
  return (
    <LightBoxFrame
      {...frame}
      onBackgroundPress={onClose}
      containerStyle={[
        styles.veil,
        isLowScreen(props.observableScreen.screenLayout) ? styles.low : undefined,
      ]}
      innerStyle={styles.inner}
    >
      <View
        testID={testID}
        role="dialog"
        aria-modal
        aria-label={title}
        style={[styles.card, { backgroundColor: surface }]}
      >
        {hasCross ? <CloseButton testID="CLOSE_BTN" onPress={onClose} /> : null}
        <DefaultText kind="heading" role="heading" style={[styles.title, { color: text }]}>
          {title}
        </DefaultText>
        <ScrollView style={styles.body} contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
      </View>
    </LightBoxFrame>
  );
});

const styles = StyleSheet.create({
  veil: { alignItems: "center", justifyContent: "center", paddingHorizontal: 24, paddingVertical: 24 },
  low: { paddingVertical: 12 },
  inner: { width: "100%", maxWidth: 440 },
  card: { flexShrink: 1, borderRadius: 16, padding: 20, gap: 16, ...elevation.floating },
  title: { textAlign: "center" },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 12 },
});
