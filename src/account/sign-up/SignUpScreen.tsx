/*
 * Shows the sign-up form: an address field, the button that sends it, the privacy note, the
 * sign-ins through other services and a link for those who have an account. The model holds the
 * address, its validity and the busy state. Submitting goes to the sign-up delegate, while the
 * other services are handled by the sign-in delegate inside it, which works on the same screen.
 */
import { StyleSheet, View } from "react-native";
import { env } from "@/core/config/env";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { reportFailure } from "@/core/utils/reportFailure";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { emailInput, InputField } from "@/ui-framework/forms/InputField";
import { openLink } from "@/ui-framework/links/openLink";
import { accountStrings } from "../accountStrings";
import { MoreSign } from "../forms/MoreSign";
import { SignFooter } from "../forms/SignFooter";
import { ObservableSignUpScreen, SignUpScreenDelegate } from "./SignUpScreenDelegate";

/**
 * A link that cannot be opened is reported here, as the press handler does not wait for the
 * promise and its rejection would go unhandled.
 */
const openPrivacyPolicy = () =>
  openLink(env.PRIVACY_POLICY_URL).catch((failure) => reportFailure(failure, "Privacy policy"));

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SIGN_UP_SCREEN]: { isBack?: boolean };
  }
}

export const SignUpScreenContainer = defineScreen({
  name: ScreenName.SIGN_UP_SCREEN,
  title: () => strings.Sign_up,
  model: () => new ObservableSignUpScreen(),
  delegate: (screen) => new SignUpScreenDelegate(screen),
  // The inner sign-in delegate is not known to the screen definition, so its `leave` has to be
  // called from here.
  onUnmount: ({ screenDelegate }) => screenDelegate.signInScreenDelegate.leave(),
  view: ({ observableScreen, screenDelegate }) => {
    // `email` is the field object and not its text, so the input needs no change handler here. The
    // button is disabled while the address is invalid, but the keyboard's submit key calls the
    // same `submit`, which therefore checks again.
    const { email, isValid, isBusy } = observableScreen;
    // These are handed on without their object, so they must not rely on being called as its
    // methods.
    const { loginGoogle, loginFacebook, loginApple } = screenDelegate.signInScreenDelegate;
    return (
      <FormPage
        testID="SIGN_UP_SCREEN"
        observableScreen={observableScreen}
        picture={<Picture source={tovi.joy} width={88} />}
        description={accountStrings.signUpDescription}
      >
        <InputField
          {...emailInput}
          testID="EMAIL_INPUT"
          label={strings.Email}
          value={email}
          onSubmitEditing={screenDelegate.submit}
        />
        <Button
          testID="SIGN_UP_BTN"
          size={ButtonSize.X_LARGE}
          text={strings.Create_account}
          disabled={!isValid}
          busy={isBusy}
          onPress={screenDelegate.submit}
        />
        <SignFooter
          testID="PRIVACY_POLICY_BTN"
          isNote
          text={accountStrings.agreement}
          textBtn={strings.About_Privacy_Policy}
          onClick={openPrivacyPolicy}
        />
        <MoreSign
          testIDGg="GG_BTN"
          testIDFb="FB_BTN"
          testIDAp="APPLE_BTN"
          btnLoginGg={loginGoogle}
          btnLoginFb={loginFacebook}
          btnLoginApple={loginApple}
        />
        <View style={styles.space} />
        <SignFooter
          testID="SIGN_UP_BTN_FOOTER"
          text={strings.btn_txt_have_an_user}
          textBtn={strings.login}
          onClick={screenDelegate.openSignIn}
        />
      </FormPage>
    );
  },
});

/**
 * Takes up height the page has to spare, which moves the sign-in link below it towards the bottom
 * edge.
 */
const styles = StyleSheet.create({ space: { flexGrow: 1 } });
