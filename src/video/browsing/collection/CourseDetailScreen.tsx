/*
 * Shows one collection as a list of videos scrolling over a picture, and registers that view with
 * its model and delegate. The model starts from what the opener passed, initData fills in what is
 * missing, and the view reads course, unit, clips and progress from it. Until a title is known, a
 * back button and the loading state stand alone. After that one animated offset, written by the
 * list, moves the picture and feeds the styles handed to the bar. Presses go to the delegate,
 * which changes the model or pushes another screen.
 */
import { useMemo, useState } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from "react-native";
import { Platform } from "@/core/config/Platform";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { link } from "@/core/media/link";
import { formatString } from "@/core/strings/formatString";
import { getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { Chip } from "@/ui-framework/controls/Chip";
import { ChipRow } from "@/ui-framework/controls/ChipRow";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { reducesMotion } from "@/ui-framework/styles/animate";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { browsingStrings } from "../browsingStrings";
import { CoverText } from "../items/CoverText";
import { FilmFullWidth } from "../items/FilmFullWidth";
import { type CourseMiniDetail, toCollection } from "./CourseDelegate";
import { CourseDetailBar, followScroll } from "./CourseDetailBar";
import { CourseDetailScreenDelegate } from "./CourseDetailScreenDelegate";
import { describeCollection } from "./describeCollection";
import { ObservableCourseDetailScreen } from "./ObservableCourseDetailScreen";

/**
 * Either form will do, because toCollection turns both into a full record before the model sees
 * them. An opener that passes the units along spares the request for them.
 */
interface CourseDetailParams {
  /** What is known of the collection; its id at least. */
  courseMiniDetail: ObservableGoCourse | CourseMiniDetail;
  /** Where the way back leads. */
  nameBack?: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /**
     * Declaration merging ties this screen name to its parameters, so the key must stay the same
     * name that defineScreen is given.
     */
    [ScreenName.COURSE_DETAIL_SCREEN]: CourseDetailParams;
  }
}

/**
 * The view can be named here, above its definition, because function declarations are hoisted.
 * HEADER and styles are constants further down, which works only because they are first read while
 * rendering, after the module has been evaluated.
 */
export const CourseDetailScreenContainer = defineScreen({
  name: ScreenName.COURSE_DETAIL_SCREEN,
  // Missing fields come out as blanks, so a course known by id alone has the title "", which is
  // what the view tests before it draws the header.
  model: ({ passedProps }) => new ObservableCourseDetailScreen(toCollection(passedProps.courseMiniDetail)),
  delegate: (screen) => new CourseDetailScreenDelegate(screen),
  onMount: ({ screenDelegate }) => screenDelegate.initData(),
  // Reads the watched marks again whenever the hook fires, since playing a video elsewhere can
  // change them without this model being told.
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  view: CourseDetailScreen,
});

type Props = OpenScreen<CourseDetailParams, ObservableCourseDetailScreen, CourseDetailScreenDelegate>;

