/*
 * Defines the bookmark light box and draws its content: the header, a search box and the list of
 * kept pages. The typed text is the only local state. Each render asks the screen delegate for the
 * matching records, and presses on a row go back to that delegate to open or remove its record.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextField } from "@/ui-framework/controls/TextField";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { FavoriteSiteItem } from "../../sites/FavoriteSiteItem";
import { webReaderStrings } from "../../webReaderStrings";
import { Header } from "./Header";
import { type MyBookmarkParams, MyBookmarkScreenDelegate } from "./MyBookmarkScreenDelegate";

/**
 * Ties the screen name to the parameters that the delegate declares, so openers and delegate share
 * one type.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MY_BOOK_MARK_SCREEN]: MyBookmarkParams;
  }
}

export const MyBookmarkContainer = defineLightBox({
  name: ScreenName.MY_BOOK_MARK_SCREEN,
  delegate: (screen) => new MyBookmarkScreenDelegate(screen),
  view: (screen) => (
    <SheetFrame {...screen} testID="MY_BOOK_MARK_SCREEN" label={strings.MyBookmarks}>
      <Bookmarks {...screen} />
    </SheetFrame>
  ),
});

/**
 * Only the parts of the open screen that the content uses. The container spreads the whole screen
 * into it, which fits because it has at least these.
 */
type Props = Pick<
  OpenScreen<MyBookmarkParams, ObservableScreen, MyBookmarkScreenDelegate>,
  "observableScreen" | "screenDelegate" | "rootStore"
>;

/** On a lying phone: the header, the search box and two rows. */
const LEAST_HEIGHT = 270;

/**
 * An observer, so it redraws when observable data read during its render changes, such as the
 * layout after the phone is turned.
 */
const Bookmarks = observer(function Bookmarks({ observableScreen, screenDelegate, rootStore }: Props) {
  const { note } = usePalette();
  const [text, setText] = useState("");
  // Asked anew on each render and not copied into state, so a removed record cannot linger in a
  // second list. Bookmarks and articles share the list, so their ids have to differ from each
  // other to serve as keys. The panel takes 60% of the screen height but at least 270: a height of
  // 800 gives 480, while 400 would give 240 and is raised to 270.
  const bookmarks = screenDelegate.find(text);
  return (
    <View
      style={[styles.panel, { height: Math.max(observableScreen.screenLayout.height * 0.6, LEAST_HEIGHT) }]}
    >
      <Header set={rootStore.setStore} selectLang={screenDelegate.selectLang} done={screenDelegate.done} />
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

/**
 * The empty style is used only when no row is shown. It lets the content grow to the height of the
 * list, so that the empty state has the whole area to itself. With rows present it is left off,
 * and the content is as tall as they are.
 */
const styles = StyleSheet.create({
  panel: { gap: 12 },
  empty: { flexGrow: 1 },
});
