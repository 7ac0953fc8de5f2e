/*
 * Draws the learner's playlists in one or two columns, below a row that makes a new one. Appearing
 * loads the videos of the playlists, from which each row gets its description. Tapping a row opens
 * it, and its icon opens the menu to rename or delete. The screen gives no model of its own: the
 * playlists come through the delegate, and the width from the screen's layout.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getListMargin, isWide } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { describePlayList, PlayListRow } from "../PlayListRow";
import { playListStrings } from "../playListStrings";
import { VideoPlayListScreenDelegate } from "./VideoPlayListScreenDelegate";

/** The learner's playlists. */
export const VideoPlayListScreenContainer = defineScreen({
  name: ScreenName.VIDEO_PLAY_LIST_SETTING_SCREEN,
  kind: "tab",
  topBarID: "THEME_TOP_BAR",
  title: () => strings.Playlist,
  // Named screen here, as the delegate takes the whole of it and picks out what it needs.
  delegate: (screen) => new VideoPlayListScreenDelegate(screen),
  // Videos come and go on the screens that this one opens.
  onAppear: ({ screenDelegate }) => screenDelegate.playListDelegate.loadVideosForPlayLists(),
  view: ({ observableScreen, screenDelegate }) => {
    const { page } = usePalette();
    const { playListDelegate } = screenDelegate;
    // Also part of the list's key below. React Native's FlatList does not let numColumns change
    // while it is mounted, so crossing the width must mount a new list, which starts at the top
    // again.
    const hasColumns = isWide(observableScreen.screenLayout.width);
    // Read here: the rows are drawn later, where nothing observes them.
    const rows = playListDelegate.playLists.map((playList) => ({
      playList,
      text: playList.setName,
      ...describePlayList(playListDelegate.getVideos(playList.setId)),
    }));
    // The row for a new playlist is the list's header, so it stays when there are no playlists,
    // with the empty text beneath it. Each row carries its text and description as plain values,
    // beside the playlist that the handlers need.
    return (
      <Screen
        testID="VIDEO_PLAY_LIST_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <PageFlatList
          key={hasColumns ? "wide" : "narrow"}
          testID="VIDEO_LIST"
          data={rows}
          numColumns={hasColumns ? 2 : 1}
          keyExtractor={({ playList }) => playList.setId}
          contentContainerStyle={[
            styles.content,
            { paddingHorizontal: getListMargin(observableScreen.screenLayout.width) },
          ]}
          ListHeaderComponent={
            <PlayListRow
              testID="NEW_PLAY_LIST_BTN"
              isCreate
              text={strings.New_playlist}
              onClick={screenDelegate.add}
            />
          }
          renderItem={({ item: { playList, ...description } }) => (
            <View style={hasColumns ? styles.half : undefined}>
              <PlayListRow
                testID={`PLAY_LIST_${playList.setId}`}
                {...description}
                onClick={() => screenDelegate.open(playList)}
                onClickIcon={() => screenDelegate.showOptions(playList)}
              />
            </View>
          )}
          ListEmptyComponent={<StateView testID="NO_RESULTS" kind="empty" text={playListStrings.makeFirst} />}
        />
      </Screen>
    );
  },
});

/**
 * The half is fixed, so a last row with one playlist does not stretch over both columns. At a
 * content width of 800, a cell takes 400 and leaves 384 for the row after its padding.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 8, paddingBottom: 32 },
  half: { width: "50%", paddingRight: 16 },
});
