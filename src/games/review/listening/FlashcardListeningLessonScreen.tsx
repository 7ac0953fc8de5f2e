import { observer } from "mobx-react-lite";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { getMeaningLanguage } from "@/state/set/getMeaningLanguage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import {
  type FlashcardListeningSettings,
  FlashcardListeningSettingsDelegate,
} from "../../settings/listening/FlashcardListeningSettingsDelegate";
import { CardLessonFactory } from "../card/CardLessonFactory";
import { CardStage } from "../card/CardStage";
import { ReviewCard } from "../card/ReviewCard";
import type { ReviewLessonParams } from "../lesson/ReviewLessonParams";
import { ReviewResultView } from "../lesson/ReviewResultView";
import { reviewStrings } from "../reviewStrings";
import { FlashcardListeningLessonScreenDelegate } from "./FlashcardListeningLessonScreenDelegate";
import { ListeningControls } from "./ListeningControls";
import { ObservableFlashcardListeningLessonScreen } from "./ObservableFlashcardListeningLessonScreen";

class FlashcardListeningLessonScreenFactory extends CardLessonFactory<FlashcardListeningSettings> {
  createScreenDelegate(
    screen: ObservableFlashcardListeningLessonScreen,
  ): FlashcardListeningLessonScreenDelegate {
    return new FlashcardListeningLessonScreenDelegate(
      screen,
      this.createCardTools(screen),
      this.settingsDelegate.getCurrentSettings(),
      getMeaningLanguage(this.props.rootStore),
    );
  }

  protected createSettingsDelegate(): FlashcardListeningSettingsDelegate {
    return new FlashcardListeningSettingsDelegate(this.eventBus, this.props.rootStore.setStore);
  }
}

interface Props {
  screen: ObservableFlashcardListeningLessonScreen;
  delegate: FlashcardListeningLessonScreenDelegate;
}

const FlashcardListeningLessonScreen = observer(function FlashcardListeningLessonScreen(props: Props) {
  const { screen, delegate } = props;
  if (screen.shouldShowResult.get()) {
    const { size } = screen.gradeListState.gradeList;
    const text = formatString(reviewStrings.reviewed, size, screen.reviewState.total);
    return <ReviewResultView screen={screen} delegate={delegate} text={text} />;
  }
  return (
    <CardStage
      screen={screen}
      quit={delegate.quit}
      controls={
        <Button
          testID="END_BTN"
          kind="text"
          size={ButtonSize.NORMAL}
          text={reviewStrings.end}
          onPress={delegate.end}
        />
      }
      bottom={<ListeningControls {...props} />}
    >
      <ReviewCard screen={screen} delegate={delegate} />
    </CardStage>
  );
});

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN]: ReviewLessonParams;
  }
}

export const FlashcardListeningLessonScreenContainer = defineScreen({
  name: ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN,
  kind: "night",
  factory: FlashcardListeningLessonScreenFactory,
  model: ({ passedProps, screenFactory }) =>
    new ObservableFlashcardListeningLessonScreen(passedProps, screenFactory.cards),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  onMount: ({ screenDelegate }) => screenDelegate.prepareCard(),
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  onBack: ({ screenDelegate }) => screenDelegate.leaveByAd(),
  view: ({ observableScreen, screenDelegate }) => (
    <FlashcardListeningLessonScreen screen={observableScreen} delegate={screenDelegate} />
  ),
});
