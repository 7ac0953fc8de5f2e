/*
 * Lays out a reader's screen: the header bar on top, and below it the edit box, the text, or what
 * the caller renders when there is no text. The theme comes from the settings delegate and is
 * handed to the navigator, the background and each of the views below. Because the screen is an
 * observer, a change in `editText` or `hasText` on the model is enough to swap the body; nothing
 * here has to be told.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect } from "react";
import { KeyboardAvoidingView, StyleSheet } from "react-native";
import { Platform } from "@/core/config/Platform";
import { Theme } from "@/core/enums/Theme";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultTextInput } from "@/ui-framework/controls/DefaultTextInput";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { ClipboardReader } from "./ClipboardReader";
import { HeaderBar, type ReaderBarProps } from "./HeaderBar";
import { textReaderStrings } from "./textReaderStrings";

/**
 * The theme is left out of what a caller passes, since the screen reads it from the settings
 * delegate itself.
 */
interface Props extends Omit<ReaderBarProps, "theme"> {
  testID: string;
  navigatorDelegate: NavigatorDelegate;
  /** Stands in the reader's place while there is no text. */
  children: (theme: Theme) => ReactNode;
}

/** The screen of every reader: the text, or the box in which it is edited. */
export const TextReaderScreen = observer(function TextReaderScreen(props: Props) {
  const { testID, observableScreen, screenDelegate, navigatorDelegate, title, children } = props;
  const { theme } = screenDelegate.parts.settingsDelegate;
  // Navigation options do not follow React's rendering, so they are merged again whenever the
  // theme changes.
  useEffect(() => {
    const { SCREEN_LIGHT_STYLES_ONLY, SCREEN_DARK_STYLES_ONLY } = SecondaryScreenStyle;
    navigatorDelegate.mergeOptions(theme === Theme.DARK ? SCREEN_DARK_STYLES_ONLY : SCREEN_LIGHT_STYLES_ONLY);
  }, [theme, navigatorDelegate]);
  // Bundled once, so the bar and the body are given the same theme, model and delegate.
  const parts = { theme, observableScreen, screenDelegate, title };
  // The edit box is tested first and against null, not for truth. A page whose words have all been
  // deleted has `editText` "", and the learner must stay in the box to write on.
  return (
    <Screen
      testID={testID}
      observableScreen={observableScreen}
      useSafeAreaView
      style={{ backgroundColor: getPalette(theme).surface }}
    >
      <HeaderBar {...parts} />
      {observableScreen.editText !== null ? (
        <EditBox {...parts} />
      ) : observableScreen.hasText ? (
        <ClipboardReader {...parts} />
      ) : (
        children(theme)
      )}
    </Screen>
  );
});

/**
 * Holds no text itself: each change goes to `onEditText`, and the box shows what the model then
 * has in `editText`.
 */
const EditBox = observer(function EditBox({ theme, observableScreen, screenDelegate }: ReaderBarProps) {
  const { text, note } = getPalette(theme);
  // The size and line height of the pages are used here too, so the words keep their look when
  // editing begins.
  const { fontSize, lineHeight } = observableScreen.layout;
  return (
    <KeyboardAvoidingView behavior={Platform.isIos ? "padding" : undefined} style={styles.edit}>
      <DefaultTextInput
        testID="EDIT_TEXT_INPUT"
        aria-label={textReaderStrings.edit}
        multiline
        autoFocus
        textAlignVertical="top"
        placeholder={textReaderStrings.writeHere}
        placeholderTextColor={note}
        value={observableScreen.editText ?? ""}
        onChangeText={screenDelegate.parts.textDelegate.onEditText}
        style={[styles.input, { color: text, fontSize, lineHeight }]}
      />
    </KeyboardAvoidingView>
  );
});

const styles = StyleSheet.create({
  edit: { flex: 1, alignItems: "center" },
  input: { flex: 1, width: "100%", maxWidth: 680, padding: 16 },
});
