/*
 * Offers sign-in buttons for the providers that the platform reports as available. The list is
 * asked for once after mounting; until it arrives, and if asking fails, nothing is rendered. A
 * fixed table then joins each provider with its name, test ID and handler, and the reported list
 * filters it. The handlers come from the parent, so the sign-in itself happens there.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { type SocialProvider, socialSignIn } from "@/platform/social-sign-in";
import { Button } from "@/ui-framework/controls/Button";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/** From Simple Icons, which are in the public domain (CC0). */
const LOGOS: Record<SocialProvider, string> = {
  google:
    "M12.48 10.92v3.28h7.84c-.24 1.84-.853 3.187-1.787 4.133-1.147 1.147-2.933 2.4-6.053 2.4-4.827 0-8.6-3.893-8.6-8.72s3.773-8.72 8.6-8.72c2.6 0 4.507 1.027 5.907 2.347l2.307-2.307C18.747 1.44 16.133 0 12.48 0 5.867 0 .307 5.387.307 12s5.56 12 12.173 12c3.573 0 6.267-1.173 8.373-3.36 2.16-2.16 2.84-5.213 2.84-7.667 0-.76-.053-1.467-.173-2.053H12.48z",
  facebook:
    "M9.101 23.691v-7.98H6.627v-3.667h2.474v-1.58c0-4.085 1.848-5.978 5.858-5.978.401 0 .955.042 1.468.103a8.68 8.68 0 0 1 1.141.195v3.325a8.623 8.623 0 0 0-.653-.036 26.805 26.805 0 0 0-.733-.009c-.707 0-1.259.096-1.675.309a1.686 1.686 0 0 0-.679.622c-.258.42-.374.995-.374 1.752v1.297h3.919l-.386 2.103-.287 1.564h-3.246v8.245C19.396 23.238 24 18.179 24 12.044c0-6.627-5.373-12-12-12s-12 5.373-12 12c0 5.628 3.874 10.35 9.101 11.647Z",
  apple:
    "M12.152 6.896c-.948 0-2.415-1.078-3.96-1.04-2.04.027-3.91 1.183-4.961 3.014-2.117 3.675-.546 9.103 1.519 12.09 1.013 1.454 2.208 3.09 3.792 3.039 1.52-.065 2.09-.987 3.935-.987 1.831 0 2.35.987 3.96.948 1.637-.026 2.676-1.48 3.676-2.948 1.156-1.688 1.636-3.325 1.662-3.415-.039-.013-3.182-1.221-3.22-4.857-.026-3.04 2.48-4.494 2.597-4.559-1.429-2.09-3.623-2.324-4.39-2.376-2-.156-3.675 1.09-4.61 1.09zM15.53 3.83c.843-1.012 1.4-2.427 1.245-3.83-1.207.052-2.662.805-3.532 1.818-.78.896-1.454 2.338-1.273 3.714 1.338.104 2.715-.688 3.559-1.701",
};

/**
 * The paths are drawn on a 24 by 24 grid and shown at 18, so they are scaled by 0.75: a point at
 * 12 lands at 9. Each logo is one path in one colour. It is hidden from screen readers, because
 * the button's text already names the provider.
 */
function ProviderLogo({ provider, color }: { provider: SocialProvider; color: string }) {
  return (
    <Svg aria-hidden width={18} height={18} viewBox="0 0 24 24">
      <Path d={LOGOS[provider]} fill={color} />
    </Svg>
  );
}

/**
 * The parent passes test IDs and handlers for all three providers, whether or not they are
 * offered; those of a missing provider go unused.
 */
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
  const { accentText } = usePalette();
  // An empty list stands for "not known yet" as well as for "none", and both look the same to the
  // learner.
  const [offered, setOffered] = useState<readonly SocialProvider[]>([]);
  // The empty dependency list makes this run on mount and not on each render. A failure is
  // reported and leaves the list empty, so the rest of the form goes on working.
  useEffect(() => {
    socialSignIn.getProviders().then(setOffered, (failure) => reportFailure(failure, "Sign-in providers"));
  }, []);
  // Returning null also avoids an empty view, which would still take a gap in a parent that spaces
  // its children.
  if (offered.length === 0) return null;

  // This order decides the order on screen, not the one reported: with ["apple", "google"]
  // offered, Google still comes before Apple. The constant assertion keeps the provider names as
  // literal types, which the logo table and the filter need. A new provider needs an entry here as
  // well as a logo.
  const buttons = [
    { provider: "google", name: "Google", testID: props.testIDGg, onPress: props.btnLoginGg },
    { provider: "facebook", name: "Facebook", testID: props.testIDFb, onPress: props.btnLoginFb },
    { provider: "apple", name: "Apple", testID: props.testIDAp, onPress: props.btnLoginApple },
  ] as const;
  // The provider serves as the key, as it occurs once in the table. The label is put together from
  // one translated sentence and the name, so the names themselves stay untranslated.
  return (
    <View style={looks.list}>
      {buttons
        .filter(({ provider }) => offered.includes(provider))
        .map(({ provider, name, testID, onPress }) => (
          <Button
            key={provider}
            testID={testID}
            kind="outline"
            size={ButtonSize.LARGE}
            icon={<ProviderLogo provider={provider} color={accentText} />}
            text={formatString(strings.signInWith, name)}
            onPress={onPress}
          />
        ))}
    </View>
  );
}

/**
 * Spaces the buttons from each other; the distance to the rest of the form is left to the parent.
 */
const looks = StyleSheet.create({ list: { gap: 12 } });
