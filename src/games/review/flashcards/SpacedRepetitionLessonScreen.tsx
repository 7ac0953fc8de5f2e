import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { SpacedRepetitionScheduler } from "@/database/schedulers/SpacedRepetitionScheduler";
import {
  type SpacedRepetitionSettings,
  SpacedRepetitionSettingsDelegate,
} from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { CardLessonFactory } from "../card/CardLessonFactory";
import { CardStage } from "../card/CardStage";
import type { ObservableReviewActionButton } from "../card/ObservableReviewActionButton";
import { ObservableSpacedRepetitionLessonScreen } from "../card/ObservableSpacedRepetitionLessonScreen";
import { ReviewBottom } from "../card/ReviewBottom";
import { ReviewCard } from "../card/ReviewCard";
import type { ReviewLessonParams } from "../lesson/ReviewLessonParams";
import { ReviewResultView } from "../lesson/ReviewResultView";
import { reviewStrings } from "../reviewStrings";
import { SpacedRepetitionLessonScreenDelegate } from "./SpacedRepetitionLessonScreenDelegate";

class SpacedRepetitionLessonScreenFactory extends CardLessonFactory<SpacedRepetitionSettings> {
  createScreenDelegate(screen: ObservableSpacedRepetitionLessonScreen): SpacedRepetitionLessonScreenDelegate {
    const { settingsDelegate } = this;
    return new SpacedRepetitionLessonScreenDelegate(
      screen,
      this.createCardTools(screen),
      settingsDelegate.getCurrentSettings(),
      this.createGradeBarDelegate(
        screen,
        config.spacedRepetition.maxLevel,
        new SpacedRepetitionScheduler(),
        settingsDelegate,
      ),
    );
  }

  protected createSettingsDelegate(): SpacedRepetitionSettingsDelegate {
    return new SpacedRepetitionSettingsDelegate(this.eventBus, this.props.rootStore.setStore);
  }
}

/** What can be done with the card in view. */
const ReviewActionBar = observer(function ReviewActionBar(props: {
  /** Has the buttons, and is asked for them while drawing. */
  delegate: { readonly actionButtons: readonly ObservableReviewActionButton[] };
}) {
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

const styles = StyleSheet.create({
  bar: { flexDirection: "row" },
  action: { flex: 1, alignItems: "center", gap: 4 },
  title: { color: stage.secondaryText, fontSize: 13, lineHeight: 18 },
});

interface Props {
  screen: ObservableSpacedRepetitionLessonScreen;
  delegate: SpacedRepetitionLessonScreenDelegate;
  openToolTip(): void;
}

const SpacedRepetitionLessonScreen = observer(function SpacedRepetitionLessonScreen(props: Props) {
  const { screen, delegate, openToolTip } = props;
  if (screen.shouldShowResult.get()) {
    const { size } = screen.gradeListState.gradeList;
    const text = formatString(reviewStrings.reviewed, size, screen.reviewState.total);
    return <ReviewResultView screen={screen} delegate={delegate} text={text} />;
  }
  return (
    <CardStage
      screen={screen}
      quit={delegate.quit}
      controls={<ReviewActionBar delegate={delegate} />}
      bottom={
        <ReviewBottom
          screen={screen}
          showAnswer={delegate.showAnswer}
          next={delegate.nextItem}
          setGrade={delegate.setGrade}
          openToolTip={openToolTip}
        />
      }
    >
      <ReviewCard screen={screen} delegate={delegate} />
    </CardStage>
  );
});

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SPACED_REPETITION_LESSON_SCREEN]: ReviewLessonParams;
  }
}

export const SpacedRepetitionLessonScreenContainer = defineScreen({
  name: ScreenName.SPACED_REPETITION_LESSON_SCREEN,
  kind: "night",
  factory: SpacedRepetitionLessonScreenFactory,
  model: ({ passedProps, screenFactory }) =>
    new ObservableSpacedRepetitionLessonScreen(passedProps, screenFactory.cards),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  onMount: ({ screenDelegate }) => screenDelegate.prepareCard(),
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  onBack: ({ screenDelegate }) => screenDelegate.leaveByAd(),
  view: ({ props, observableScreen, screenDelegate, navigatorDelegate }) => (
    <SpacedRepetitionLessonScreen
      screen={observableScreen}
      delegate={screenDelegate}
      openToolTip={() => {
        // In place of the last dialog's record. The back button closes the explanation too.
        props.observableLightBox.dialog = { closeOnTouchOutside: true };
        navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_REVIEW_GRADE_TOOLTIP, {});
      }}
    />
  ),
});
