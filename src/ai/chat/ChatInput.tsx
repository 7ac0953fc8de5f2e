/*
 * Draws the bar below the conversation: a microphone button where speech recognition knows the
 * language, a growing text field and a send button. The field shows the text of the observable
 * state and hands each change to the delegate. The button, the submit event of the field and the
 * Enter key handled here all end in the delegate's submit.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, type TextInputKeyPressEvent, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { getPageMargin } from "@/core/theme/measures";
import { speechRecognition } from "@/platform/speech-recognition";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { TextField } from "@/ui-framework/controls/TextField";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";
import type { ChatPartProps } from "./ChatAIScreenDelegate";

/** What fits beside the buttons on a phone. */
const LINE_LENGTH = 26;
/**
 * Each line of the text counts as one row, plus one for every full 26 characters. An empty text
 * gives 1 row, a line of 30 characters 2, and a line of 60 characters 3; anything above 4 stays at
 * 4.
 */
const MOST_ROWS = 4;

/** Where the learner writes. Enter sends, unless the settings say otherwise. */
export const ChatInput = observer(function ChatInput({ observableScreen, screenDelegate }: ChatPartProps) {
  const { text, canSend, isTyping, screenLayout } = observableScreen;
  const { surface, hairline } = usePalette();
  // Three places must agree on this: the key handler, submitBehavior and returnKeyType.
  const entersLines = get("hiddenEnterToSend");
  // Phones tell of the end of the text instead, before they add a line.
  const onKeyPress = (event: TextInputKeyPressEvent) => {
    const { key, shiftKey, isComposing } = event.nativeEvent as Partial<KeyboardEvent>;
    // Comparing with false, not just testing for a falsy value, also turns away events that carry
    // no shiftKey at all. During composition, Enter confirms a word in an input method and must
    // not send a half-written message.
    if (entersLines || key !== "Enter" || shiftKey !== false || isComposing) return;
    // Otherwise the browser would also put a line break into the field.
    event.preventDefault();
    screenDelegate.submit();
  };
  return (
    <View
      style={[
        styles.bar,
        { paddingHorizontal: getPageMargin(screenLayout.width) - 4 },
        { backgroundColor: surface, borderTopColor: hairline },
      ]}
    >
      {speechRecognition.isAvailable(screenDelegate.messageDelegate.languageCode) ? (
        <IconButton
          testID="CHAT_VOICE_BTN"
          icon="mic"
          label={aiStrings.speak}
          disabled={isTyping}
          onPress={screenDelegate.showVoice}
        />
      ) : null}
      <TextField
        testID="CHAT_INPUT"
        label={aiStrings.write}
        hidesLabel
        placeholder={aiStrings.write}
        multiline
        rows={countRows(text)}
        submitBehavior={entersLines ? "newline" : "submit"}
        returnKeyType={entersLines ? "default" : "send"}
        value={text}
        onChangeText={screenDelegate.onChangeText}
        onKeyPress={onKeyPress}
        onSubmitEditing={screenDelegate.submit}
        style={styles.field}
      />
      <IconButton
        testID="SEND_CHAT_BTN"
        kind="tinted"
        icon="send"
        label={aiStrings.send}
        disabled={!canSend}
        onPress={screenDelegate.submit}
      />
    </View>
  );
});

/** Browsers don't let a field grow with its text. */
const countRows = (text: string): number =>
  Math.min(
    text.split("\n").reduce((rows, line) => rows + 1 + Math.floor(line.length / LINE_LENGTH), 0),
    MOST_ROWS,
  );

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "flex-end",
    gap: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingVertical: 8,
  },
  field: { flex: 1, maxHeight: 132 },
});
