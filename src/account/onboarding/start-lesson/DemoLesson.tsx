/*
 * Plays a short word game: a sentence with one marked word, and pictures to press until the right
 * one is found. A press adds to the picked list, which decides the borders, the progress bar and
 * whether the word is found. Finding it starts a short wait, after which the star is counted and
 * the next word comes, or the total goes to the caller after the last word.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import type { Theme } from "@/core/enums/Theme";
import { scenes } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { onboardingStrings } from "../onboardingStrings";
import { LESSON_WORDS } from "./lessonWords";

interface Props {
  theme: Theme;
  /** A star for each word that was found at once. */
  onFinish(stars: number): void;
}

/** Long enough to see that the picture was right. */
const PRAISE_TIME = 700;

/** A few words, each to be found among four pictures. */
export function DemoLesson({ theme, onFinish }: Props) {
  const [place, setPlace] = useState(0);
  const [stars, setStars] = useState(0);
  // Wrong pictures stay in here until the next word. A picked one is disabled, so the length is
  // the number of tries.
  const [picked, setPicked] = useState<readonly string[]>([]);
  const { text, secondaryText, success, error } = getPalette(theme);
  const question = LESSON_WORDS[place];
  const isFound = question !== undefined && picked.includes(question.word);

  useEffect(() => {
    if (!isFound) return;
    const timer = setTimeout(() => {
      // Right at the first try leaves one entry and earns a star; a wrong picture before it makes
      // two entries and earns none. The sum needs its own variable, as `stars` still holds the old
      // value here when onFinish is called.
      const allStars = stars + (picked.length === 1 ? 1 : 0);
      setStars(allStars);
      setPicked([]);
      if (place + 1 < LESSON_WORDS.length) setPlace(place + 1);
      else onFinish(allStars);
    }, PRAISE_TIME);
    // Ends the wait if the lesson is closed during it. A new onFinish restarts the wait too, so it
    // should stay the same function between renders.
    return () => clearTimeout(timer);
  }, [isFound, picked.length, place, stars, onFinish]);

  if (!question) return null;
  const { word, sentence, choices } = question;
  // The word must stand in the sentence once, in the same spelling: from a second occurrence on,
  // the text would not be shown.
  const [before, after] = sentence.split(word);
  // With four words, finding the second gives (1 + 1) / 4, so the bar is at 50 both before and
  // after the move to the third.
  return (
    <View style={styles.lesson}>
      <ProgressBar
        theme={theme}
        fillValue={((place + (isFound ? 1 : 0)) / LESSON_WORDS.length) * 100}
        isAnimation
      />
      <View>
        <DefaultText kind="heading" style={[styles.centred, { color: text }]}>
          {before}
          <DefaultText kind="heading" style={styles.mark}>
            {word}
          </DefaultText>
          {after}
        </DefaultText>
        <DefaultText kind="translation" style={[styles.centred, { color: secondaryText }]}>
          {onboardingStrings.tapPicture}
        </DefaultText>
      </View>
      <View style={styles.choices}>
        {choices.map((choice) => {
          const isPicked = picked.includes(choice);
          const borderColor = choice === word ? success : error;
          return (
            <View key={choice} style={styles.cell}>
              <Touchable
                testID={`PICTURE_${choice}`}
                aria-label={choice}
                shrinks
                disabled={isPicked || isFound}
                style={[styles.choice, isPicked ? { borderColor } : undefined]}
                onPress={() => setPicked([...picked, choice])}
              >
                <Picture source={scenes[choice]} fit="cover" style={styles.picture} />
              </Touchable>
            </View>
          );
        })}
      </View>
    </View>
  );
}

const { warningSmooth, light } = config.styles;

/**
 * The negative margin takes back the outer padding of the cells, which leaves 12 between two
 * pictures. The transparent border keeps its width free, so that a colour moves nothing.
 */
const styles = StyleSheet.create({
  lesson: {
    flexGrow: 1,
    justifyContent: "center",
    gap: 24,
    width: "100%",
    maxWidth: 560,
    alignSelf: "center",
  },
  centred: { textAlign: "center" },
  mark: { color: light.highEmphasis, backgroundColor: warningSmooth },
  choices: { flexDirection: "row", flexWrap: "wrap", margin: -6 },
  cell: { width: "50%", padding: 6 },
  choice: {
    aspectRatio: 4 / 3,
    borderWidth: 4,
    borderColor: "transparent",
    borderRadius: corners.lessonCard,
    overflow: "hidden",
  },
  picture: { width: "100%", height: "100%" },
});
