// biome-ignore-all lint/suspicious/noArrayIndexKey: a word may come twice in a sentence

import { type ComponentRef, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { cutWords } from "@/core/text/cutWords";
import { isRightToLeft } from "@/core/text/isRightToLeft";
import { typography } from "@/core/theme/typography";
import { access, type WordPress } from "@/platform/access";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { ShowGlobalTrans } from "@/ui-framework/root/showGlobalTrans";
import { paint } from "@/ui-framework/styles/paint";
import type { MarkedContext } from "../list/QuestionPrompt";

interface Props {
  context: MarkedContext;
  /** The word is no secret any more. */
  isAnswered: boolean;
  color: string;
  maxHeight: number;
  /**
   * Without it the words are drawn but cannot be pressed.
   */
  showGlobalTrans?: ShowGlobalTrans;
}

/**
 * Five underscores whatever the word, so the gap does not give away its length.
 */
const GAP = "_____";
/** How much stays in view above the word, unless it is set from afar. */
const OFFSET = 10;

/** The sentence around the practised word. A long one scrolls to that word. */
export function QuestionContext({ context, isAnswered, color, maxHeight, showGlobalTrans }: Props) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const { before, word, after } = context;
  const isHidden = context.isHidden && !isAnswered;
  // Serves as the label and as the context of a lookup, so a hidden word has to be a gap here too.
  // An empty word adds no gap.
  const sentence = before + (isHidden && word ? GAP : word) + after;
  // What touches the word, such as a comma, stays on its line.
  const [leading, trailing] = [before.split(/\s+/), after.split(/\s+/)];
  // pop and shift also shorten the two lists, which are used below without these pieces. From "I "
  // and ", then go." come an empty prefix, the suffix ",", and the lists "I" and "then", "go.".
  const [prefix = "", suffix = ""] = [leading.pop(), trailing.shift()];

  const direction = isRightToLeft(sentence) ? styles.fromRight : undefined;

  // A setting of 0 counts, as only a missing one falls back to OFFSET. With 10, a word at y 100
  // scrolls to 90.
  const scrollToYContext = (y: number) =>
    scroll.current?.scrollTo({ y: y - (get("offsetScrollContextCoures") ?? OFFSET), animated: false });

  // Gives a press handler for the first word that cutWords finds in the piece, or undefined if
  // there is none or no lookup is offered.
  const lookUp = (text: string) => {
    const content = cutWords(text)[0]?.word;
    if (!showGlobalTrans || !content) return undefined;
    return ({ nativeEvent: { pageX: x, pageY: y } }: WordPress) =>
      showGlobalTrans({ content, context: sentence, x, y, charHeight: typography.heading.lineHeight });
  };
  const getWordProps = (text: string) => {
    const onPress = lookUp(text);
    return onPress && { ...access.wordProps, onPress };
  };
  // The hidden word goes in as an empty text, gets no handler and so stays off this list.
  const textProps = access.useWords(
    [...leading, prefix, isHidden ? "" : word, suffix, ...trailing].flatMap((text) => {
      const onPress = lookUp(text);
      return onPress ? [{ word: text, onPress }] : [];
    }),
  );
  // Splitting at spaces can leave empty pieces at the ends, which are not drawn.
  const renderWord = (text: string, index: number) =>
    text ? (
      <DefaultText key={index} kind="heading" suppressHighlighting style={{ color }} {...getWordProps(text)}>
        {text}
      </DefaultText>
    ) : null;

  // Prefix, word and suffix form one item of the wrapping row. Its layout gives the y of the
  // word's line, and each new layout scrolls there again.
  return (
    <ScrollView
      ref={scroll}
      testID="QUESTION_CONTEXT"
      nestedScrollEnabled
      persistentScrollbar
      style={[styles.scroll, { maxHeight }]}
    >
      <View {...textProps} accessible role="group" aria-label={sentence} style={[styles.words, direction]}>
        {leading.map(renderWord)}
        <View
          style={[styles.together, direction]}
          onLayout={({ nativeEvent }) => scrollToYContext(nativeEvent.layout.y)}
        >
          {renderWord(prefix, 0)}
          {word ? (
            <DefaultText
              testID="CONTEXT_WORD"
              kind="heading"
              style={styles.marked}
              {...(isHidden ? undefined : getWordProps(word))}
            >
              {isHidden ? GAP : word}
            </DefaultText>
          ) : null}
          {renderWord(suffix, 1)}
        </View>
        {trailing.map(renderWord)}
      </View>
    </ScrollView>
  );
}

/**
 * Without growth the scroll view is as tall as its sentence, up to maxHeight.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0, alignSelf: "stretch" },
  words: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", columnGap: 6 },
  together: { flexDirection: "row", flexShrink: 1 },
  fromRight: { flexDirection: "row-reverse" },
  marked: { flexShrink: 1, backgroundColor: paint.marker, color: paint.ink, borderRadius: 4 },
});
