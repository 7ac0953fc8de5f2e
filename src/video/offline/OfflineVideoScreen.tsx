/*
 * Shows the videos of the download store as rows of ItemDownload, in one column or, on a wide
 * screen, in two. The model supplies the layout, the store the entries, and the delegate takes the
 * presses of the rows. When there is nothing to list, a button leads on to more videos.
 */
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin, isWide } from "@/core/theme/measures";
import { offlineStrings } from "@/dictionary/offline/offlineStrings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ItemDownload } from "./ItemDownload";
import { ObservableOfflineVideoScreen, OfflineVideoScreenDelegate } from "./OfflineVideoScreenDelegate";

export const OfflineVideoScreenContainer = defineScreen({
  name: ScreenName.OFFLINE_VIDEO_SCREEN,
  topBarID: "THEME_TOP_BAR",
  // A function, so the text is read when the title is asked for and not when the module loads.
  title: () => strings.Offline_video,
  model: () => new ObservableOfflineVideoScreen(),
  delegate: (screen) => new OfflineVideoScreenDelegate(screen),
  view: ({ rootStore, observableScreen, screenDelegate }) => {
    const { page } = usePalette();
    const { width } = observableScreen.screenLayout;
    // Each item is a pair of id and entry. An entry without videoInfo would draw an empty row and
    // keep the empty state from showing.
    const videos = rootStore.downloadStore.getListVideo.filter(([, { videoInfo }]) => videoInfo);
    // Also the key of the list, so a change from 1 to 2 mounts all rows anew and closes their open
    // descriptions.
    const columns = isWide(width) ? 2 : 1;
    return (
      <Screen
        testID="OFFLINE_VIDEO_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <PageFlatList
          // The list cannot change its columns.
          key={columns}
          testID="VIDEO_LIST"
          data={videos}
          numColumns={columns}
          columnWrapperStyle={columns > 1 ? styles.gap : undefined}
          keyExtractor={([id]) => id}
          contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(width) }]}
          renderItem={({ item: [, entry] }) => <ItemDownload entry={entry} screenDelegate={screenDelegate} />}
          ListEmptyComponent={
            <StateView
              kind="empty"
              text={offlineStrings.noVideos}
              actionText={strings.FindMoreToWatch}
              onAction={screenDelegate.navigateToHomeScreen}
            />
          }
        />
      </Screen>
    );
  },
});

/**
 * flexGrow lets a short or empty list fill the height of the screen.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 12, paddingVertical: 16 },
  gap: { gap: 12 },
});
