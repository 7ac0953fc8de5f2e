import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from "react";
import {
  type NativeScrollEvent,
  ScrollView,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { RowHeights, type RowRange } from "@/ui-framework/lists/RowHeights";
import { reducesMotion } from "@/ui-framework/styles/animate";

export interface FollowingListHandle {
  /** The learner has done reading: the list follows again. */
  resume(): void;
}

interface Props {
  ref?: Ref<FollowingListHandle>;
  testID?: string;
  count: number;
  /** The row that is kept at the top, except while the learner reads elsewhere. */
  followed: number;
  /** Stands for the height of every row that has not been drawn yet. */
  usualHeight: number;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  renderRow(index: number): ReactNode;
}

/** Whoever scrolls is left this long to read. */
const READING_MS = 5000;
/** Scrolling that lasts longer after a new row is the learner's own. */
const FOLLOWING_MS = 800;
/** It moves by so many rows without a jump: some lines are said two at once. */
const STEP = 2;
/** Screens that are drawn above the one in sight, and as many below it. */
const SCREENS_AROUND = 2;
/** Of the rows out of sight, so many are added on each side in one frame. */
const ROWS_PER_FRAME = 1;
/** A row above that turns out taller than usual must not push those in sight. Browsers do so by themselves. */
const KEEP_PLACE = { minIndexForVisible: 1 };

const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

/**
 * A long list of rows of any height that moves along with one of them. A `FlatList` finds such a row only by drawing
 * all those before it; here they are empty room until they come near.
 */
export function FollowingList(props: Props) {
  const { ref, count, followed, usualHeight, renderRow, ...scrollProps } = props;
  const heights = useMemo(() => new RowHeights(count, usualHeight), [count, usualHeight]);
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const window = useWindowDimensions();
  const view = useRef({ top: 0, height: window.height / 2, contentHeight: 0 }).current;
  const last = useRef({
    followed,
    followedAt: 0,
    scrolledAt: 0,
    frame: 0,
    hasMoved: false,
    hasLanded: false,
  }).current;
  const getRange = (screensAround: number) =>
    heights.getRange(view.top - screensAround * view.height, view.top + (screensAround + 1) * view.height);
  const [drawn, setDrawn] = useState<RowRange>({ first: 0, end: 0 });

  const draw = () => {
    const [seen, near] = [getRange(0), getRange(SCREENS_AROUND)];
    const isFar = drawn.end <= near.first || drawn.first >= near.end;
    // Where the learner lands, a browser holds on to the empty room that it saw there, until the next scroll. Rows
    // that were drawn above would push those in sight down.
    if (isFar) last.hasLanded = followed < seen.first || followed >= seen.end;
    const above = last.hasLanded ? 0 : ROWS_PER_FRAME;
    const first = isFar ? seen.first : clamp(drawn.first - above, near.first, seen.first);
    const end = isFar ? seen.end : clamp(drawn.end + ROWS_PER_FRAME, seen.end, near.end);
    if (first !== drawn.first || end !== drawn.end) setDrawn({ first, end });
  };
  const follow = (isAnimated: boolean) => {
    if (Date.now() - last.scrolledAt < READING_MS) return;
    const y = heights.getOffset(followed);
    const animated = isAnimated && !reducesMotion() && Math.abs(y - view.top) < view.height;
    scrollView.current?.scrollTo({ y, animated });
    if (!animated) view.top = y;
  };
  // Rows grow when they are first drawn, when more is written in them, and with the size of the text.
  const keepPlace = () => {
    if (last.hasMoved) follow(false);
    last.hasMoved = false;
  };
  const measure = (index: number, height: number) => {
    if (heights.set(index, height) && index < followed) last.hasMoved = true;
  };
  const onFrame = () => {
    last.frame = 0;
    keepPlace();
    draw();
  };
  const latestOnFrame = useRef(onFrame);
  const requestFrame = () => {
    last.frame ||= requestAnimationFrame(() => latestOnFrame.current());
  };
  const onScroll = ({ contentOffset, contentSize }: NativeScrollEvent) => {
    const isOwn =
      Date.now() - last.followedAt < FOLLOWING_MS ||
      contentSize.height !== view.contentHeight ||
      Math.abs(contentOffset.y - heights.getOffset(followed)) < usualHeight / 2;
    if (!isOwn) last.scrolledAt = Date.now();
    // The end of a scroll is reported again.
    if (contentOffset.y !== view.top) last.hasLanded = false;
    view.top = contentOffset.y;
    view.contentHeight = contentSize.height;
    requestFrame();
  };

  useImperativeHandle(ref, () => ({
    resume() {
      last.scrolledAt = 0;
      last.followedAt = Date.now();
    },
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another row, or other rows, move the list
  useLayoutEffect(() => {
    // Whoever jumps has done reading.
    if (Math.abs(followed - last.followed) > STEP) last.scrolledAt = 0;
    last.followed = followed;
    if (Date.now() - last.scrolledAt >= READING_MS) last.followedAt = Date.now();
    follow(true);
    draw();
  }, [followed, heights]);
  useLayoutEffect(() => {
    latestOnFrame.current = onFrame;
    keepPlace();
    requestFrame();
  });
  useEffect(
    () => () => {
      cancelAnimationFrame(last.frame);
      last.frame = 0;
    },
    [last],
  );

  const [first, end] = [Math.min(drawn.first, count), Math.min(drawn.end, count)];
  return (
    <ScrollView
      {...scrollProps}
      ref={scrollView}
      maintainVisibleContentPosition={KEEP_PLACE}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
      onScrollBeginDrag={() => {
        last.scrolledAt = Date.now();
      }}
      onLayout={({ nativeEvent: { layout } }) => {
        view.height = layout.height || view.height;
        last.hasMoved = true;
        requestFrame();
      }}
    >
      <View collapsable={false} style={{ height: heights.getOffset(first) }} />
      {Array.from({ length: end - first }, (_, place) => first + place).map((index) => (
        <View
          key={`${count}_${index}`}
          collapsable={false}
          // Before it is seen: `onLayout` comes a few frames later, in which the rows below would stand too low.
          ref={(row) => {
            if (row && index < followed && !heights.has(index)) measure(index, row.offsetHeight);
          }}
          onLayout={({ nativeEvent: { layout } }) => {
            measure(index, layout.height);
            requestFrame();
          }}
        >
          {renderRow(index)}
        </View>
      ))}
      {/* A margin, since a view in sight would be kept in its place, and take the list along as rows are added. */}
      <View collapsable={false} style={{ marginTop: heights.getOffset(count) - heights.getOffset(end) }} />
    </ScrollView>
  );
}
