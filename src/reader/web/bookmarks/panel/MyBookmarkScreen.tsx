import { observer } from "mobx-react-lite";
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextField } from "@/ui-framework/controls/TextField";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import type { Layout } from "@/ui-framework/styles/Layout";
import { ThemeProvider, usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";
import { WebArticleDelegate } from "../../../library/WebArticleDelegate";
import { WebBookmarkDelegate } from "../../../library/WebBookmarkDelegate";
import { FavoriteSiteItem } from "../../sites/FavoriteSiteItem";
import type { WebReaderParams } from "../../WebReaderParams";
import { webReaderStrings } from "../../webReaderStrings";
import { Header } from "./Header";
import { MyBookmarkScreenDelegate } from "./MyBookmarkScreenDelegate";

interface Props {
  screenLayout: Layout;
  set: Pick<ObservableSetStore, "currentSet">;
  screenDelegate: MyBookmarkScreenDelegate;
}

/** On a lying phone: the header, the search box and two rows. */
const LEAST_HEIGHT = 270;

const MyBookmarkScreen = observer(function MyBookmarkScreen(props: Props) {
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

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MY_BOOK_MARK_SCREEN]: {
      /** Goes to a page in the reader that is open; without it a reader opens. */
      open?(page: WebReaderParams): void;
      /** That of the reader below, where it has its own. */
      theme?: Theme;
    };
  }
}

export const MyBookmarkContainer = defineLightBox({
  name: ScreenName.MY_BOOK_MARK_SCREEN,
  delegate: ({ eventBus, passedProps, navigatorDelegate, dialogDelegate, rootStore }) => {
    return new MyBookmarkScreenDelegate({
      navigatorDelegate,
      dialogDelegate: dialogDelegate,
      setSelectionMenuDelegate: new SetSelectionMenuDelegate({ eventBus, rootStore, navigatorDelegate }),
      webBookmarkDelegate: new WebBookmarkDelegate(eventBus, rootStore.setStore),
      webArticleDelegate: new WebArticleDelegate(eventBus, rootStore.setStore),
      theme: passedProps.theme,
      openPage: passedProps.open,
    });
  },
  view: (screen) => {
    const theme = useTheme();
    const { screenLayout } = screen.observableScreen;
    return (
      <ThemeProvider theme={screen.passedProps.theme ?? theme}>
        <SheetFrame {...toLightBoxViewProps(screen)} testID="MY_BOOK_MARK_SCREEN" label={strings.MyBookmarks}>
          <MyBookmarkScreen
            screenLayout={screenLayout}
            set={screen.props.rootStore.setStore}
            screenDelegate={screen.screenDelegate}
          />
        </SheetFrame>
      </ThemeProvider>
    );
  },
});
