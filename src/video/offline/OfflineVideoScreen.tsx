import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { sumDownloads } from "@/dictionary/offline/downloads/sumDownloads";
import { toMegabytes } from "@/dictionary/offline/downloads/toMegabytes";
import { offlineStrings } from "@/dictionary/offline/offlineStrings";
import type { ObservableOfflineVideoScreen } from "@/state/download/ObservableOfflineVideoScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { ItemDownload } from "./ItemDownload";
import type { OfflineVideoScreenDelegate } from "./OfflineVideoScreenDelegate";

type Props = OpenScreen<object, ScreenFactory, ObservableOfflineVideoScreen, OfflineVideoScreenDelegate>;

export const OfflineVideoScreen = observer(function OfflineVideoScreen(props: Props) {
  const { observableScreen, screenDelegate, themeStore } = props;
  const { theme } = themeStore;
  const { page, note } = getPalette(theme);
  const { width } = observableScreen.screenLayout;
  const videos = props.props.rootStore.downloadStore.getListVideo.filter(([, { videoInfo }]) => videoInfo);
  const size = sumDownloads(videos.map(([, entry]) => entry));
  const columns = width >= 768 ? 2 : 1;
  return (
    <Screen
      testID="OFFLINE_VIDEO_SCREEN"
      observableScreen={observableScreen}
      style={{ backgroundColor: page }}
    >
      <FlatList
        // The list cannot change its columns.
        key={columns}
        testID="VIDEO_LIST"
        data={videos}
        numColumns={columns}
        columnWrapperStyle={columns > 1 ? styles.gap : undefined}
        keyExtractor={([id]) => id}
        contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(width) }]}
        ListHeaderComponent={
          size > 0 ? (
            <DefaultText kind="note" style={{ color: note }}>
              {formatString(offlineStrings.used, toMegabytes(size))}
            </DefaultText>
          ) : undefined
        }
        renderItem={({ item: [, entry] }) => (
          <ItemDownload theme={theme} entry={entry} screenDelegate={screenDelegate} />
        )}
        ListEmptyComponent={
          <StateView
            theme={theme}
            kind="empty"
            text={offlineStrings.noVideos}
            actionText={strings.FindMoreToWatch}
            onAction={screenDelegate.navigateToHomeScreen}
          />
        }
      />
    </Screen>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 12, paddingVertical: 16 },
  gap: { gap: 12 },
});
