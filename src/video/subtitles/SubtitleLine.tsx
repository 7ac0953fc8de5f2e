/*
 * Draws one subtitle as a block of tappable text, its pronunciation and its translation, in the
 * sizes, colours and order that the settings ask for. A tap on a word is turned into window
 * coordinates of the line and the word, and handed to the lookup delegate. The delegate's result
 * comes back through the screen model, whose lookedUp marks the word here. SpokenLines reuses the
 * same block in its large form for the lines that sound together.
 */
import { observer } from "mobx-react-lite";
import { type ComponentRef, useRef } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { TransFirst } from "@/core/enums/TransFirst";
import { findWordPosition } from "@/core/text/findWordPosition";
import { typography } from "@/core/theme/typography";
import type { WordPress } from "@/platform/access";
import { getLearnedLanguage } from "@/state/set/getLearnedLanguage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { WordsText } from "@/ui-framework/controls/WordsText";
import { paint } from "@/ui-framework/styles/paint";
import { useTheme } from "@/ui-framework/styles/ThemeContext";
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import { findLinesTogether } from "../player/findLinesTogether";
import { getSubtitleColor } from "../settings/subtitleColors";
import type { LineLookupDelegate } from "./LineLookupDelegate";

interface Props {
  observableScreen: ObservableVideoDetailScreen;
  lookupDelegate: LineLookupDelegate;
  index: number;
  /** A line that stands alone is drawn larger. */
  isLarge?: boolean;
  /** Where subtitle and translation stand apart. */
  only?: "text" | "translation";
  /**
   * Used when the learner's settings give no colour of their own for the text; translationColor
   * does the same for the translation and the pronunciation.
   */
  color: string;
  translationColor: string;
  phrases?: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** The size for which the text styles are made. */
const NORMAL_SIZE = 16;
/** How much larger the translation below the line being said is. */
const LARGE = 1.15;
/** On a small or lying phone, large lines would leave no room for anything else. */
const NARROW = 360;
/**
 * Compared with the height, as NARROW is with the width; falling below either one is enough to
 * shrink a large line.
 */
const LOW = 440;
const SHRUNK = 0.85;

/** A subtitle with its pronunciation, and its translation. */
export const SubtitleLine = observer(function SubtitleLine(props: Props) {
  const { observableScreen, lookupDelegate, index, isLarge = false, only } = props;
  const { lines, lookedUp, settings, screenLayout } = observableScreen;
  const theme = useTheme();
  const { mainSub, transSub, phonetic, other } = settings;
  const block = useRef<ComponentRef<typeof View>>(null);
  const line = lines[index];
  const translation = only === "text" ? "" : observableScreen.getTranslation(index, isLarge);
  // Stands after the hooks, which must run in the same order on every render. An index without a
  // line draws nothing, and neither does a translation block that has no translation yet.
  if (!line || (only === "translation" && !translation)) return null;

  const kind = isLarge ? "title" : "name";
  const fit = isLarge && (screenLayout.width < NARROW || screenLayout.height < LOW) ? SHRUNK : 1;
  // Scales font size and line height by the same factor, then rounds each. A chosen size of 20
  // gives 20 / 16 = 1.25, and on a small screen a large line gets 1.25 * 0.85 = 1.0625, so a base
  // of 20 becomes 21.
  const getStyle = (name: "title" | "name" | "translation", size: number, chosen: string, usual: string) => {
    const { fontSize, lineHeight } = typography[name];
    const factor = (size / NORMAL_SIZE) * fit;
    return {
      fontSize: Math.round(fontSize * factor),
      lineHeight: Math.round(lineHeight * factor),
      color: getSubtitleColor(chosen, theme === Theme.LIGHT) || usual,
    };
  };
  const textStyle = getStyle(kind, mainSub.fontSize, mainSub.fontColor, props.color);
  // Serves both pronunciation and translation. Below a large line a chosen 16 counts as 18.4, and
  // the small-screen factor still applies on top.
  const getSmallStyle = ({ fontSize, fontColor }: { fontSize: number; fontColor: string }) =>
    getStyle("translation", isLarge ? fontSize * LARGE : fontSize, fontColor, props.translationColor);

  // Measured at the press, because the block may have scrolled since it was drawn. The answer
  // comes in a callback, so the touch position is taken out of the event beforehand.
  const lookUp = (word: string, start: number, { nativeEvent: { pageX, pageY } }: WordPress) =>
    block.current?.measureInWindow((left, top, width, height) => {
      // A word within a text cannot be measured, but it reaches no further than this from the finger.
      const across = word.length * textStyle.fontSize * 0.6;
      // One line height up and down from the finger, cut off at the block's edges. With a block
      // from 300 to 350, a line height of 28 and a touch at 310, the word's box runs from 300 to
      // 338. Sideways, a word of 5 letters at size 20 reaches 60 to each side.
      const down = textStyle.lineHeight;
      lookupDelegate.lookUp(word, index, start, {
        line: { left, top, right: left + width, bottom: top + height },
        word: {
          left: pageX - across,
          right: pageX + across,
          top: Math.max(pageY - down, top),
          bottom: Math.min(pageY + down, top + height),
        },
      });
    });

  const pronunciation = observableScreen.getPhonetic(index, isLarge);
  // The pronunciation sits in the same entry as the text, so the two stay together when the order
  // is turned round. The keys let React tell the entries apart in either order.
  const texts = [
    only === "translation" ? null : (
      <View key="text">
        <LineText
          text={line.transcript}
          kind={kind}
          style={textStyle}
          markedIndex={lookedUp?.line === index ? lookedUp.index : undefined}
          phrases={props.phrases}
          onWord={lookUp}
        />
        {pronunciation ? (
          <DefaultText testID="LINE_PHONETIC" kind="translation" style={getSmallStyle(phonetic)}>
            {pronunciation}
          </DefaultText>
        ) : null}
      </View>
    ),
    translation ? (
      <DefaultText key="translation" kind="translation" style={getSmallStyle(transSub)}>
        {translation}
      </DefaultText>
    ) : null,
  ];
  // Without collapsable={false}, Android may flatten a view that only does layout, and
  // measureInWindow would have nothing to measure.
  return (
    <View ref={block} collapsable={false} style={[styles.block, props.style]}>
      {other.transFirst === TransFirst.On ? texts.toReversed() : texts}
    </View>
  );
});

/** The line being said, drawn large, with those that are said at the same time. */
export const SpokenLines = observer(function SpokenLines(props: Omit<Props, "isLarge">) {
  // The index comes after the spread props so that each line gets its own and not the one passed
  // in.
  return findLinesTogether(props.observableScreen.lines, props.index).map((index) => (
    <SubtitleLine {...props} key={index} index={index} isLarge />
  ));
});

interface LineTextProps {
  text: string;
  kind: "title" | "name";
  style: TextStyle;
  /** Where the word begins that is being looked up. */
  markedIndex?: number;
  /** Underlined wherever they stand. */
  phrases?: readonly string[];
  onWord(word: string, index: number, press: WordPress): void;
}

/** A line in which every word can be looked up by touching it. */
function LineText({ text, kind, style, markedIndex, phrases = [], onWord }: LineTextProps) {
  // Start and exclusive end of each phrase that is found. A phrase of 5 letters at 9 gives 9 to
  // 14, so a word starting at 14 is no longer underlined.
  const ranges = phrases.flatMap((phrase) => {
    const start = findWordPosition(text, phrase);
    return start < 0 ? [] : [[start, start + phrase.length] as const];
  });
  return (
    <WordsText
      text={text}
      language={getLearnedLanguage()}
      kind={kind}
      style={style}
      getWordStyle={({ index }) => [
        ranges.some(([from, to]) => index >= from && index < to) ? styles.taught : undefined,
        markedIndex === index ? styles.marked : undefined,
      ]}
      onWord={({ word, index }, press) => onWord(word, index, press)}
    />
  );
}

const styles = StyleSheet.create({
  block: { gap: 2 },
  marked: { backgroundColor: paint.marker, color: paint.ink, borderRadius: 6 },
  taught: { textDecorationLine: "underline", textDecorationColor: paint.marker },
});
