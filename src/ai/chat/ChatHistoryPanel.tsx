/*
 * Lists the conversations by their last change and lets the learner open, rename or delete one.
 * The panel holds only the id of the row being renamed; the changes themselves go out through the
 * callbacks it was given. A row whose id matches turns into a form with its own draft, and passing
 * an empty id to onEdit turns it back.
 */
import { memo, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { formatDateTime } from "@/core/strings/formatDate";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextField } from "@/ui-framework/controls/TextField";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";
import { getChatName } from "./ChatHistoryDelegate";
import type { ChatHistory } from "./chatHistories";

interface Props {
  historiesChat: readonly ChatHistory[];
  onPress(conversationId: string): void;
  onUpdate(conversationId: string, title: string): void;
  onPressDelete(conversationId: string): void;
}

/** The learner's conversations, the latest first. */
export function ChatHistoryPanel({ historiesChat, onPress, onUpdate, onPressDelete }: Props) {
  // A single id, so starting to rename one row closes the form of another and drops its draft.
  const [editedId, setEditedId] = useState("");
  // Sorting works in place, so it is done on a copy to leave the given list untouched. ISO times
  // in UTC sort as plain text in the order of time, and swapping a and b puts the latest first.
  const histories = [...historiesChat].sort((a, b) => b.updateAt.localeCompare(a.updateAt));
  return (
    <FlatList
      data={histories}
      keyExtractor={({ conversationId }) => conversationId}
      renderItem={({ item }) => (
        <ChatHistoryItem
          item={item}
          isEdited={item.conversationId === editedId}
          onEdit={setEditedId}
          onPress={onPress}
          onUpdate={onUpdate}
          onPressDelete={onPressDelete}
        />
      )}
      extraData={editedId}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
      ListEmptyComponent={<StateView kind="empty" text={aiStrings.noChats} />}
    />
  );
}

interface ItemProps {
  item: ChatHistory;
  isEdited: boolean;
  /** The empty text ends it. */
  onEdit(conversationId: string): void;
  onPress(conversationId: string): void;
  onUpdate(conversationId: string, title: string): void;
  onPressDelete(conversationId: string): void;
}

/**
 * With memo a row is drawn again only when one of its props changes. Renaming or updating one
 * conversation keeps the other history objects as they are, so their rows can be skipped as long
 * as the callbacks stay the same functions.
 */
const ChatHistoryItem = memo(function ChatHistoryItem(props: ItemProps) {
  const { item, isEdited, onEdit, onPress, onPressDelete } = props;
  const { conversationId, updateAt } = item;
  const { text, note } = usePalette();
  // Must stay below usePalette: hooks have to run in the same order on each render, whether the
  // row is being edited or not.
  if (isEdited) return <TitleForm {...props} />;
  return (
    <View style={styles.row}>
      <Touchable testID="CHAT_HISTORY_ITEM" style={styles.texts} onPress={() => onPress(conversationId)}>
        <DefaultText kind="name" numberOfLines={1} style={{ color: text }}>
          {getChatName(item)}
        </DefaultText>
        <DefaultText kind="small" style={{ color: note }}>
          {formatDateTime(new Date(updateAt))}
        </DefaultText>
      </Touchable>
      <IconButton
        testID="RENAME_CHAT_BTN"
        icon="edit-2"
        label={aiStrings.rename}
        onPress={() => onEdit(conversationId)}
      />
      <IconButton
        testID="DELETE_CHAT_BTN"
        icon="trash-2"
        label={aiStrings.deleteChat}
        onPress={() => onPressDelete(conversationId)}
      />
    </View>
  );
});

function TitleForm({ item, onEdit, onUpdate }: ItemProps) {
  // Read once, when the form opens, so an answer that arrives during typing does not overwrite the
  // draft. It starts from the name on show, even one taken from a message; saving it unchanged
  // makes it the fixed title, which later answers no longer replace.
  const [title, setTitle] = useState(() => getChatName(item));
  const save = () => {
    // A draft of nothing but spaces goes out as an empty text, which updateHistoriesTitleChat
    // ignores. The form closes all the same.
    onUpdate(item.conversationId, title.trim());
    onEdit("");
  };
  return (
    <View style={styles.row}>
      <TextField
        testID="CHAT_TITLE_INPUT"
        label={aiStrings.chatTitle}
        hidesLabel
        autoFocus
        maxLength={60}
        value={title}
        onChangeText={setTitle}
        onSubmitEditing={save}
        style={styles.field}
      />
      <IconButton testID="SAVE_TITLE_BTN" icon="check" label={strings.Save} onPress={save} />
      <IconButton icon="x" label={strings.Cancel} onPress={() => onEdit("")} />
      <TouchRest />
    </View>
  );
}

/**
 * With flexGrow the content fills the list even without rows, which gives the empty state the
 * whole height. The form and the plain row share one row style, so both keep the same minimum
 * height when they swap.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: 8, paddingBottom: 16 },
  row: { minHeight: 60, flexDirection: "row", alignItems: "center" },
  texts: { flex: 1, minHeight: 52, justifyContent: "center", borderRadius: 8, paddingHorizontal: 8 },
  field: { flex: 1, paddingHorizontal: 8 },
});
