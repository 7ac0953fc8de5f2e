/*
 * Defines the screen of a listening lesson and ties its life to the delegate: mounting starts the
 * first card, unmounting closes the lesson. The model is built first, from the params and the
 * learner's review strategy, and the delegate then works on it with the card tools. The view shows
 * the cards until `shouldShowResult` turns true, and the result page from then on.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { Button } from "@/ui-framework/controls/Button";
import { FlashcardListeningSettingsDelegate } from "../../settings/listening/FlashcardListeningSettingsDelegate";
import { CardStage } from "../card/CardStage";
import { createCardTools } from "../card/createCardTools";
import { ReviewCard } from "../card/ReviewCard";
import type { ReviewLessonParams } from "../lesson/ObservableReviewLesson";
import { ReviewResultView } from "../lesson/ReviewResultView";
import { reviewStrings } from "../reviewStrings";
import {
  FlashcardListeningLessonScreenDelegate,
  ObservableFlashcardListeningLessonScreen,
} from "./FlashcardListeningLessonScreenDelegate";
import { ListeningControls } from "./ListeningControls";

/**
 * Merged into the shared interface, so that the params for this screen name are type-checked
 * wherever that interface is used.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN]: ReviewLessonParams;
  }
}

/**
 * Called once for the model and once for the delegate, which each read the settings for
 * themselves.
 */
const createSettingsDelegate = ({ eventBus, rootStore }: ScreenTools<ReviewLessonParams>) =>
  new FlashcardListeningSettingsDelegate(eventBus, rootStore.setStore);

export const FlashcardListeningLessonScreenContainer = defineScreen({
  name: ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN,
  kind: "night",
  model: (screen) => {
    // Only the strategy is needed here. It is read when the model is made, so a later change of
    // the setting doesn't reach this model.
    const { reviewStrategy } = createSettingsDelegate(screen).getCurrentSettings();
    return new ObservableFlashcardListeningLessonScreen(screen.passedProps, reviewStrategy);
  },
  delegate: (screen) =>
    new FlashcardListeningLessonScreenDelegate(
      screen,
      createCardTools(screen, createSettingsDelegate(screen)),
    ),
  onMount: ({ screenDelegate }) => screenDelegate.prepareCard(),
  // Runs in whatever way the screen is left, and so also stops the reading and lets the phone lock
  // itself again.
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  onBack: ({ screenDelegate }) => screenDelegate.back(),
  view: ({ observableScreen, screenDelegate }) => {
    const { shouldShowResult } = observableScreen;
    // Comes before the card view, so that no controls of the player remain once the lesson has
    // ended.
    if (shouldShowResult.get())
      return <ReviewResultView screen={observableScreen} delegate={screenDelegate} />;
    return (
      <CardStage
        screen={observableScreen}
        quit={screenDelegate.quit}
        controls={
          <Button
            testID="END_BTN"
            kind="text"
            size={ButtonSize.NORMAL}
            text={reviewStrings.end}
            onPress={screenDelegate.end}
          />
        }
        bottom={<ListeningControls screen={observableScreen} delegate={screenDelegate} />}
      >
        <ReviewCard screen={observableScreen} delegate={screenDelegate} />
      </CardStage>
    );
  },
});
