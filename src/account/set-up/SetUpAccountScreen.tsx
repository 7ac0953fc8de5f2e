/*
 * Presents the account form and ties it to its model and delegate. The model starts out from the
 * signed-in user; the view reads it and hands whole form fields to the inputs, so typing changes
 * the model and not the saved user. The save bar and the back handler both end in the delegate's
 * saveInfo, which decides whether to save, to leave or to do both. A guest sees a card for an
 * address and a password where others see their address read-only and a way to the security
 * screen, and what is typed there is saved in the same run as the rest.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TextField } from "@/ui-framework/controls/TextField";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { emailInput, InputField, newPasswordInput } from "@/ui-framework/forms/InputField";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { accountStrings } from "../accountStrings";
import { ObservableSetUpAccountScreen, SetUpAccountScreenDelegate } from "./SetUpAccountScreenDelegate";

/**
 * Side of the picture. The photo style rounds its corners by half of this, 48, which turns a
 * square photo into a circle.
 */
const PHOTO = 96;

export const SetUpAccountScreenContainer = defineScreen({
  name: ScreenName.SET_UP_ACCOUNT_SCREEN,
  // Name, user name and photo are taken over as starting values, while the user itself is kept by
  // the model for telling what has changed.
  model: ({ rootStore }) => new ObservableSetUpAccountScreen(rootStore.userStore.existingCurrentUser),
  delegate: (screen) => new SetUpAccountScreenDelegate(screen),
  topBar: ({ observableScreen, screenDelegate }) =>
    createSaveBar({
      title: () => strings.myAccount,
      // Passed as a function, so that the bar can ask for the present state instead of the one
      // from when it was made.
      hasChanges: () => observableScreen.hasChanges,
      onBack: screenDelegate.saveInfo,
      onSave: screenDelegate.saveInfo,
    }),
  // The answer is due at once, so the save is not awaited. True reports the press as handled, as
  // in React Native's BackHandler, because saveInfo closes the screen itself: right away without
  // changes, otherwise after a successful save.
  onBack: ({ screenDelegate }) => {
    void screenDelegate.saveInfo();
    return true;
  },
  view: ({ observableScreen, screenDelegate, navigatorDelegate }) => {
    const { displayName, userName, photoURL, photoUpload, isGuest, accountEmail } = observableScreen;
    // A photo just picked is shown from its local path before it is uploaded, ahead of the saved
    // one. With neither, the view falls back to the drawing, fits it without cropping and hides
    // the button for removing.
    const photo = photoUpload?.path ?? photoURL;
    return (
      <FormPage testID="SET_UP_ACCOUNT_SCREEN" observableScreen={observableScreen}>
        <Picture
          source={photo ? { uri: photo } : tovi.happy}
          width={PHOTO}
          fit={photo ? "cover" : "contain"}
          label={accountStrings.photo}
          style={[styles.picture, photo ? styles.photo : undefined]}
        />
        <View style={styles.buttons}>
          <Button
            testID="UPLOAD_BTN"
            kind="tinted"
            icon="image"
            text={accountStrings.choosePhoto}
            onPress={screenDelegate.choosePhoto}
          />
          {photo ? (
            <Button
              testID="REMOVE_BTN"
              kind="text"
              text={accountStrings.removePhoto}
              onPress={screenDelegate.removePhoto}
            />
          ) : null}
        </View>
        <InputField
          testID="DISPLAY_NAME_INPUT"
          label={accountStrings.displayName}
          placeholder={accountStrings.displayNameHint}
          autoCapitalize="words"
          autoComplete="name"
          value={displayName}
          next={userName}
        />
        <InputField
          testID="USER_NAME_INPUT"
          label={accountStrings.userName}
          placeholder={accountStrings.userNameHint}
          autoComplete="off"
          value={userName}
        />
        {isGuest ? (
          <Credentials observableScreen={observableScreen} onSave={screenDelegate.saveInfo} />
        ) : (
          <>
            <TextField testID="EMAIL_INPUT" label={strings.Email} value={accountEmail} readOnly />
            <Button
              testID="SECURITY_BTN"
              kind="text"
              icon="lock"
              text={accountStrings.changeCredentials}
              onPress={() => navigatorDelegate.push(ScreenName.SECURITY_SCREEN)}
            />
          </>
        )}
      </FormPage>
    );
  },
});

interface CredentialsProps {
  observableScreen: ObservableSetUpAccountScreen;
  /**
   * Runs when the last field is submitted, so the keyboard alone can finish the form.
   */
  onSave(): void;
}

/** Makes an ordinary account of a guest's. */
const Credentials = observer(function Credentials({ observableScreen, onSave }: CredentialsProps) {
  const { secondaryText } = usePalette();
  // The fields are passed on whole, and "next" chains them from the address to the password to its
  // repetition.
  const { email, password, confirmPassword } = observableScreen;
  return (
    <Card style={styles.card}>
      <DefaultText style={{ color: secondaryText }}>{accountStrings.keepWords}</DefaultText>
      <InputField {...emailInput} testID="EMAIL_INPUT" label={strings.Email} value={email} next={password} />
      <InputField
        {...newPasswordInput}
        testID="PASSWORD_INPUT"
        label={accountStrings.newPassword}
        placeholder={formatString(accountStrings.atLeast, config.user.passwordMinLength)}
        value={password}
        next={confirmPassword}
      />
      <InputField
        {...newPasswordInput}
        testID="CONFIRM_PASSWORD_INPUT"
        label={accountStrings.repeatPassword}
        value={confirmPassword}
        onSubmitEditing={onSave}
      />
    </Card>
  );
});

/**
 * The photo needs its overflow hidden, or the image could show beyond the rounded corners.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: "center" },
  photo: { borderRadius: PHOTO / 2, overflow: "hidden" },
  buttons: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 8 },
  card: { gap: 16 },
});
