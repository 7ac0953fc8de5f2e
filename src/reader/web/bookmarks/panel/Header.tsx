/*
 * Draws the top row of the bookmark list: a language button, the heading and a button to finish.
 * It holds no state, and presses go straight to the callbacks that it is given.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { nameSetWithin } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import { Picture } from "@/core/theme/Picture";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getFlag } from "@/ui-framework/controls/getFlag";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { webReaderStrings } from "../../webReaderStrings";

interface Props {
  /**
   * The store is passed and not the set itself, because currentSet is then read while this
   * observer renders. A change of set redraws the row without the parent taking part.
   */
  set: Pick<ObservableSetStore, "currentSet">;
  /**
   * Reachable only while there is a current set, as the button is left out without one.
   */
  selectLang(): void;
  done(): void;
}

/** Whose bookmarks these are, and the way out. */
export const Header = observer(function Header({ set: { currentSet }, selectLang, done }: Props) {
  const { text, note, accentText } = usePalette();
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        {currentSet ? (
          <Touchable
            testID="BOOKMARK_LANGUAGE_BTN"
            aria-label={formatString(webReaderStrings.bookmarksOf, nameSetWithin(currentSet))}
            style={styles.button}
            onPress={selectLang}
          >
            <Picture source={getFlag(currentSet.learningCountryCode)} width={20} />
            <DefaultText kind="label" style={{ color: text }}>
              {currentSet.learningLanguageCode.toUpperCase()}
            </DefaultText>
            <Feather name="chevron-down" size={16} color={note} />
          </Touchable>
        ) : null}
      </View>
      <DefaultText role="heading" kind="listTitle" style={[styles.title, { color: text }]}>
        {strings.MyBookmarks}
      </DefaultText>
      <View style={[styles.side, styles.end]}>
        <Touchable testID="DONE_BTN" style={styles.button} onPress={done}>
          <DefaultText kind="label" style={{ color: accentText }}>
            {strings.Done}
          </DefaultText>
        </Touchable>
      </View>
    </View>
  );
});

/**
 * Both sides have the same minimum width, and the left one is drawn even without a button, so the
 * title stays centred. Content wider than 68 on one side would push it off the middle. Buttons are
 * at least 44 by 44 to stay easy to hit, even around a short language code.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 4 },
  side: { minWidth: 68, alignItems: "flex-start" },
  end: { alignItems: "flex-end" },
  title: { flex: 1, textAlign: "center" },
  button: {
    minWidth: 44,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    borderRadius: 8,
  },
});
