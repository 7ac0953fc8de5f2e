import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { type SocialProvider, socialSignIn } from "@/platform/social-sign-in";
import { DefaultButton } from "@/ui-framework/controls/DefaultButton";
import { fullRoundedButtonStyles } from "@/ui-framework/controls/FullRoundedButtonStyles";
import { usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";
import { ProviderLogo } from "./ProviderLogo";

interface Props {
  testIDGg: string;
  testIDFb: string;
  testIDAp: string;
  btnLoginGg(): void;
  btnLoginFb(): void;
  btnLoginApple(): void;
}

/** The accounts of other providers that this build can sign in with; nothing where there are none. */
export function MoreSign(props: Props) {
  const theme = useTheme();
  const { accentText } = usePalette();
  const layout = useWindowDimensions();
  const [offered, setOffered] = useState<readonly SocialProvider[]>([]);
  useEffect(() => {
    socialSignIn.getProviders().then(setOffered, (failure) => reportFailure(failure, "Sign-in providers"));
  }, []);
  if (offered.length === 0) return null;

  const buttons = [
    { provider: "google", name: "Google", testID: props.testIDGg, onPress: props.btnLoginGg },
    { provider: "facebook", name: "Facebook", testID: props.testIDFb, onPress: props.btnLoginFb },
    { provider: "apple", name: "Apple", testID: props.testIDAp, onPress: props.btnLoginApple },
  ] as const;
  const styles = fullRoundedButtonStyles.getPrimaryOutlineStyles(ButtonSize.LARGE, theme, layout);
  return (
    <View style={looks.list}>
      {buttons
        .filter(({ provider }) => offered.includes(provider))
        .map(({ provider, name, testID, onPress }) => (
          <DefaultButton
            key={provider}
            testID={testID}
            styles={styles}
            icon={<ProviderLogo provider={provider} color={accentText} />}
            text={`${strings.signInWith} ${name}`}
            onPress={onPress}
          />
        ))}
    </View>
  );
}

const looks = StyleSheet.create({ list: { gap: 12 } });
