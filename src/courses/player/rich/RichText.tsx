// biome-ignore-all lint/suspicious/noArrayIndexKey: the pieces of a text are told apart by their place

import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { StyleSheet, type TextStyle, View } from "react-native";
import { cutWords } from "@/core/text/cutWords";
import { splitByWord } from "@/core/text/splitByWord";
import { type TextStyleName, typography } from "@/core/theme/typography";
import { access, type PressableWord, type WordPress } from "@/platform/access";
import { getLearnedLanguage } from "@/state/set/getLearnedLanguage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import type { ShowGlobalTrans } from "@/ui-framework/root/showGlobalTrans";
import { paint } from "@/ui-framework/styles/paint";
import { type Paragraph, parseRichText } from "./parseRichText";

interface Props {
  testID?: string;
  html: string;
  kind?: TextStyleName;
  color: string;
  isCentred?: boolean;
  /** Marked yellow wherever it stands in the text. */
  word?: string;
  /** Looks a touched word up. Without it the text is only read. */
  showGlobalTrans?: ShowGlobalTrans;
}

/** A text of a lesson with its emphasis, breaks, lists and pictures. */
export function RichText({ testID, html, ...look }: Props) {
  // Parsed again only when `html` changes, not on each redraw for a new colour or word.
  const blocks = useMemo(() => parseRichText(html), [html]);
  return (
    <View testID={testID} style={styles.blocks}>
      {blocks.map((block, index) =>
        "runs" in block ? (
          <ParagraphView key={index} paragraph={block} {...look} />
        ) : (
          <FallbackImage
            key={index}
            uri={block.image}
            accessibilityLabel={block.label}
            resizeMode="contain"
            style={styles.image}
          />
        ),
      )}
    </View>
  );
}

/**
 * Draws one paragraph as nested texts: its runs are cut at the marked word, and, if words can be
 * looked up, each piece is cut again into pressable words. An entry of a list gets a column for
 * its marker. As an observer it also redraws when observable state read on the way changes.
 */
const ParagraphView = observer(function ParagraphView(props: Omit<Props, "html"> & { paragraph: Paragraph }) {
  const { paragraph, kind = "body", color, isCentred, word = "", showGlobalTrans } = props;
  const { runs, marker, depth } = paragraph;
  // The whole paragraph goes along with each looked-up word, not just the run it stands in.
  const context = runs.map(({ text }) => text).join("");
  // In a heading, which is bold as a whole, the rest has to step back.
  const hasBold = runs.some(({ isBold }) => isBold);
  const charHeight = typography[kind].lineHeight;

  // Filled by `renderWords` while the pieces are built, so `useWords` has to come after them. It
  // stays empty when nothing can be looked up.
  const pressable: PressableWord[] = [];
  const renderWords = (text: string, style: TextStyle) => {
    if (!showGlobalTrans) return text;
    let end = 0;
    const words = cutWords(text, getLearnedLanguage()).flatMap(({ word: content, index }) => {
      const gap = text.slice(end, index);
      end = index + content.length;
      const onPress = ({ nativeEvent: { pageX: x, pageY: y } }: WordPress) =>
        showGlobalTrans({ content, context, x, y, charHeight });
      pressable.push({ word: content, onPress });
      return [
        gap,
        <DefaultText
          key={index}
          kind={kind}
          suppressHighlighting
          style={style}
          {...access.wordProps}
          onPress={onPress}
        >
          {content}
        </DefaultText>,
      ];
    });
    return [...words, text.slice(end)];
  };

  const pieces = runs.flatMap(({ text, isBold, isItalic, isUnderlined }, run) =>
    splitByWord(text, word).map((piece, place) => {
      // Order matters: `marked` comes last and overrides colour and weight. Without a bold run no
      // weight is set here, so the kind keeps its own.
      const style = {
        color,
        ...(hasBold && (isBold ? styles.bold : styles.regular)),
        ...(isItalic && styles.italic),
        ...(isUnderlined && styles.underlined),
        ...(piece.isWord && styles.marked),
      };
      return (
        <DefaultText key={`${run} ${place}`} kind={kind} style={style}>
          {renderWords(piece.text, style)}
        </DefaultText>
      );
    }),
  );
  // Called before the branch, so that it runs on each render whichever form is returned.
  const textProps = access.useWords(pressable);
  if (depth === 0 && !marker)
    return (
      <DefaultText {...textProps} kind={kind} style={{ color, textAlign: isCentred ? "center" : "auto" }}>
        {pieces}
      </DefaultText>
    );
  // The first level is not indented, as the marker's column already sets it off: depth 1 gives 0,
  // depth 2 gives 20. A paragraph without a marker keeps the empty column and lines up with the
  // entries of its list.
  return (
    <View style={[styles.entry, { paddingLeft: Math.max(depth - 1, 0) * INDENT }]}>
      <DefaultText kind={kind} style={[styles.marker, { color }]}>
        {marker}
      </DefaultText>
      <DefaultText {...textProps} kind={kind} style={[styles.text, { color }]}>
        {pieces}
      </DefaultText>
    </View>
  );
});

const INDENT = 20;

const styles = StyleSheet.create({
  blocks: { alignSelf: "stretch", gap: 6 },
  image: { width: "100%", height: 140 },
  entry: { flexDirection: "row", gap: 4 },
  marker: { minWidth: INDENT },
  text: { flex: 1 },
  regular: { fontWeight: "400" },
  bold: { fontWeight: "700" },
  italic: { fontStyle: "italic" },
  underlined: { textDecorationLine: "underline" },
  marked: { backgroundColor: paint.marker, color: paint.ink, fontWeight: "700" },
});
