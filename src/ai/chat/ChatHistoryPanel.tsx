import { useState } from "react";
import { FlatList, StyleSheet } from "react-native";
import { StateView } from "@/ui-framework/controls/StateView";
import { aiStrings } from "../aiStrings";
import type { ChatHistory } from "./ChatHistory";
import { ChatHistoryItem } from "./ChatHistoryItem";

interface Props {
  historiesChat: readonly ChatHistory[];
  onPress(conversationId: string): void;
  onUpdate(conversationId: string, title: string): void;
  onPressDelete(conversationId: string): void;
}

/** The learner's conversations, the latest first. */
export function ChatHistoryPanel({ historiesChat, onPress, onUpdate, onPressDelete }: Props) {
  const [editedId, setEditedId] = useState("");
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

const styles = StyleSheet.create({ list: { flexGrow: 1, paddingHorizontal: 8, paddingBottom: 16 } });