/** A collection: what it is about, and its videos unit by unit. */
function CourseDetailScreen(screen: Props) {
  const { observableScreen, screenDelegate, navigatorDelegate } = screen;
  // The clips run over all units and decide whether the start button is enabled, while the list
  // shows the dialogs of the chosen unit only.
  const { course, unit, clips, viewing, fetchState, screenLayout } = observableScreen;
  const { page, secondaryText } = usePalette();
  const margin = getPageMargin(screenLayout.width);
  // The smaller of the two wins: a window 800 high gives 384 and so keeps 302, while one 390 high
  // gives 187. The picture, the cover and the scroll thresholds must all use this one value, or
  // they drift apart.
  const height = Math.min(HEADER, Math.round(screenLayout.height * HEADER_SHARE));
  // The initializer form creates the value once. A new one on a later render would cut the running
  // scroll off from the styles derived from it.
  const [offset] = useState(() => new Animated.Value(0));
  const [isPastHeader, setPastHeader] = useState(false);
  // Undefined when motion is to be reduced, so whoever uses it must allow for that. The picture
  // then stays where it is, and isPastHeader is left as the only sign of scrolling.
  const motion = useMemo(
    () => (reducesMotion() ? undefined : followScroll(offset, height)),
    [offset, height],
  );
  // Memoized so that a render does not attach a new event mapping to the list. The native driver
  // is left out on the web, which has none; elsewhere it restricts the offset to properties such
  // as opacity and transform.
  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        useNativeDriver: Platform.OS !== "web",
        // Runs in JavaScript beside the animation. Most events set the same boolean again, which
        // React drops, so the screen renders anew when the header's edge is crossed and not at
        // each step. With a height of 302, an offset of 302 is still false and 303 is true.
        listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
          setPastHeader(nativeEvent.contentOffset.y > height),
      }),
    [offset, height],
  );
  // A link gives no more than the id.
  if (!course.title)
    return (
      <Screen
        testID="COURSE_DETAIL_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <ScreenBar left={<BackButton onPress={() => navigatorDelegate.dismissScreen()} />} />
        <StateView
          state={fetchState}
          emptyText={browsingStrings.collectionGone}
          onAction={screenDelegate.initData}
        />
      </Screen>
    );
  // The hooks stand above the early return, so their order is the same with and without a title.
  // Units may still be missing here when the opener knew the title but not the contents; the list
  // then shows the loading state under the header.
  const units = course.units ?? [];
  // The page colour is needed on each part below the cover: the list itself is transparent, and
  // the picture behind it would show through. The chip row cancels this padding with a negative
  // margin, so that it can scroll from edge to edge.
  const body = { backgroundColor: page, paddingHorizontal: margin };
  const header = (
    <View>
      <View style={[styles.cover, { height }]}>
        <CoverText {...describeCollection(course, viewing)} margin={margin} />
      </View>
      <View style={[styles.about, body]}>
        {course.description ? (
          <DefaultText style={{ color: secondaryText }}>{course.description}</DefaultText>
        ) : null}
        <Button
          testID="ACTION_BTN"
          size={ButtonSize.LARGE}
          icon="play"
          text={browsingStrings.startCollection}
          disabled={clips.length === 0}
          onPress={screenDelegate.gotoDetailByStatus}
        />
        {units.length > 1 ? (
          <ChipRow testID="UNIT_LIST" margin={margin} style={{ marginHorizontal: -margin }}>
            {units.map((each, index) => (
              <Chip
                key={each.unitID}
                testID={`UNIT_${index + 1}`}
                text={formatString(browsingStrings.unitNumber, index + 1)}
                isSelected={each === unit}
                onPress={() => screenDelegate.onSetUnit(each)}
              />
            ))}
          </ChipRow>
        ) : null}
      </View>
    </View>
  );
  // The order makes the layers: the picture lies at the back, the list scrolls over it, and the
  // bar comes last, on top. The cover in the list header has no background and the same height as
  // the picture, so it works as a window onto it.
  return (
    <Screen
      testID="COURSE_DETAIL_SCREEN"
      observableScreen={observableScreen}
      style={{ backgroundColor: page }}
    >
      <View style={styles.stage}>
        <Animated.View testID="COURSE_PICTURE" style={[styles.picture, { height }, motion?.transformBg]}>
          <Picture source={{ uri: link(course.backdrop) }} fit="cover" style={StyleSheet.absoluteFill} />
        </Animated.View>
        <Animated.FlatList
          testID="VIDEO_LIST"
          data={unit?.dialogs ?? []}
          keyExtractor={({ _id }) => _id}
          contentContainerStyle={styles.grow}
          scrollEventThrottle={16}
          onScroll={onScroll}
          ListHeaderComponent={header}
          renderItem={({ item }) => (
            <View style={body}>
              <FilmFullWidth video={item} viewing={viewing} onPress={screenDelegate.gotoPlay} />
            </View>
          )}
          ListEmptyComponent={
            <View style={[styles.grow, body]}>
              <StateView
                state={fetchState}
                emptyText={browsingStrings.noVideosHere}
                onAction={screenDelegate.initData}
              />
            </View>
          }
          ListFooterComponent={<View style={[styles.end, body]} />}
        />
        <CourseDetailBar screen={screen} motion={motion} isPastHeader={isPastHeader} />
      </View>
    </Screen>
  );
}

/**
 * Upper limit for the height of the cover. It takes over once the window is about 630 high, where
 * the share below reaches the same value.
 */
const HEADER = 302;
/** A lying phone keeps room for what follows. */
const HEADER_SHARE = 0.48;

/**
 * The stage clips the picture, which grows to twice its size when the list is pulled down by a
 * full header. Both uses of grow are needed for an empty list to fill the remaining height with
 * the page colour.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, overflow: "hidden" },
  picture: { position: "absolute", top: 0, left: 0, right: 0, backgroundColor: paint.shade },
  cover: { justifyContent: "flex-end" },
  about: { gap: 16, paddingTop: 16, paddingBottom: 8 },
  grow: { flexGrow: 1 },
  end: { height: 32 },
});
