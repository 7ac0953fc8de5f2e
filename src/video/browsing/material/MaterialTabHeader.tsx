import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import { browsingStrings } from "../browsingStrings";

interface Props {
  margin: number;
  width: number;
  isLeft: boolean;
  onLeftClick(): void;
  onRightClick(): void;
  /** Left out where the dictionary is not offered. */
  onClickDictionary?(): void;
  onClickMyList(): void;
  onClickFilter(): void;
  onClickSearch(): void;
}

/** The feeds by name, and the tools of the one that is shown. */
export function MaterialTabHeader({ margin, width, isLeft, ...actions }: Props) {
  return (
    <View style={[styles.header, { paddingLeft: margin, paddingRight: margin - ICON_SPACE }]}>
      <TextTabs
        tabs={[
          { key: "watch", text: browsingStrings.watch, testID: "WATCH_TAB" },
          { key: "read", text: browsingStrings.read, testID: "READ_TAB" },
        ]}
        selected={isLeft ? "watch" : "read"}
        onSelect={(key) => (key === "watch" ? actions.onLeftClick() : actions.onRightClick())}
      />
      <View style={styles.tools}>
        {isLeft && width >= ALL_TOOLS_WIDTH && actions.onClickDictionary ? (
          <IconButton
            testID="TRANSLATE_BTN"
            icon="book-open"
            label={strings.Dictionary}
            onPress={actions.onClickDictionary}
          />
        ) : null}
        {isLeft ? (
          <IconButton
            testID="MY_LIST_BTN"
            icon="bookmark"
            label={strings.VideoMyList}
            onPress={actions.onClickMyList}
          />
        ) : null}
        <IconButton
          testID="FILTER_BTN"
          icon="sliders"
          label={browsingStrings.filter}
          onPress={actions.onClickFilter}
        />
        <IconButton
          testID="SEARCH_BTN"
          icon="search"
          label={isLeft ? browsingStrings.searchVideos : browsingStrings.openAddress}
          onPress={actions.onClickSearch}
        />
      </View>
    </View>
  );
}

/** What an icon button has around its icon: the icon itself stands at the margin. */
const ICON_SPACE = 12;
/** A narrower phone has room for three tools; the dictionary is on the reading feed too. */
const ALL_TOOLS_WIDTH = 360;

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 52 },
  tools: { flexDirection: "row" },
});
