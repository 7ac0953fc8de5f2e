import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { accountStrings } from "../accountStrings";
import type { ObservableSignUpEmailScreen } from "./ObservableSignUpEmailScreen";
import type { SignUpEmailScreenDelegate } from "./SignUpEmailScreenDelegate";

interface Props {
  theme: Theme;
  observableScreen: ObservableSignUpEmailScreen;
  screenDelegate: SignUpEmailScreenDelegate;
}

enum SignUpEmailScreenIds {
  SCREEN = "SIGN_UP_EMAIL_SCREEN",
  RESEND_BTN = "RESEND_BTN",
  SIGN_IN_BTN = "SIGN_IN_BTN",
}

export const SignUpEmailScreen = observer(function SignUpEmailScreen(props: Props) {
  const { theme, observableScreen, screenDelegate } = props;
  const { email, seconds } = observableScreen;
  const { text, note } = getPalette(theme);
  return (
    <FormPage
      testID={SignUpEmailScreenIds.SCREEN}
      theme={theme}
      observableScreen={observableScreen}
      picture={<Picture source={tovi.look} width={112} style={styles.picture} />}
      title={accountStrings.checkInbox}
      description={accountStrings.passwordSent}
    >
      <DefaultText kind="listTitle" style={[styles.centred, { color: text }]}>
        {email}
      </DefaultText>
      <Button
        testID={SignUpEmailScreenIds.SIGN_IN_BTN}
        theme={theme}
        size={ButtonSize.X_LARGE}
        text={strings.Log_in}
        onPress={screenDelegate.backToSignIn}
      />
      <DefaultText kind="note" style={[styles.centred, { color: note }]}>
        {accountStrings.notArrived}
      </DefaultText>
      <Button
        testID={SignUpEmailScreenIds.RESEND_BTN}
        theme={theme}
        kind={seconds > 0 ? "quiet" : "tinted"}
        size={ButtonSize.LARGE}
        text={seconds > 0 ? formatString(accountStrings.sendAgainIn, seconds) : accountStrings.sendAgain}
        onPress={screenDelegate.resendEmail}
      />
    </FormPage>
  );
});

const styles = StyleSheet.create({ picture: { marginTop: 48 }, centred: { textAlign: "center" } });
