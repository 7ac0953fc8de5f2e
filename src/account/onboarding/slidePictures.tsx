/*
 * Draws small pictures of the app out of ordinary views, for slides that pick them by name. Stage
 * gives the drawings made here their dark ground and Drawn their text, and one sample word runs
 * through all of them, so that the slides tell a single story. The elements in slidePictures are
 * made once, when the module loads, but the translated texts are read inside the components and so
 * as late as they are drawn.
 */
import Feather from "@expo/vector-icons/Feather";
import type { ComponentProps, PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Phonetics } from "@/ui-framework/controls/Phonetics";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { paint } from "@/ui-framework/styles/paint";
import { LookUpBubble } from "../welcome/LookUpBubble";
import { WatchingPicture } from "../welcome/WatchingPicture";
import { welcomeStrings } from "../welcome/welcomeStrings";
import { onboardingStrings } from "./onboardingStrings";

/**
 * Both palettes are fixed, so the drawings look the same in either theme of the app: cards and
 * their text take light colours, and plain answer buttons the dark tint.
 */
const light = getPalette(Theme.LIGHT);
const dark = getPalette(Theme.DARK);

/** What is learned stays English in every display language. */
const sample = { title: "A day at sea", sentence: "The boats leave at", word: "dawn" };

/** Part of a drawing, which doesn't grow with the learner's text size. */
const Drawn = (props: ComponentProps<typeof DefaultText>) => (
  <DefaultText maxFontSizeMultiplier={1} {...props} style={[styles.ink, props.style]} />
);

/**
 * Hidden from screen readers, since the words and buttons inside are only drawn and can't be used.
 * It fills its parent, which has to provide the height.
 */
const Stage = ({ children }: PropsWithChildren) => (
  <View aria-hidden style={styles.stage}>
    {children}
  </View>
);

/**
 * One component serves two slides, before and after the tap. Tapping adds the marker behind the
 * word and the bubble, which sits inside the word's own View so that its offsets count from the
 * word. The photo takes whatever height the text leaves, and the bars stand for further lines.
 */
const Article = ({ isTapped = false }) => (
  <Stage>
    <View style={[styles.card, styles.fill]}>
      <Picture source={require("@/assets/art/scene-dawn.svg")} fit="cover" style={styles.photo} />
      <View style={styles.article}>
        <Drawn kind="heading">{sample.title}</Drawn>
        <View style={styles.sentence}>
          <Drawn>{sample.sentence}</Drawn>
          <View style={isTapped && styles.mark}>
            <Drawn>{sample.word}</Drawn>
            {isTapped ? <LookUpBubble style={styles.bubble} /> : null}
          </View>
        </View>
        <View style={styles.textLine} />
        <View style={[styles.textLine, styles.lastLine]} />
      </View>
    </View>
  </Stage>
);

/**
 * The word, its sound and its meaning stand above three answers. "as const" keeps each pair a
 * tuple, so that text and colour have their own types. The texts serve as keys and must differ
 * from each other. Phonetics isn't wrapped in Drawn and needs its own limit on text size.
 */
const ReviewCard = () => (
  <Stage>
    <View style={[styles.card, styles.fill, styles.middle]}>
      <Drawn kind="display">{sample.word}</Drawn>
      <Phonetics text="dɔːn" maxFontSizeMultiplier={1} style={styles.note} />
      <Drawn kind="listTitle">{welcomeStrings.dawn}</Drawn>
    </View>
    <View style={styles.row}>
      {(
        [
          [onboardingStrings.backToday, paint.wrong],
          [onboardingStrings.backInDays, paint.right],
          [onboardingStrings.backInWeeks, paint.accent],
        ] as const
      ).map(([text, backgroundColor]) => (
        <View key={text} style={[styles.button, { backgroundColor }]}>
          <Drawn kind="label" style={styles.onButton}>
            {text}
          </Drawn>
        </View>
      ))}
    </View>
  </Stage>
);

/**
 * The meaning is the question and four words are the answers. The right one is found by comparing
 * with sample.word: "dawn" gets the check and its own colour, and "boat", "river" and "night" stay
 * plain. A sample word equal to one of these would mark two answers, and in the row with "boat"
 * also give two equal keys.
 */
const Game = () => (
  <Stage>
    <View style={[styles.card, styles.fill, styles.middle]}>
      <Drawn kind="title">{welcomeStrings.dawn}</Drawn>
    </View>
    {[
      ["boat", sample.word],
      ["river", "night"],
    ].map((answers) => (
      <View key={answers[0]} style={styles.row}>
        {answers.map((answer) => (
          <View key={answer} style={[styles.button, answer === sample.word && styles.right]}>
            {answer === sample.word ? <Feather name="check" size={18} color={paint.white} /> : null}
            <Drawn kind="listTitle" style={styles.onButton}>
              {answer}
            </Drawn>
          </View>
        ))}
      </View>
    ))}
  </Stage>
);

/**
 * The card is as high as its two rows, and the icon is centred in the space left above. The words
 * are keys here as well, so the sample word must not be "boat".
 */
const Offline = () => (
  <Stage>
    <View style={[styles.fill, styles.middle]}>
      <Feather name="wifi-off" size={48} color={paint.marker} />
    </View>
    <View style={styles.card}>
      {[sample.word, "boat"].map((word) => (
        <View key={word} style={styles.savedWord}>
          <Drawn kind="listTitle">{word}</Drawn>
          <Feather name="check-circle" size={20} color={paint.right} />
        </View>
      ))}
    </View>
  </Stage>
);

/** The app in small, for the slides: each picture shows the very thing that its sentence names. */
export const slidePictures = {
  subtitles: <WatchingPicture isSmall isTapped={false} />,
  lookUpInVideo: <WatchingPicture isSmall />,
  article: <Article />,
  lookUpInArticle: <Article isTapped />,
  review: <ReviewCard />,
  game: <Game />,
  offline: <Offline />,
};

/**
 * The order of styles matters where two are combined. Drawn puts ink first, so onButton can turn
 * its text white, and right comes after button to replace the dark tint. The short lastLine makes
 * the bars look like the end of a paragraph.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, gap: 8, padding: 16, borderRadius: corners.sheet, backgroundColor: paint.night },
  fill: { flex: 1 },
  middle: { alignItems: "center", justifyContent: "center" },
  card: { borderRadius: corners.card, overflow: "hidden", backgroundColor: light.page },
  ink: { color: light.text },
  note: { color: light.note },
  photo: { flex: 1, width: "100%", height: "auto" },
  article: { gap: 8, padding: 16 },
  sentence: { flexDirection: "row", alignItems: "center", gap: 4 },
  mark: { borderRadius: 5, paddingHorizontal: 5, backgroundColor: paint.marker },
  bubble: { width: 112, left: -24, bottom: 34 },
  textLine: { height: 8, borderRadius: 4, backgroundColor: light.outline },
  lastLine: { width: "60%" },
  row: { flexDirection: "row", gap: 8 },
  button: {
    flex: 1,
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    borderRadius: corners.field,
    backgroundColor: dark.tint,
  },
  right: { backgroundColor: paint.right },
  onButton: { color: paint.white },
  savedWord: {
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
  },
});
