import { StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { elevation, getListMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";
import { ExploreScreen } from "../explore/ExploreScreen";
import { HomeFeed } from "../home/HomeFeed";
import { MaterialScreenDelegate, MaterialTab, ObservableMaterialScreen } from "./MaterialScreenDelegate";
import { MaterialTabHeader } from "./MaterialTabHeader";

interface MaterialParams {
  /** The feed with which the tab begins, by the name of its screen. */
  screenNameGo?: ScreenName;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MATERIAL_SCREEN]: MaterialParams;
  }
}

type Props = OpenScreen<MaterialParams, ObservableMaterialScreen, MaterialScreenDelegate>;

/** Videos to watch and articles to read. */
function MaterialScreen(screen: Props) {
  const { props, observableScreen, screenDelegate } = screen;
  const theme = useTheme();
  const { page, surface } = usePalette();
  const { rootStore } = props;
  const { screenLayout, tabIndex, isAppeared, home, explore } = observableScreen;
  // The tab is there from the start, but draws nothing until it is opened.
  if (home.screenAppearedTimes + explore.screenAppearedTimes === 0) return null;
  const margin = getListMargin(screenLayout.width);
  const isLeft = tabIndex === MaterialTab.WATCH;
  const shown = isLeft ? screenDelegate.home : screenDelegate.explore;
  const shared = { screenLayout, margin, rootStore };
  const background = theme === Theme.LIGHT ? surface : page;
  return (
    <Screen
      testID="MATERIAL_SCREEN"
      observableScreen={observableScreen}
      style={{ backgroundColor: background }}
    >
      <MaterialTabHeader
        width={screenLayout.width}
        margin={margin}
        isLeft={isLeft}
        onLeftClick={() => screenDelegate.select(MaterialTab.WATCH)}
        onRightClick={() => screenDelegate.select(MaterialTab.READ)}
        onClickDictionary={get("showDic") ? screenDelegate.navigateToTranslateScreen : undefined}
        onClickMyList={screenDelegate.navigateToMyList}
        onClickFilter={shown.navigateToFilterScreen}
        onClickSearch={
          isLeft
            ? screenDelegate.home.navigateToVideoSearchScreen
            : () => screenDelegate.explore.goToSearchFavoriteSite()
        }
      />
      {/* A feed that has been read stays where it is while the other one is shown. */}
      {home.screenAppearedTimes > 0 ? (
        <View style={isLeft ? styles.shown : styles.hidden}>
          <HomeFeed
            {...shared}
            isAppeared={isAppeared && isLeft}
            feed={home}
            screenDelegate={screenDelegate.home}
          />
        </View>
      ) : null}
      {explore.screenAppearedTimes > 0 ? (
        <View style={isLeft ? styles.hidden : styles.shown}>
          <ExploreScreen
            {...shared}
            feed={explore}
            screenDelegate={screenDelegate.explore}
            onClickScan={screenDelegate.onClickScan}
            onClickPDF={screenDelegate.showUploadPDF}
            showChat={screenDelegate.showChat}
          />
        </View>
      ) : null}
      {get("showChatCareSoft") ? (
        <View style={[styles.chat, { right: margin }]}>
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
}

const CHAT = 52;

const styles = StyleSheet.create({
  shown: { flex: 1 },
  hidden: { display: "none" },
  chat: { position: "absolute", bottom: 16, borderRadius: CHAT / 2, ...elevation.floating },
});

export const MaterialScreenContainer = defineScreen({
  name: ScreenName.MATERIAL_SCREEN,
  kind: "tab",
  model: ({ passedProps }) =>
    new ObservableMaterialScreen(
      passedProps.screenNameGo === ScreenName.EXPLORE_SCREEN ? MaterialTab.READ : MaterialTab.WATCH,
    ),
  delegate: ({ eventBus, observer, navigatorDelegate, observableScreen, rootStore }) =>
    new MaterialScreenDelegate(eventBus, observer, observableScreen, rootStore, navigatorDelegate, () =>
      new RootScreenDelegate(rootStore.themeStore).mergeBottomTabsOptions({ currentTabIndex: 1 }),
    ),
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
  view: MaterialScreen,
});
