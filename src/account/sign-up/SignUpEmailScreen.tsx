/*
 * Shows the address that a sign-up message went to, with ways to log in, have it sent again or
 * change the address. The address arrives as a screen parameter and stays fixed in the model,
 * while the seconds beside it decide how the resend button looks. The countdown is tied to the
 * screen being visible, and the presses are left to the delegate.
 */
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { accountStrings } from "../accountStrings";
import { ObservableSignUpEmailScreen, SignUpEmailScreenDelegate } from "./SignUpEmailScreenDelegate";

/**
 * TypeScript merges this into the shared interface, so the parameters of this screen are checked
 * by its name. The address is required, as the model cannot be built without it.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SIGN_UP_EMAIL_SCREEN]: { email: string };
  }
}

export const SignUpEmailScreenContainer = defineScreen({
  name: ScreenName.SIGN_UP_EMAIL_SCREEN,
  // The seconds are not passed in: they start at RESEND_PAUSE, so the screen opens with the pause
  // running from 5.
  model: ({ passedProps }) => new ObservableSignUpEmailScreen(passedProps.email),
  delegate: (screen) => new SignUpEmailScreenDelegate(screen),
  onAppear: ({ screenDelegate }) => screenDelegate.startCountDown(),
  // Counterpart of startCountDown: a timer left running would go on working for a screen that is
  // no longer shown.
  onDisappear: ({ screenDelegate }) => screenDelegate.clearInterval(),
  view: ({ observableScreen, screenDelegate }) => {
    // At 5 seconds the resend button is quiet and its text contains the number; at 0 it is tinted
    // and offers to send again. Its handler is the same in both cases.
    const { email, seconds } = observableScreen;
    const { text, note } = usePalette();
    return (
      <FormPage
        testID="SIGN_UP_EMAIL_SCREEN"
        observableScreen={observableScreen}
        picture={<Picture source={tovi.look} width={112} style={styles.picture} />}
        title={accountStrings.checkInbox}
        description={accountStrings.passwordSent}
      >
        <DefaultText kind="listTitle" style={[styles.centred, { color: text }]}>
          {email}
        </DefaultText>
        <Button
          testID="SIGN_IN_BTN"
          size={ButtonSize.X_LARGE}
          text={strings.Log_in}
          onPress={screenDelegate.backToSignIn}
        />
        <DefaultText kind="note" style={[styles.centred, { color: note }]}>
          {accountStrings.notArrived}
        </DefaultText>
        <Button
          testID="RESEND_BTN"
          kind={seconds > 0 ? "quiet" : "tinted"}
          size={ButtonSize.LARGE}
          text={seconds > 0 ? formatString(accountStrings.sendAgainIn, seconds) : accountStrings.sendAgain}
          onPress={screenDelegate.resendEmail}
        />
        <Button
          testID="CHANGE_ADDRESS_BTN"
          kind="text"
          text={accountStrings.changeAddress}
          onPress={screenDelegate.changeAddress}
        />
      </FormPage>
    );
  },
});

/**
 * The top margin sets the picture off from the edge above, and the centring serves both the
 * address and the note.
 */
const styles = StyleSheet.create({ picture: { marginTop: 48 }, centred: { textAlign: "center" } });
