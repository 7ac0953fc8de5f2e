import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { GameCommonSettingsDelegate } from "@/exercises/settings/GameCommonSettingsDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { createLessonWordsDelegate } from "../../lesson/createLessonWordsDelegate";
import { LessonView } from "../../lesson/LessonView";
import { CountsTermDelegate } from "./CountsTermDelegate";
import { CourseGameReviewDelegate } from "./CourseGameReviewDelegate";
import { type CourseGameReviewParams, ObservableCourseGameReview } from "./ObservableCourseGameReview";
import { ReviewGames } from "./ReviewGames";

type Props = OpenScreen<CourseGameReviewParams, ObservableCourseGameReview, CourseGameReviewDelegate>;

function CourseGameReviewScreen({ observableScreen, screenDelegate }: Props) {
  const { words, goOn } = screenDelegate;
  const { width, height } = observableScreen.screenLayout;
  const margin = getPageMargin(width);
  return (
    <Screen testID="COURSE_GAME_REVIEW_SCREEN" observableScreen={observableScreen} useSafeAreaView>
      <LessonView words={observableScreen.words} delegate={words} margin={margin} />
      <View style={[styles.footer, width > height ? styles.lying : undefined, { paddingHorizontal: margin }]}>
        <ReviewGames delegate={screenDelegate} />
        <Button
          testID="GO_ON_BTN"
          size={ButtonSize.X_LARGE}
          text={strings.Continue}
          style={styles.button}
          onPress={() => void goOn()}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 8, paddingVertical: 12 },
  // Height is scarce then.
  lying: { flexDirection: "row", alignItems: "flex-end", paddingVertical: 6 },
  button: { flexGrow: 1 },
});

export const CourseGameReviewContainer = defineScreen({
  name: ScreenName.COURSE_GAME_REVIEW_SCREEN,
  model: () => new ObservableCourseGameReview(),
  delegate: (screen) => {
    const { props, passedProps, screenFactory, navigatorDelegate, observableScreen, eventBus, observer } =
      screen;
    const { setStore } = props.rootStore;
    const { initialInterval } = new GameCommonSettingsDelegate(setStore).getCurrentSettings();
    return new CourseGameReviewDelegate(
      passedProps,
      observableScreen,
      navigatorDelegate,
      screenFactory.createDialogDelegate(),
      props.rootStore,
      createLessonWordsDelegate(screen, observableScreen.words, {
        lesson: passedProps,
        isComplete: true,
        isInGame: true,
      }),
      new CountsTermDelegate(eventBus, setStore, initialInterval),
      observer,
    );
  },
  topBar: ({ passedProps, navigatorDelegate }) => {
    const back = createBackButton(
      () => navigatorDelegate.dismissScreen(),
      "COURSE_GAME_REVIEW_SCREEN_BACK_BTN",
    );
    return new ObservableTitleTopBar({ title: passedProps.name, left: back });
  },
  view: CourseGameReviewScreen,
  onMount: ({ screenDelegate }) => screenDelegate.start(),
});
