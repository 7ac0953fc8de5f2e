import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { browsingStrings } from "../browsingStrings";
import { CoverCard } from "../items/CoverCard";
import { countVideos } from "../items/countVideos";
import { WatchableRow } from "../items/WatchableRow";
import type { CourseDetailParams } from "./CourseDetailParams";
import type { CourseDetailScreenDelegate } from "./CourseDetailScreenDelegate";
import type { ObservableCourseDetailScreen } from "./ObservableCourseDetailScreen";

type Props = OpenScreen<
  CourseDetailParams,
  ScreenFactory<CourseDetailParams>,
  ObservableCourseDetailScreen,
  CourseDetailScreenDelegate
>;

/** A collection: what it is about, and its videos in order. */
export function CourseDetailScreen({
  themeStore,
  observableScreen,
  screenDelegate,
  navigatorDelegate,
}: Props) {
  const { theme } = themeStore;
  const { clips, fetchState, screenLayout, isFavorited, watchedVideos } = observableScreen;
  const { page } = getPalette(theme);
  const isWide = screenLayout.width >= 768;
  const about = <About theme={theme} model={observableScreen} onPlay={screenDelegate.gotoPlay} />;
  return (
    <Screen
      testID="COURSE_DETAIL_SCREEN"
      observableScreen={observableScreen}
      style={{ backgroundColor: page }}
    >
      <View style={styles.bar}>
        <IconButton
          testID="BACK_BTN"
          theme={theme}
          icon="chevron-left"
          label={strings.Back}
          onPress={() => navigatorDelegate.dismissScreen()}
        />
        <View style={styles.tools}>
          <IconButton
            testID="FAVORITE_BTN"
            theme={theme}
            icon="heart"
            kind={isFavorited ? "tinted" : "plain"}
            label={isFavorited ? browsingStrings.notFavorite : browsingStrings.favorite}
            onPress={screenDelegate.favoriteDelegate.toggleAddFavourite}
          />
          <IconButton
            testID="SHARE_BTN"
            theme={theme}
            icon="share-2"
            label={browsingStrings.share}
            onPress={screenDelegate.share}
          />
        </View>
      </View>
      <View style={isWide ? styles.columns : styles.column}>
        {isWide ? <View style={styles.about}>{about}</View> : null}
        <FlatList
          testID="VIDEO_LIST"
          data={clips}
          keyExtractor={({ _id }) => _id}
          style={styles.column}
          contentContainerStyle={styles.content}
          ListHeaderComponent={isWide ? undefined : about}
          renderItem={({ item }) => (
            <WatchableRow
              theme={theme}
              video={item}
              viewing={watchedVideos.videoInfoList}
              onPress={screenDelegate.gotoPlay}
            />
          )}
          ListEmptyComponent={
            <StateView
              theme={theme}
              state={fetchState}
              emptyText={browsingStrings.noVideosHere}
              onAction={screenDelegate.initData}
            />
          }
        />
      </View>
    </Screen>
  );
}

interface AboutProps {
  theme: Theme;
  model: ObservableCourseDetailScreen;
  onPlay(clip: VideoRecord): void;
}

const About = observer(function About({ theme, model, onPlay }: AboutProps) {
  const { course, clips, nextClip, watchedCount } = model;
  const { secondaryText } = getPalette(theme);
  return (
    <View style={styles.facts}>
      <CoverCard
        image={course.backdrop}
        title={course.title}
        difficulty={course.difficulty}
        note={
          watchedCount > 0
            ? `${watchedCount} / ${clips.length} ${strings.chaptersWatched}`
            : countVideos(clips.length || (course.dialogCount ?? 0))
        }
        percent={clips.length > 0 ? (watchedCount / clips.length) * 100 : 0}
        style={styles.cover}
        onPress={() => nextClip && onPlay(nextClip)}
      />
      {course.description ? (
        <DefaultText style={{ color: secondaryText }}>{course.description}</DefaultText>
      ) : null}
      <Button
        testID="ACTION_BTN"
        theme={theme}
        size={ButtonSize.LARGE}
        icon="play"
        text={watchedCount > 0 ? browsingStrings.goOnWatching : browsingStrings.startCollection}
        disabled={!nextClip}
        onPress={() => nextClip && onPlay(nextClip)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: "row", justifyContent: "space-between", padding: 4 },
  tools: { flexDirection: "row" },
  columns: { flex: 1, flexDirection: "row", paddingHorizontal: 16 },
  column: { flex: 1 },
  about: { width: "40%", paddingHorizontal: 16 },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 32 },
  facts: { gap: 16, paddingBottom: 16 },
  cover: { width: "100%", aspectRatio: 16 / 9 },
});
