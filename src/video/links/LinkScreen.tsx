/*
 * Builds three screens that share one form: a field for a link, a hint and a button.
 * defineLinkScreen joins a name and a testID to the common view, and LinkScreenDelegate holds the
 * text behind it. Typing flows into the delegate, and both the keyboard's go key and the button
 * ask it to open the video.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TextField } from "@/ui-framework/controls/TextField";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { LinkScreenDelegate } from "./LinkScreenDelegate";
import { videoLinkStrings } from "./videoLinkStrings";

/**
 * Limits the factory to these three names, so using it for another screen fails at type checking.
 */
type LinkScreenName =
  | ScreenName.VIDEO_SUGGEST_SCREEN
  | ScreenName.VIDEO_RECENTLY_SETTING_SCREEN
  | ScreenName.VIDEO_OFFLINE_SCREEN;

interface Definition<Name> {
  name: Name;
  testID: string;
}

/** Makes a screen that opens a video of the host by its link. */
const defineLinkScreen = <Name extends LinkScreenName>({ name, testID }: Definition<Name>) =>
  defineScreen({
    name,
    // The typed text lives in this delegate and not in React state, so typing does not draw the
    // form again.
    delegate: (screen) => new LinkScreenDelegate(screen),
    // A function, so the string is looked up when the title is asked for and not when the module
    // loads.
    title: () => videoLinkStrings.pasteLink,
    // Calls the usePalette hook, so it has to run as part of a React render. The field takes its
    // text as defaultValue: it starts with the delegate's value and from then on reports changes
    // without being controlled.
    view: ({ observableScreen, screenDelegate }) => {
      const { screenLayout } = observableScreen;
      const { page, secondaryText } = usePalette();
      return (
        <Screen testID={testID} observableScreen={observableScreen} style={{ backgroundColor: page }}>
          <View style={[styles.form, { paddingHorizontal: getPageMargin(screenLayout.width) }]}>
            <TextField
              testID="VOCABULARY_TEXT_PHONETIC"
              label={videoLinkStrings.link}
              icon="link"
              autoCapitalize="none"
              autoCorrect={false}
              selectTextOnFocus
              returnKeyType="go"
              defaultValue={screenDelegate.getValue()}
              onChangeText={screenDelegate.onChangeText}
              onSubmitEditing={screenDelegate.goToVideoDetail}
            />
            <DefaultText style={{ color: secondaryText }}>{videoLinkStrings.hint}</DefaultText>
            <Button
              testID="SUBMIT_BTN"
              size={ButtonSize.LARGE}
              text={videoLinkStrings.open}
              onPress={screenDelegate.goToVideoDetail}
            />
          </View>
        </Screen>
      );
    },
  });

const styles = StyleSheet.create({ form: { gap: 16, paddingTop: 16 } });

export const VideoOfflineScreenContainer = defineLinkScreen({
  name: ScreenName.VIDEO_OFFLINE_SCREEN,
  testID: "VIDEO_OFFLINE_SCREEN",
});

/**
 * The screen that links.test.tsx draws; its two siblings differ from it only in name and testID.
 */
export const VideoRecentlyScreenContainer = defineLinkScreen({
  name: ScreenName.VIDEO_RECENTLY_SETTING_SCREEN,
  testID: "VIDEO_RECENTLY_SCREEN",
});

export const VideoSuggestChannelScreenContainer = defineLinkScreen({
  name: ScreenName.VIDEO_SUGGEST_SCREEN,
  testID: "VIDEO_SUGGEST_CHANNEL_SETTING_SCREEN",
});
