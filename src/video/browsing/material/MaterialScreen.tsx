/*
 * Defines the tab that holds the video feed and the reading feed, one shown at a time. The model
 * keeps the chosen tab and both feeds, the delegate reacts to mounting, appearing and
 * disappearing, and the view redraws from the model. Choosing a tab in the header goes through the
 * delegate, which also loads the feed if it needs it.
 */
import { StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { elevation, getListMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ExploreScreen } from "../explore/ExploreScreen";
import { HomeFeed } from "../home/HomeFeed";
import { MaterialScreenDelegate, MaterialTab, ObservableMaterialScreen } from "./MaterialScreenDelegate";
import { MaterialTabHeader } from "./MaterialTabHeader";

interface MaterialParams {
  /** The feed with which the tab begins, by the name of its screen. */
  screenNameGo?: ScreenName;
}

/**
 * Merged into the shared map of screen parameters, so that passedProps is typed for this screen
 * name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MATERIAL_SCREEN]: MaterialParams;
  }
}

/** Videos to watch and articles to read. */
export const MaterialScreenContainer = defineScreen({
  name: ScreenName.MATERIAL_SCREEN,
  kind: "tab",
  // Only the name of the explore screen starts the tab on READ; any other name, or none, starts it
  // on WATCH.
  model: ({ passedProps }) =>
    new ObservableMaterialScreen(
      passedProps.screenNameGo === ScreenName.EXPLORE_SCREEN ? MaterialTab.READ : MaterialTab.WATCH,
    ),
  delegate: (screen) => new MaterialScreenDelegate(screen),
  // Subscribes to events before the tab is opened. Feeds do not load yet, since the delegate's
  // load returns until onAppear has marked the screen as appeared.
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
  view: (props) => {
    const { observableScreen, screenDelegate } = props;
    // Called before the early return below, because hooks must run in the same order on every
    // render.
    const { sheet } = usePalette();
    const { screenLayout, tabIndex, home, explore } = observableScreen;
    // The tab is there from the start, but draws nothing until it is opened.
    if (home.screenAppearedTimes + explore.screenAppearedTimes === 0) return null;
    // Decides which feed is hidden by style rather than unmounted, which is what keeps its scroll
    // position and state.
    const isLeft = tabIndex === MaterialTab.WATCH;
    return (
      <Screen testID="MATERIAL_SCREEN" observableScreen={observableScreen} style={{ backgroundColor: sheet }}>
        <MaterialTabHeader {...props} />
        {/* A feed that has been read stays where it is while the other one is shown. */}
        {home.screenAppearedTimes > 0 ? (
          <View style={isLeft ? styles.shown : styles.hidden}>
            <HomeFeed {...props} />
          </View>
        ) : null}
        {explore.screenAppearedTimes > 0 ? (
          <View style={isLeft ? styles.hidden : styles.shown}>
            <ExploreScreen {...props} />
          </View>
        ) : null}
        {get("showChatCareSoft") ? (
          <View style={[styles.chat, { right: getListMargin(screenLayout.width) }]}>
            <IconButton
              testID="SUPPORT_CHAT_BTN"
              kind="tinted"
              size={CHAT}
              icon="message-circle"
              label={strings.chatSupport}
              onPress={screenDelegate.chatWithUs}
            />
          </View>
        ) : null}
      </Screen>
    );
  },
});

/**
 * Diameter of the chat button, halved for its round corners. It has to stand above the styles,
 * which read it as soon as the module loads.
 */
const CHAT = 52;

const styles = StyleSheet.create({
  shown: { flex: 1 },
  hidden: { display: "none" },
  chat: { position: "absolute", bottom: 16, borderRadius: CHAT / 2, ...elevation.floating },
});
