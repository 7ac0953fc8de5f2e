import { observer } from "mobx-react-lite";
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextField } from "@/ui-framework/controls/TextField";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { FavoriteSiteItem } from "../../sites/FavoriteSiteItem";
import { webReaderStrings } from "../../webReaderStrings";
import type { MyBookmarkDelegate } from "./MyBookmarkDelegate";

interface Props {
  theme: Theme;
  screenLayout: Layout;
  screenDelegate: MyBookmarkDelegate;
}

export const MyBookmarkScreen = observer(function MyBookmarkScreen(props: Props) {
  const { theme, screenLayout, screenDelegate } = props;
  const [text, setText] = useState("");
  const bookmarks = screenDelegate.find(text);
  return (
    <View style={[styles.panel, { height: screenLayout.height * 0.6 }]}>
      <DefaultText role="heading" kind="heading" style={{ color: getPalette(theme).text }}>
        {strings.MyBookmarks}
      </DefaultText>
      <TextField
        testID="BOOKMARK_SEARCH"
        theme={theme}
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
            theme={theme}
            text={item.title ?? ""}
            image={item.image}
            url={item.url}
            onPress={() => screenDelegate.open(item)}
            right={
              <IconButton
                theme={theme}
                icon="trash-2"
                label={webReaderStrings.removeBookmark}
                onPress={() => screenDelegate.remove(item)}
              />
            }
          />
        )}
        ListEmptyComponent={
          <StateView theme={theme} kind="empty" text={text ? undefined : webReaderStrings.noBookmarks} />
        }
      />
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { gap: 12 },
  empty: { flexGrow: 1 },
});
