/*
 * Puts together the lesson in which cards are turned and graded: defineScreen gets a model, a
 * delegate and a view, and the view draws the card stage or, once shouldShowResult is set, the
 * result. Touches on the card, the action bar and the grade buttons go to the delegate, which
 * changes the model that the view reads. The settings are read once for the model and again for
 * the delegate, each time through a settings delegate made for the purpose.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { SpacedRepetitionSettingsDelegate } from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { ObservableReviewActionButton } from "../card/CardLessonDelegate";
import { CardStage } from "../card/CardStage";
import { createCardTools } from "../card/createCardTools";
import { ObservableSpacedRepetitionLessonScreen } from "../card/ObservableSpacedRepetitionLessonScreen";
import { ReviewBottom } from "../card/ReviewBottom";
import { ReviewCard } from "../card/ReviewCard";
import type { ReviewLessonParams } from "../lesson/ObservableReviewLesson";
import { ReviewResultView } from "../lesson/ReviewResultView";
import { SpacedRepetitionLessonScreenDelegate } from "./SpacedRepetitionLessonScreenDelegate";

/**
 * Declaration merging tells the shared map of screens that this one is opened with
 * ReviewLessonParams.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SPACED_REPETITION_LESSON_SCREEN]: ReviewLessonParams;
  }
}

/** What can be done with the card in view. */
const ReviewActionBar = observer(function ReviewActionBar(props: {
  /** Has the buttons, and is asked for them while drawing. */
  delegate: { readonly actionButtons: readonly ObservableReviewActionButton[] };
}) {
  // The test ID doubles as the key, so it has to differ from button to button. The title below is
  // hidden from screen readers because the button's label already carries it, with the subtitle
  // after a colon if there is one.
  return (
    <View style={styles.bar}>
      {props.delegate.actionButtons.map(({ testID, title, subtitle, icon, disabled, loading, onPress }) => (
        <View key={testID} style={styles.action}>
          <StageButton
            testID={testID}
            icon={icon}
            label={subtitle ? `${title}: ${subtitle}` : title}
            isRound
            isActive={loading}
            disabled={disabled}
            onPress={onPress}
          />
          <DefaultText kind="small" aria-hidden numberOfLines={1} style={styles.title}>
            {title}
          </DefaultText>
        </View>
      ))}
    </View>
  );
});

const createSettingsDelegate = ({ eventBus, rootStore }: ScreenTools<ReviewLessonParams>) =>
  new SpacedRepetitionSettingsDelegate(eventBus, rootStore.setStore);

export const SpacedRepetitionLessonScreenContainer = defineScreen({
  name: ScreenName.SPACED_REPETITION_LESSON_SCREEN,
  kind: "night",
  // The strategy decides which side of a card is asked, so the model needs it from the start,
  // before there is a delegate.
  model: (screen) => {
    const { reviewStrategy } = createSettingsDelegate(screen).getCurrentSettings();
    return new ObservableSpacedRepetitionLessonScreen(screen.passedProps, reviewStrategy);
  },
  // Needs the finished model: createCardTools takes speakExamState from screen.observableScreen.
  delegate: (screen) =>
    new SpacedRepetitionLessonScreenDelegate(screen, createCardTools(screen, createSettingsDelegate(screen))),
  // No nextItem leads to the first card, so its grade buttons and timer are made ready here.
  onMount: ({ screenDelegate }) => screenDelegate.prepareCard(),
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  onBack: ({ screenDelegate }) => screenDelegate.back(),
  view: ({ props, observableScreen, screenDelegate, navigatorDelegate }) => {
    const { shouldShowResult } = observableScreen;
    // Past the last card currentIndex equals the total, so there is no card to draw and the result
    // has to take over first.
    if (shouldShowResult.get())
      return <ReviewResultView screen={observableScreen} delegate={screenDelegate} />;
    // Methods are handed on without their object. For setGrade and nextItem this works because
    // they are arrow function fields, which keep their this; an ordinary method would lose it.
    return (
      <CardStage
        screen={observableScreen}
        quit={screenDelegate.quit}
        controls={screenDelegate.hasActionBar ? <ReviewActionBar delegate={screenDelegate} /> : null}
        bottom={
          <ReviewBottom
            screen={observableScreen}
            showAnswer={screenDelegate.showAnswer}
            next={screenDelegate.nextItem}
            setGrade={screenDelegate.setGrade}
            openToolTip={() => {
              // In place of the last dialog's record. The back button closes the explanation too.
              props.observableLightBox.dialog = { closeOnTouchOutside: true };
              navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_REVIEW_GRADE_TOOLTIP, {});
            }}
          />
        }
      >
        <ReviewCard screen={observableScreen} delegate={screenDelegate} />
      </CardStage>
    );
  },
});

const styles = StyleSheet.create({
  bar: { flexDirection: "row" },
  action: { flex: 1, alignItems: "center", gap: 4 },
  title: { color: stage.secondaryText, fontSize: 13, lineHeight: 18 },
});
