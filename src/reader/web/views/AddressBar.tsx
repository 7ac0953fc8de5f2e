/*
 * Draws the row above the page: the close button, the address field, and the buttons for
 * reloading, the article view and the bookmark. What it offers follows from the screen model,
 * chiefly from state and isTyping, and as an observer it redraws when the values it reads change.
 * It keeps no text of its own: each change goes to the delegate and the field shows what the model
 * holds.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { shortenAddress } from "@/core/text/shortenAddress";
import { showsForeignPages } from "@/platform/web-view";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { TextField } from "@/ui-framework/controls/TextField";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { webReaderStrings } from "../webReaderStrings";
import type { WebReaderProps } from "./WebReaderProps";

export const AddressBar = observer(function AddressBar(props: WebReaderProps) {
  const { observableScreen, screenDelegate } = props;
  const { searchInput, isTyping, state, isShowArticle, isBuildingArticle } = observableScreen;
  const { articleDelegate, bookmarkDelegate } = screenDelegate.parts;
  const { hairline } = usePalette();
  // A page that is still there behind the typing does not count: with state "shown" and isTyping
  // true this is false, and the reload, article and bookmark buttons disappear.
  const hasPage = state === "shown" && !isTyping;
  // While typing, the field holds the full text; the shortened address is for display only, so it
  // is not what gets edited. Typing in an empty field shows no button inside it, because there is
  // nothing to clear and hasPage is false as well. The article button's icon and label name the
  // view that a press leads to, not the present one, and it is disabled while an article is being
  // built.
  return (
    <View style={[styles.bar, { borderBottomColor: hairline }]}>
      <IconButton testID="BACK_BTN" icon="x" label={webReaderStrings.close} onPress={screenDelegate.back} />
      <TextField
        testID="FILTER_SEARCH"
        label={webReaderStrings.address}
        hidesLabel
        placeholder={webReaderStrings.address}
        icon="search"
        value={isTyping ? searchInput : shortenAddress(searchInput)}
        autoFocus={state === "start"}
        selectTextOnFocus
        inputMode="url"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="go"
        onFocus={() => screenDelegate.onFocusInput()}
        onChangeText={screenDelegate.onChangeInput}
        onSubmitEditing={screenDelegate.searchYtAction}
        right={
          isTyping && searchInput ? (
            <IconButton
              testID="CLEAR_BTN"
              icon="x"
              label={webReaderStrings.clear}
              onPress={() => screenDelegate.onChangeInput("")}
            />
          ) : hasPage ? (
            <IconButton
              testID="RELOAD_BTN"
              icon="rotate-cw"
              label={webReaderStrings.reload}
              onPress={screenDelegate.refresh}
            />
          ) : null
        }
        style={styles.field}
      />
      {hasPage && showsForeignPages ? (
        <IconButton
          testID="ARTICLE_BTN"
          icon={isShowArticle ? "globe" : "file-text"}
          label={isShowArticle ? webReaderStrings.pageView : webReaderStrings.articleView}
          disabled={isBuildingArticle}
          onPress={() => void articleDelegate.showArticleView()}
        />
      ) : null}
      {hasPage ? (
        <IconButton
          testID="BOOKMARK_BTN"
          icon="bookmark"
          kind={bookmarkDelegate.getCurrentBM() ? "tinted" : "plain"}
          label={webReaderStrings.bookmark}
          onPress={bookmarkDelegate.openBookmarkShortCut}
        />
      ) : null}
    </View>
  );
});

/**
 * The field takes the width that the buttons leave, so it grows when some of them are hidden.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 8,
  },
  field: { flex: 1 },
});
