import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { KeyboardAvoidingView, StyleSheet } from "react-native";
import { Platform } from "@/core/config/Platform";
import { Theme } from "@/core/enums/Theme";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultTextInput } from "@/ui-framework/controls/DefaultTextInput";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { ClipboardReader } from "./ClipboardReader";
import type { ClipboardReaderScreenDelegate } from "./ClipboardReaderScreenDelegate";
import type { ClipboardReaderScreenFactory } from "./ClipboardReaderScreenFactory";
import { ExplainReaderScreen } from "./explain/ExplainReaderScreen";
import { HeaderBar, type ReaderBarProps } from "./HeaderBar";
import type { ObservableClipboardReaderScreen } from "./ObservableClipboardReaderScreen";
import type { TextReaderParams } from "./TextReaderParams";
import { textReaderStrings } from "./textReaderStrings";

type Props = OpenScreen<
  TextReaderParams,
  ClipboardReaderScreenFactory<TextReaderParams>,
  ObservableClipboardReaderScreen,
  ClipboardReaderScreenDelegate
>;

/** A text of the learner's own, to be read, looked up and listened to. */
export const ClipboardReaderScreen = observer(function ClipboardReaderScreen(props: Props) {
  const { observableScreen, screenDelegate, navigatorDelegate } = props;
  const { textDelegate, settingsDelegate } = screenDelegate.parts;
  const { theme } = settingsDelegate;
  useEffect(() => {
    const { SCREEN_LIGHT_STYLES_ONLY, SCREEN_DARK_STYLES_ONLY } = SecondaryScreenStyle;
    navigatorDelegate.mergeOptions(theme === Theme.DARK ? SCREEN_DARK_STYLES_ONLY : SCREEN_LIGHT_STYLES_ONLY);
  }, [theme, navigatorDelegate]);
  const parts = { theme, observableScreen, screenDelegate };
  return (
    <Screen
      testID="CLIP_BOARD_READER_SCREEN"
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
        <ExplainReaderScreen
          theme={theme}
          paste={() => void textDelegate.paste()}
          write={textDelegate.goToEdit}
        />
      )}
    </Screen>
  );
});

const EditBox = observer(function EditBox({ theme, observableScreen, screenDelegate }: ReaderBarProps) {
  const { text, note } = getPalette(theme);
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
