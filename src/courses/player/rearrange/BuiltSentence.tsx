/*
 * Draws the sentence twice in one scroll view: the whole of it invisible, to claim the height, and
 * the built part laid over it. Both share style and padding, so lines wrap at the same width and
 * the frame keeps its size while words are added.
 */
import { type ComponentRef, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { useAppTheme } from "@/ui-framework/styles/ThemeContext";

interface Props {
  layout: Layout;
  /** As far as it is built. */
  text: string;
  sentence: string;
}

/** The sentence that is being built, with room for all its lines: nothing moves when it grows. */
export function BuiltSentence({ layout, text, sentence }: Props) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const { surface, text: color } = getPalette(useAppTheme());
  // Of a layout 800 high, 280 is the most it takes. A built text of 300 then scrolls to 300 + 24 -
  // 280 = 44, which brings its end to the lower edge.
  const maxHeight = Math.round(layout.height * 0.35);
  const style = [styles.text, { color }];
  return (
    <ScrollView
      ref={scroll}
      testID="SENTENCE"
      aria-live="polite"
      style={[styles.frame, { maxHeight, backgroundColor: surface }]}
      contentContainerStyle={styles.content}
    >
      <DefaultText aria-hidden kind="listTitle" style={[style, styles.room]}>
        {sentence}
      </DefaultText>
      <View style={styles.built}>
        <DefaultText
          kind="listTitle"
          style={style}
          onLayout={({ nativeEvent }) =>
            // Of a very long one, the line that grows is in view.
            scroll.current?.scrollTo({
              y: nativeEvent.layout.height + 2 * PADDING - maxHeight,
              animated: false,
            })
          }
        >
          {text || "…"}
        </DefaultText>
      </View>
    </ScrollView>
  );
}

/**
 * Used by the content, the overlay and the scroll sum alike, so that they stay in step. It has to
 * stand above `styles`, which reads it at load.
 */
const PADDING = 12;

const styles = StyleSheet.create({
  frame: { flexGrow: 0, flexShrink: 0, borderRadius: corners.lessonCard },
  content: { padding: PADDING },
  text: { textAlign: "center" },
  room: { opacity: 0 },
  built: { position: "absolute", top: PADDING, left: PADDING, right: PADDING },
});
