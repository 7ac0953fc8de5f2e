/*
 * Defines the sign-in screen: a form for e-mail and password, the other ways in below it, and a
 * way to sign-up at the end. The model holds both fields and the busy flag, and the delegate is
 * built around the opened screen. Presses in the view and the top bar go to that delegate, which
 * writes to the model, asks for the sign-in or navigates. The hooks carry the address from one
 * visit to the next and give up a sign-in that is still running when the screen goes.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { emailInput, InputField, passwordInput } from "@/ui-framework/forms/InputField";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { accountStrings } from "../accountStrings";
import { MoreSign } from "../forms/MoreSign";
import { SignFooter } from "../forms/SignFooter";
import { ObservableSignInScreen, SignInScreenDelegate } from "./SignInScreenDelegate";

/** Parts the form from the other ways in. */
function SignDivider() {
  const { outline, note } = usePalette();
  // One element, placed on both sides of the text. With flex 1 the two copies share equally the
  // width that the text and the gaps leave.
  const line = <View style={[styles.line, { backgroundColor: outline }]} />;
  return (
    <View style={styles.divider}>
      {line}
      <DefaultText kind="note" style={{ color: note }}>
        {strings.OR_Login_with}
      </DefaultText>
      {line}
    </View>
  );
}

export const SignInScreenContainer = defineScreen({
  name: ScreenName.SIGN_IN_SCREEN,
  // A new model starts with blank fields. The address can come back through loadEmail, while the
  // password is kept nowhere by the delegate.
  model: () => new ObservableSignInScreen(),
  delegate: (screen) => new SignInScreenDelegate(screen),
  topBar: ({ screenDelegate }) => {
    // openHistory hands the delegate's own log-in methods to the history screen, so what is picked
    // there runs here, under the same check for one sign-in at a time.
    const history = new ObservableTopBarButton({
      testID: "HISTORY_BTN",
      text: strings.History,
      onPress: screenDelegate.openHistory,
    });
    return new ObservableTitleTopBar({
      // Given as a function, so the string is looked up when the title is asked for and not when
      // the bar is built.
      title: () => strings.Log_in,
      left: createBackButton(screenDelegate.goBack),
      right: history,
    });
  },
  // Also fills in nothing when no address is stored, or when one was just picked from the history,
  // since loadEmail would otherwise overwrite the pick.
  onAppear: ({ screenDelegate }) => screenDelegate.loadEmail(),
  // Ends the precedence of a picked address too. A blank or guest address is not stored, so the
  // one remembered before stays.
  onDisappear: ({ screenDelegate }) => screenDelegate.keepEmail(),
  // Has an effect only while a sign-in runs. A successful one clears its flag before it replaces
  // this screen, so the account just opened is not given up here.
  onUnmount: ({ screenDelegate }) => screenDelegate.leave(),
  onBack: ({ screenDelegate }) => {
    // Goes back if there is a screen below, else to the welcome screen. Either way the navigation
    // is done here, which is why the hook then answers true.
    screenDelegate.goBack();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => {
    const { note } = usePalette();
    // The button and the keyboard's go key both call submit. While isBusy is true the delegate
    // turns a second call away, so pressing both sends one request.
    const { email, password, isBusy } = observableScreen;
    return (
      <FormPage
        testID="SIGN_IN_SCREEN"
        observableScreen={observableScreen}
        picture={<Picture source={tovi.happy} width={88} />}
      >
        <InputField
          {...emailInput}
          testID="EMAIL_INPUT"
          label={strings.Email}
          value={email}
          next={password}
        />
        <InputField
          {...passwordInput}
          testID="PASSWORD_INPUT"
          label={accountStrings.password}
          value={password}
          returnKeyType="go"
          onSubmitEditing={screenDelegate.submit}
        />
        <Button
          testID="SIGN_IN_BTN"
          size={ButtonSize.X_LARGE}
          text={strings.Log_in}
          busy={isBusy}
          onPress={screenDelegate.submit}
        />
        <Button
          testID="FORGOT_PASSWORD_BTN"
          kind="text"
          text={strings.Forgot_password}
          onPress={screenDelegate.openForgotPassword}
        />
        <SignDivider />
        <MoreSign
          testIDGg="GG_BTN"
          testIDFb="FB_BTN"
          testIDAp="APPLE_BTN"
          btnLoginGg={screenDelegate.loginGoogle}
          btnLoginFb={screenDelegate.loginFacebook}
          btnLoginApple={screenDelegate.loginApple}
        />
        <View style={styles.guest}>
          <Button
            testID="GUEST_SIGN_IN_BTN"
            kind="tinted"
            size={ButtonSize.LARGE}
            text={strings.As_Guest}
            onPress={screenDelegate.signInAsGuest}
          />
          <DefaultText kind="note" style={[styles.note, { color: note }]}>
            {accountStrings.guestHint}
          </DefaultText>
        </View>
        <View style={styles.space} />
        <SignFooter
          testID="SIGN_UP_BTN"
          footerTestID="SIGN_IN_BTN_FOOTER"
          text={accountStrings.newHere}
          textBtn={strings.Sign_up}
          onClick={screenDelegate.openSignUp}
        />
      </FormPage>
    );
  },
});

/**
 * The growing space above the footer takes the height left over in its column, so the footer moves
 * down on tall screens and follows directly when nothing is left.
 */
const styles = StyleSheet.create({
  divider: { flexDirection: "row", alignItems: "center", gap: 12 },
  line: { flex: 1, height: 1 },
  guest: { gap: 8 },
  note: { textAlign: "center" },
  space: { flexGrow: 1 },
});
