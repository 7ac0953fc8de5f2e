import { observer } from "mobx-react-lite";
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextField } from "@/ui-framework/controls/TextField";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { FavoriteSiteItem } from "../../sites/FavoriteSiteItem";
import { webReaderStrings } from "../../webReaderStrings";
import { Header } from "./Header";
import type { MyBookmarkScreenDelegate } from "./MyBookmarkScreenDelegate";

interface Props {
  screenLayout: Layout;
  set: Pick<ObservableSetStore, "currentSet">;
  screenDelegate: MyBookmarkScreenDelegate;
}

/** On a lying phone: the header, the search box and two rows. */
const LEAST_HEIGHT = 270;

export const MyBookmarkScreen = observer(function MyBookmarkScreen(props: Props) {
  const { screenLayout, set, screenDelegate } = props;
  const { note } = usePalette();
  const [text, setText] = useState("");
  const bookmarks = screenDelegate.find(text);
  return (
    <View style={[styles.panel, { height: Math.max(screenLayout.height * 0.6, LEAST_HEIGHT) }]}>
      <Header set={set} selectLang={screenDelegate.selectLang} done={screenDelegate.done} />
      <TextField
        testID="BOOKMARK_SEARCH"
        label={webReaderStrings.searchBookmarks}
        hidesLabel
        placeholder={webReaderStrings.searchBookmarks}
        icon="search"
        value={text}
        autoCorrect={false}
        onChangeText={setText}
      />
      <FlatList
        data={bookmarks}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={bookmarks.length > 0 ? undefined : styles.empty}
        renderItem={({ item }) => (
          <FavoriteSiteItem
            text={item.title ?? ""}
            image={item.image}
            url={item.url}
            onPress={() => screenDelegate.open(item)}
            right={
              <IconButton
                icon="trash-2"
                label={webReaderStrings.removeBookmark}
                onPress={() => screenDelegate.remove(item)}
              />
            }
          />
        )}
        ListHeaderComponent={
          screenDelegate.staysOnDevice ? (
            <DefaultText testID="STAYS_ON_DEVICE" kind="note" style={{ color: note }}>
              {webReaderStrings.staysHere}
            </DefaultText>
          ) : undefined
        }
        ListEmptyComponent={<StateView kind="empty" text={text ? undefined : webReaderStrings.noBookmarks} />}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { gap: 12 },
  empty: { flexGrow: 1 },
});
