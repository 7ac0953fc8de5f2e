/*
 * Draws a sheet in which one chat message and its translation can be heard, looked up, corrected
 * and added to a word book. Each render asks wordState.getWord for the current pair: the message's
 * text and cached translation, with the learner's edits laid over them. Typing goes to
 * messageDelegate.updateMessageChat and not into local state, so the component itself holds only
 * the wish to edit. Whether both text and meaning are filled in decides if the fields open unasked
 * and if the word can be added.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { LookupText } from "@/dictionary/views/LookupText";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import { TranslateWordbookBar } from "@/dictionary/views/TranslateWordbookBar";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TextField } from "@/ui-framework/controls/TextField";
import { SheetLayer } from "@/ui-framework/dialogs/frame/SheetLayer";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";
import { AddDefinition } from "../shared/AddDefinition";
import type { MessageProps } from "./AddOrEditMessageDelegate";
import { MissingTranslation } from "./MissingTranslation";
import type { ChatWord } from "./ObservableChatAIState";

/**
 * Passed to SheetLayer as its share. A screen wider than it is high gets the larger one; a square
 * screen counts as portrait and gets 75%.
 */
const heightPortraitPopup = "75%";
const heightLandscapePopup = "90%";
/** Among what the speaker reads: the edited text may differ from its message. */
const SPOKEN_ID = "word";

/** A message with its translation. The learner can change both before they go into a word book. */
export const ChatWordPopup = observer(function ChatWordPopup(props: MessageProps) {
  const { message, observableScreen, messageDelegate } = props;
  const { wordState, activeBook, screenLayout } = observableScreen;
  // Edits win over the cache, even empty ones: after an edit of { definition: "" } the cached
  // translation no longer shows. The cache is looked up by the message's own text, so changing the
  // text here does not lose the translation.
  const { text, definition } = wordState.getWord(message);
  const [wantsToEdit, setWantsToEdit] = useState(false);
  const isComplete = text.trim() !== "" && definition.trim() !== "";
  // An incomplete word opens the fields by itself, but not while a translation is on its way, as
  // that may fill the gap. "Hi" without a meaning is edited once its translation has failed; while
  // it is still being translated, the reading view shows the loading lines.
  const isEditing = wantsToEdit || (!isComplete && !wordState.isTranslating(message));
  const palette = usePalette();
  // Typing pins the editing mode. Without that, fields that opened for an incomplete word would
  // vanish at the first letter that completes it, because isEditing would turn false. The button
  // that ends editing appears only while both parts are filled in.
  const onSaveEdit = (change: Partial<ChatWord>) => {
    setWantsToEdit(true);
    messageDelegate.updateMessageChat(change, message);
  };
  return (
    <SheetLayer
      testID="CHAT_WORD_POPUP"
      title={aiStrings.message}
      share={screenLayout.width > screenLayout.height ? heightLandscapePopup : heightPortraitPopup}
      scrolls
      close={messageDelegate.hideEditSubFull}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.row}>
          <SoundIcon
            isActive={messageDelegate.messId === SPOKEN_ID}
            onPress={() => messageDelegate.onSpeakFromMessage({ _id: SPOKEN_ID, text })}
          />
          {isComplete ? (
            <Button
              testID="EDIT_MESSAGE_BTN"
              kind="text"
              icon={isEditing ? "check" : "edit-2"}
              text={isEditing ? strings.Done : aiStrings.edit}
              onPress={() => setWantsToEdit(!isEditing)}
            />
          ) : null}
        </View>
        {isEditing ? (
          <>
            <TextField
              testID="MESSAGE_TEXT_INPUT"
              label={aiStrings.text}
              multiline
              rows={3}
              value={text}
              onChangeText={(typed) => onSaveEdit({ text: typed })}
            />
            <MissingTranslation {...props} />
            <TextField
              testID="OWN_MEANING_INPUT"
              label={aiStrings.ownMeaning}
              placeholder={aiStrings.writeMeaning}
              multiline
              rows={3}
              value={definition}
              onChangeText={(typed) => onSaveEdit({ definition: typed })}
            />
          </>
        ) : (
          <>
            <LookupText text={text} context={message.text} kind="name" style={{ color: palette.text }} />
            {definition ? (
              <DefaultText kind="translation" style={{ color: palette.secondaryText }}>
                {definition}
              </DefaultText>
            ) : (
              <MissingTranslation {...props} />
            )}
          </>
        )}
      </ScrollView>
      <View style={[styles.row, styles.footer, { borderTopColor: palette.hairline }]}>
        <TranslateWordbookBar
          selectedCategory={activeBook.selectedCategory}
          color={palette.secondaryText}
          onPress={messageDelegate.tools.saveWordDelegate.activeBookDelegate.openSelectActiveBook}
        />
        <AddDefinition
          testID="ADD_MESSAGE_BTN"
          disabled={!isComplete}
          isAdded={messageDelegate.checkAdded(message)}
          addWord={() => messageDelegate.addWord(message)}
        />
      </View>
    </SheetLayer>
  );
});

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  row: { minHeight: 44, flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8 },
  footer: { borderTopWidth: StyleSheet.hairlineWidth, paddingHorizontal: 16, paddingVertical: 4 },
});
