import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { BoxFrame } from "@/ui-framework/dialogs/frame/BoxFrame";
import type { LightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";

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
export const LightBoxContainerWithTitle = ({ onClose, hasCross, children, ...frame }: Props) => (
  <BoxFrame
    {...frame}
    onBackgroundPress={onClose}
    onClose={hasCross ? onClose : undefined}
    closeID="CLOSE_BTN"
  >
    <ScrollView style={styles.body} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </BoxFrame>
);

const styles = StyleSheet.create({
  body: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 12, padding: 20, paddingTop: 4 },
});
