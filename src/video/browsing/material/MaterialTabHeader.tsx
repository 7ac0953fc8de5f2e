/*
 * Draws the row above the feeds: two text tabs on the left and icon buttons on the right. The
 * selected tab comes from the screen model, and a press goes back through the screen delegate,
 * whose change of tabIndex redraws the row. Which tools appear, and which feed they act on,
 * follows from that same tab.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { strings } from "@/core/strings/strings";
import { getListMargin } from "@/core/theme/measures";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import { browsingStrings } from "../browsingStrings";
import { type MaterialProps, MaterialTab } from "./MaterialScreenDelegate";

/** The feeds by name, and the tools of the one that is shown. */
export const MaterialTabHeader = observer(function MaterialTabHeader(props: MaterialProps) {
  const { observableScreen, screenDelegate } = props;
  // The dictionary button needs the video tab, the showDic setting and this width: 359 leaves it
  // out, 360 lets it in.
  const { width } = observableScreen.screenLayout;
  const isLeft = observableScreen.tabIndex === MaterialTab.WATCH;
  // The filter button reads its state and its action from this one delegate, so both feed
  // delegates must offer isFiltered and navigateToFilterScreen.
  const shown = isLeft ? screenDelegate.home : screenDelegate.explore;
  // The right padding is smaller by ICON_SPACE: with a margin of 16 it is 4, and the 12 around the
  // last icon make up the rest.
  const margin = getListMargin(width);
  // On the reading tab the search press is wrapped in a function, so goToSearchFavoriteSite gets
  // no argument and nothing from the press is taken for a site.
  return (
    <View style={[styles.header, { paddingLeft: margin, paddingRight: margin - ICON_SPACE }]}>
      <TextTabs
        tabs={[
          { key: "watch", text: browsingStrings.watch, testID: "WATCH_TAB" },
          { key: "read", text: browsingStrings.read, testID: "READ_TAB" },
        ]}
        selected={isLeft ? "watch" : "read"}
        onSelect={(key) => screenDelegate.select(key === "watch" ? MaterialTab.WATCH : MaterialTab.READ)}
      />
      <View style={styles.tools}>
        {isLeft && width >= ALL_TOOLS_WIDTH && get("showDic") ? (
          <IconButton
            testID="TRANSLATE_BTN"
            icon="book-open"
            label={strings.Dictionary}
            onPress={screenDelegate.navigateToTranslateScreen}
          />
        ) : null}
        {isLeft ? (
          <IconButton
            testID="MY_LIST_BTN"
            icon="bookmark"
            label={strings.VideoMyList}
            onPress={screenDelegate.navigateToMyList}
          />
        ) : null}
        <IconButton
          testID="FILTER_BTN"
          icon="filter"
          kind={shown.isFiltered ? "tinted" : "plain"}
          label={shown.isFiltered ? browsingStrings.filterIsOn : browsingStrings.filter}
          onPress={shown.navigateToFilterScreen}
        />
        <IconButton
          testID="SEARCH_BTN"
          icon="search"
          label={isLeft ? browsingStrings.searchVideos : browsingStrings.openAddress}
          onPress={
            isLeft
              ? screenDelegate.home.navigateToVideoSearchScreen
              : () => screenDelegate.explore.goToSearchFavoriteSite()
          }
        />
      </View>
    </View>
  );
});

/** What an icon button has around its icon: the icon itself stands at the margin. */
const ICON_SPACE = 12;
/** A narrower phone has room for three tools; the dictionary is on the reading feed too. */
const ALL_TOOLS_WIDTH = 360;

/**
 * A minimum height, not a fixed one, lets the row grow with larger text.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 52 },
  tools: { flexDirection: "row" },
});
