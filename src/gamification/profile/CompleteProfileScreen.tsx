/*
 * Asks for a name, a birth year and a reason for learning, and offers to save them. Input flows
 * one way: each field hands its change to the delegate, which writes it to the observable model,
 * and the view shows the model's values. The model also judges whether the answers are complete,
 * and the delegate does the saving and the closing. A setting of the user decides whether coins
 * are still promised.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TextField } from "@/ui-framework/controls/TextField";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { CoinPage } from "../coins/CoinPage";
import { coinStrings } from "../coins/coinStrings";
import {
  CompleteProfileScreenDelegate,
  ObservableCompleteProfileScreen,
} from "./CompleteProfileScreenDelegate";

/**
 * Each word is the key of its label in coinStrings, part of a test ID, and the very value that is
 * saved. Renaming one would leave no chip selected for a learner who saved the old word.
 */
const reasons = ["work", "study", "travel", "fun"] as const;

/** Three questions about the learner, for coins. */
export const CompleteProfileScreenContainer = defineScreen({
  name: ScreenName.COMPLETE_PROFILE_SCREEN,
  // Built from the current user, so the fields open with what the profile already holds.
  model: ({ rootStore }) => new ObservableCompleteProfileScreen(rootStore.userStore.currentUser),
  // Gets the whole screen and takes the model, event bus, dialogs and navigator from it when
  // needed.
  delegate: (screen) => new CompleteProfileScreenDelegate(screen),
  view: (screen) => {
    const { rootStore, observableScreen, screenDelegate } = screen;
    // The birth year is kept as text, so that a half-typed "19" can stand in the field; until it
    // is a valid year, the error shows and the button is disabled.
    const { displayName, birthYear, typeLearning, isYearRight, isComplete, isSaving } = observableScreen;
    const { text, secondaryText } = usePalette();
    // Once the profile has been completed, the promise of coins is dropped and the button has
    // another label. The delegate reads the same setting after saving to decide whether to show
    // the gift, so the two must keep using one source.
    const isRewarded = rootStore.userStore.settings.userCompletedProfile;
    // Each field passes only its own key to change, which leaves the other answers as they are.
    // The button is disabled during a save, and save checks the same conditions again for itself.
    return (
      <CoinPage screen={screen} title={coinStrings.profileTitle}>
        {isRewarded ? null : (
          <DefaultText style={{ color: secondaryText }}>{coinStrings.profileText}</DefaultText>
        )}
        <TextField
          testID="NAME_INPUT"
          label={coinStrings.name}
          autoComplete="name"
          maxLength={80}
          value={displayName}
          onChangeText={(value) => screenDelegate.change({ displayName: value })}
        />
        <TextField
          testID="BIRTH_YEAR_INPUT"
          label={coinStrings.birthYear}
          error={isYearRight ? undefined : coinStrings.birthYearWrong}
          inputMode="numeric"
          maxLength={4}
          value={birthYear}
          onChangeText={(value) => screenDelegate.change({ birthYear: value })}
        />
        <View role="radiogroup" aria-label={coinStrings.reason} style={styles.question}>
          <DefaultText style={[styles.label, { color: text }]}>{coinStrings.reason}</DefaultText>
          <View style={styles.chips}>
            {reasons.map((reason) => (
              <Chip
                key={reason}
                testID={`REASON_${reason}`}
                text={coinStrings[reason]}
                isSelected={typeLearning === reason}
                onPress={() => screenDelegate.change({ typeLearning: reason })}
              />
            ))}
          </View>
        </View>
        <Button
          testID="SAVE_BTN"
          size={ButtonSize.X_LARGE}
          text={isRewarded ? coinStrings.saveProfileAgain : coinStrings.saveProfile}
          disabled={!isComplete || isSaving}
          style={styles.button}
          onPress={screenDelegate.save}
        />
      </CoinPage>
    );
  },
});

const styles = StyleSheet.create({
  question: { gap: 8 },
  label: { fontSize: 13, lineHeight: 18, fontWeight: "600" },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  button: { marginTop: 16 },
});
