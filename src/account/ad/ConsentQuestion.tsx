/*
 * Draws the text of the consent question with a link to the privacy policy below it. The answers
 * are not given here; the dialog around it has to supply those buttons. A link that cannot be
 * opened is reported and leaves the question on screen. The content scrolls, so a long translation
 * stays readable in a low dialog.
 */
import { ScrollView, StyleSheet } from "react-native";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { openLink } from "@/ui-framework/links/openLink";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { adStrings } from "./adStrings";

interface Props {
  privacyPolicyUrl: string;
}

/** The body of the consent form. */
export function ConsentQuestion({ privacyPolicyUrl }: Props) {
  // Colour comes from the theme at render time; the style sheet below is created once and holds
  // just the measures.
  const { text } = usePalette();
  return (
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      <DefaultText style={[styles.question, { color: text }]}>{adStrings.consentQuestion}</DefaultText>
      <Button
        testID="PRIVACY_POLICY_BTN"
        kind="text"
        icon="external-link"
        text={strings.About_Privacy_Policy}
        onPress={() =>
          openLink(privacyPolicyUrl).catch((failure) => reportFailure(failure, "Privacy policy"))
        }
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 4, paddingBottom: 4 },
  question: { fontSize: 14, lineHeight: 20, textAlign: "center" },
});
