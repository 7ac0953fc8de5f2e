import { StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ScannedBlock } from "./toScannedPage";

interface Props {
  block: ScannedBlock;
  /** Points for one pixel of the photo, across and down. */
  scale: { x: number; y: number };
  isActive: boolean;
  handlePosition(block: ScannedBlock): void;
}

/** What a finger needs. */
export const BLOCK_HEIGHT = 44;

/** A line of a photo, at its place. */
export function ScanText({ block, scale, isActive, handlePosition }: Props) {
  const { hairline, text } = usePalette();
  const fontSize = block.fontSize * scale.x;
  const top = (block.top + block.height / 2) * scale.y - BLOCK_HEIGHT / 2;
  return (
    <Touchable
      testID="SCAN_TEXT"
      aria-label={block.text}
      style={[
        styles.block,
        { left: block.left * scale.x, top, minWidth: Math.max(block.width * scale.x, BLOCK_HEIGHT) },
      ]}
      onPress={() => handlePosition(block)}
    >
      <View style={[styles.line, { backgroundColor: isActive ? paint.marker : hairline }]}>
        {/* The line must fit its place on the page: "Read as text" has letters of the learner's size. */}
        <DefaultText
          numberOfLines={1}
          allowFontScaling={false}
          style={{ fontSize, lineHeight: fontSize * 1.4, color: isActive ? paint.ink : text }}
        >
          {block.text}
        </DefaultText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { position: "absolute", height: BLOCK_HEIGHT, justifyContent: "center" },
  line: { borderRadius: 6, paddingHorizontal: 4, paddingVertical: 6 },
});
