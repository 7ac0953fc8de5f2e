/*
 * Explains the sharing of usage data and offers one button that turns it on or off. The delegate's
 * optedIn decides the number of paragraphs and the look and label of the button, and its toggle
 * stores the opposite choice.
 */
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { IntroText } from "../shared/IntroText";
import { DataSharingScreenDelegate } from "./DataSharingScreenDelegate";

/** What usage data is, and the choice to share it. */
export const DataSharingScreenContainer = defineScreen({
  name: ScreenName.DATA_SHARING_SCREEN,
  topBarID: "MORE_TOP_BAR",
  // A function, so that the title is looked up when needed and not once at loading.
  title: () => strings.Data_Sharing,
  delegate: (screen) => new DataSharingScreenDelegate(screen),
  view: ({ observableScreen, screenDelegate }) => {
    // A hook, so it has to run on every drawing, before anything conditional.
    const palette = usePalette();
    // Read once per drawing, so that paragraphs, colour and label agree. toggle can be taken off
    // the delegate because it is an arrow function.
    const { optedIn, toggle } = screenDelegate;
    const { share_desc_2, share_desc_3, share_desc_4, share_desc_5 } = strings;
    // Four paragraphs for who shares, three for who does not. Each text is also its React key, so
    // no two may be the same.
    const paragraphs = [share_desc_2, share_desc_3, share_desc_4, ...(optedIn ? [share_desc_5] : [])];
    return (
      <SettingsPage testID="DATA_SHARING_SCREEN" observableScreen={observableScreen}>
        <DefaultText role="heading" kind="title" style={[styles.title, { color: palette.text }]}>
          {strings.share_desc_1}
        </DefaultText>
        {paragraphs.map((text) => (
          <IntroText key={text}>{text}</IntroText>
        ))}
        <Button
          testID="DATA_SHARING_BTN"
          kind={optedIn ? "danger" : "solid"}
          size={ButtonSize.X_LARGE}
          text={optedIn ? strings.Opt_out_data_sharing : strings.Opt_in_data_sharing}
          style={styles.button}
          onPress={toggle}
        />
      </SettingsPage>
    );
  },
});

const styles = StyleSheet.create({
  title: { marginHorizontal: 16, marginBottom: 12 },
  button: { marginHorizontal: 16, marginTop: 8 },
});
