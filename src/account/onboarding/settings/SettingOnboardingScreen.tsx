/*
 * Shows a form on which a new learner sets languages, level and daily goal before starting. The
 * model starts from the onboarding answers, then the user's settings, then defaults. Each press
 * goes to the delegate, which changes the model and keeps the choices at once, so the view holds
 * no state of its own. The save button hands all of them to the account setup and shows as busy
 * while that runs.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { getOwnName, nameLanguage } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import { GOAL_SETTING } from "@/core/tables/goals";
import { levels } from "@/core/tables/levels";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { TAUGHT } from "../chat/chatScript";
import { onboardingStrings } from "../onboardingStrings";
import { startLevels } from "../startLevels";
import {
  ObservableSettingOnboardingScreen,
  OnboardingSettingScreenDelegate,
} from "./OnboardingSettingScreenDelegate";

/**
 * Groups chips as one radio group. The title is both drawn and given as the label, so that a
 * screen reader can tell which question the chips belong to.
 */
function Choice({ title, children }: { title: string; children: ReactNode }) {
  const { secondaryText } = usePalette();
  return (
    <View role="radiogroup" aria-label={title} style={styles.choice}>
      <DefaultText kind="label" style={{ color: secondaryText }}>
        {title}
      </DefaultText>
      <View style={styles.chips}>{children}</View>
    </View>
  );
}

/** A new account has nothing to learn yet. It stands alone: there is nothing to go back to. */
export const SettingOnboardingContainer = defineScreen({
  name: ScreenName.SETTING_ONBOARDING_SCREEN,
  topBar: () => new ObservableTitleTopBar(),
  topBarID: "ADD_SET_TOP_BAR",
  // Runs before the delegate is made, which needs the finished model. Choices kept from an earlier
  // start aren't known yet here: restore adds them later.
  model: ({ rootStore }) => {
    // There may be no currentUser; the settings are then undefined and the model uses its
    // defaults.
    const { userStore, onboardingSettingStore } = rootStore;
    // Only what the learner has chosen counts as an answer.
    const level = userStore.currentUser?.getSetting(UserExtraDataName.USER_LEVEL);
    const goalId = userStore.currentUser?.getSetting(UserExtraDataName.USER_GOAL_ID);
    // USER_LEVEL is an id and is turned into the alias that the model and the chips use. An
    // unknown id gives undefined, which ends as "beginner" unless the answers name a level.
    return new ObservableSettingOnboardingScreen(
      { level: levels.find(({ id }) => id === level)?.alias, goalId },
      onboardingSettingStore.onboardingSetting,
    );
  },
  // The delegate takes the onboarding answers from the store as it is made and keeps them beside
  // the model, so that answers without a field on this form are saved too.
  delegate: (screen) => new OnboardingSettingScreenDelegate(screen),
  // Keeps the answers if there are some. If not, it loads the kept choices asynchronously, and the
  // form is updated when they arrive.
  onMount: ({ screenDelegate }) => screenDelegate.restore(),
  view: ({ observableScreen, screenDelegate }) => {
    const { note } = usePalette();
    // The level is compared by alias and the goal by _id, the same values that the chips pass to
    // choose. A value that no chip has leaves its group without a selection.
    const { languageCode, level, goalId } = observableScreen;
    // The row for the learner's own language shows ownLanguage and not translationCode, which is
    // empty until it is chosen. The getter then looks for a language that goes with languageCode,
    // and save sends the result of the same getter, so the row shows what will be saved. The note
    // on the material depends on languageCode alone: it is there for "fr" and gone for "en".
    return (
      <FormPage
        testID="SETTING_ONBOARDING_SCREEN"
        observableScreen={observableScreen}
        picture={<Picture source={tovi.studying} width={88} />}
        title={onboardingStrings.setUp}
        description={onboardingStrings.setUpText}
      >
        <RowCard>
          <SectionRow
            showArrow
            testID="LEARNING_LANGUAGE_BTN"
            icon="globe"
            leftText={onboardingStrings.iLearn}
            rightText={nameLanguage(languageCode)}
            onPress={screenDelegate.chooseLanguage}
          />
          <SectionRow
            showArrow
            testID="OWN_LANGUAGE_BTN"
            icon="message-circle"
            leftText={onboardingStrings.iSpeak}
            rightText={getOwnName(screenDelegate.ownLanguage)}
            onPress={screenDelegate.chooseOwnLanguage}
          />
        </RowCard>
        {languageCode === TAUGHT ? null : (
          <DefaultText kind="note" style={{ color: note }}>
            {onboardingStrings.materialIsEnglish}
          </DefaultText>
        )}
        <Choice title={onboardingStrings.myLevel}>
          {startLevels.map(({ alias, getText }) => (
            <Chip
              key={alias}
              testID={`LEVEL_${alias}`}
              text={getText()}
              isSelected={level === alias}
              onPress={() => screenDelegate.choose({ level: alias })}
            />
          ))}
        </Choice>
        <Choice title={strings.DailyGoals}>
          {GOAL_SETTING.map(({ _id, mins }) => (
            <Chip
              key={_id}
              testID={`GOAL_${_id}`}
              text={`${mins} ${strings.mins_day}`}
              isSelected={goalId === _id}
              onPress={() => screenDelegate.choose({ goalId: _id })}
            />
          ))}
        </Choice>
        <Button
          testID="SAVE_BTN"
          size={ButtonSize.X_LARGE}
          text={onboardingStrings.startLearning}
          busy={screenDelegate.isLoading}
          style={styles.button}
          onPress={screenDelegate.save}
        />
      </FormPage>
    );
  },
});

/**
 * The automatic margin takes up the free height above the button and pushes it to the bottom of
 * the form; when the content fills the page, nothing is left to take. Chips wrap onto further
 * lines instead of being squeezed.
 */
const styles = StyleSheet.create({
  choice: { gap: 8 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  button: { marginTop: "auto" },
});
