/*
 * Shows the result of a game that has ended: title, missed answer, score, right and wrong counts,
 * and the ways on. Saving runs on behind the open box, so the save state and the word counts are
 * read from the passed object at each render instead of being copied at the start. If saving
 * fails, a notice with a retry appears, and the picture and the counts of remaining words give
 * way. Restarting, quitting and saving again are all left to the opener's functions.
 */
import type { IObservableValue } from "mobx";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { GradesNotSaved } from "@/exercises/stage/GradesNotSaved";
import { stage } from "@/exercises/stage/stage";
import type { DueAndNew } from "@/state/terms/ObservableCategory";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ResultPage } from "@/ui-framework/controls/ResultPage";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { boxStrings } from "../boxStrings";
import { GameOverButtons } from "./GameOverButtons";
import { Score } from "./Score";

interface GameOverParams {
  title: string;
  /** What the learner did not know. */
  answer?: string;
  /**
   * Required, unlike the two counts below, which show as 0 when they are left out.
   */
  score: number;
  correct?: number;
  inCorrect?: number;
  /** Followed while the box is open: the grades are saved behind it, and then counted. */
  saving: { readonly saveState: IObservableValue<ActivityState>; readonly counts: DueAndNew | undefined };
  /**
   * Reached only through the retry of the notice, and so only while the save state is ERROR.
   */
  saveAgain(): void;
  restart(): void;
  quit(): void;
}

/** How many answers were right, and how many were not. */
function ShowInfoAnswer({ correct = 0, inCorrect = 0 }: Pick<GameOverParams, "correct" | "inCorrect">) {
  const { outline, success, error, secondaryText } = usePalette();
  // The text doubles as the React key below, so the two labels have to differ.
  const columns = [
    { count: correct, text: strings.Correct, color: success },
    { count: inCorrect, text: strings.Incorrect, color: error },
  ];
  return (
    <View style={[styles.answers, { borderColor: outline }]}>
      {columns.map(({ count, text, color }) => (
        <View key={text} accessible style={styles.column}>
          <DefaultText kind="title" style={{ color }}>
            {count}
          </DefaultText>
          <DefaultText kind="note" style={{ color: secondaryText }}>
            {text}
          </DefaultText>
        </View>
      ))}
    </View>
  );
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.GAME_OVER_SCREEN]: GameOverParams;
  }
}

/** On a lower screen the picture would push the buttons out of view. */
const ROOMY = 640;

/** Ends a game whose hearts or words have run out. */
export const GameOverScreenContainer = defineLightBox({
  name: ScreenName.GAME_OVER_SCREEN,
  theme: Theme.DARK,
  view: ({ observableScreen, passedProps }) => {
    const { title, answer, score, correct, inCorrect, saving, saveAgain, restart, quit } = passedProps;
    // Until the counts exist both numbers are 0, and the line about remaining words stays away
    // instead of claiming that none are left. With 4 due and 3 new the sum is 7 and the line reads
    // "4 due · 3 new". The second is renamed because `new` is a reserved word.
    const { due = 0, new: newCount = 0 } = saving.counts ?? {};
    // Must be read inside the view: the state may turn to ERROR only after the box has opened, and
    // a value taken earlier would miss it.
    const isNotSaved = saving.saveState.get() === ActivityState.ERROR;
    // Its height decides on the picture: 640 still shows it, 639 does not. A failed save hides it
    // at any height, which leaves the room to the notice.
    const { screenLayout } = observableScreen;
    return (
      <Screen
        testID="MATCH_GAME_OVER_SCREEN"
        observableScreen={observableScreen}
        useSafeAreaView
        style={styles.screen}
      >
        <View style={styles.page}>
          <ResultPage
            testID="MATCH_GAME_OVER_CONTAINER"
            layout={screenLayout}
            note={isNotSaved ? <GradesNotSaved onRetry={saveAgain} /> : null}
            buttons={<GameOverButtons restart={restart} quit={quit} />}
          >
            {!isNotSaved && screenLayout.height >= ROOMY ? (
              <Picture source={Images.BgGameOver} width={128} style={styles.picture} />
            ) : null}
            <DefaultText kind="title" role="heading" style={styles.title}>
              {title}
            </DefaultText>
            {answer ? <DefaultText style={styles.answer}>{answer}</DefaultText> : null}
            <Score score={score} />
            <ShowInfoAnswer correct={correct} inCorrect={inCorrect} />
            {!isNotSaved && due + newCount > 0 ? (
              <DefaultText style={styles.counts}>
                {formatString(boxStrings.dueAndNew, due, newCount)}
              </DefaultText>
            ) : null}
          </ResultPage>
        </View>
      </Screen>
    );
  },
  // Going back means quitting, never restarting. The box is dismissed here before quit runs,
  // whereas the quit button calls quit alone.
  onBack: ({ navigatorDelegate, passedProps }) => {
    navigatorDelegate.dismissLightBox();
    passedProps.quit();
    return true;
  },
});

/**
 * Title, answer and counts take their colours from the stage, like the ground they stand on; score
 * and answer table take theirs from the palette.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: stage.ground },
  page: { flex: 1, paddingHorizontal: 24 },
  picture: { alignSelf: "center" },
  title: { color: stage.accent, textAlign: "center" },
  answer: { color: stage.text, textAlign: "center" },
  answers: {
    flexDirection: "row",
    alignSelf: "center",
    maxWidth: "100%",
    borderWidth: 1,
    borderRadius: 16,
    paddingVertical: 12,
  },
  column: { flexShrink: 1, width: 120, alignItems: "center" },
  counts: { color: stage.secondaryText, textAlign: "center" },
});
