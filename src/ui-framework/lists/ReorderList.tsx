import { type ReactNode, useEffect, useRef, useState } from "react";
import { Animated, type GestureResponderHandlers, PanResponder, View } from "react-native";
import { moveItem } from "./moveItem";
import { useHoldPage } from "./pageScrolling";

interface Props<Item> {
  items: readonly Item[];
  getKey(item: Item): string;
  gap: number;
  onReorder(items: Item[]): void;
  /** `grip` goes to the view by which the item is dragged. */
  renderItem(item: Item, index: number, grip: GestureResponderHandlers, isActive: boolean): ReactNode;
}

interface Drag {
  key: string;
  from: number;
  to: number;
}

/** A short list, on a `PageScrollView`, whose items are dragged to another place by their grip. */
export function ReorderList<Item>(props: Props<Item>) {
  const { items, getKey, gap, renderItem } = props;
  const holdPage = useHoldPage();
  const [drag, setDrag] = useState<Drag>();
  const [shift] = useState(() => new Animated.Value(0));
  const heights = useRef(new Map<string, number>());
  // A gesture lasts longer than a drawing of the list.
  const grips = useRef(new Map<string, GestureResponderHandlers>());
  const latest = useRef({ props, drag });
  latest.current = { props, drag };

  // An item that vanishes under the finger, or a list that does, never tells of the gesture's end.
  useEffect(() => () => holdPage(false), [holdPage]);
  useEffect(() => {
    if (!drag || items.some((item) => getKey(item) === drag.key)) return;
    holdPage(false);
    setDrag(undefined);
  }, [drag, items, getKey, holdPage]);

  const getHeight = (index: number) => {
    const item = latest.current.props.items[index];
    return item === undefined ? 0 : (heights.current.get(getKey(item)) ?? 0) + gap;
  };

  /** The place of the last item whose middle was passed. */
  function findTarget(from: number, distance: number): number {
    const step = Math.sign(distance);
    let to = from;
    let left = Math.abs(distance);
    while (step !== 0 && latest.current.props.items[to + step] !== undefined) {
      const height = getHeight(to + step);
      if (left < height / 2) break;
      left -= height;
      to += step;
    }
    return to;
  }

  function createGrip(key: string): GestureResponderHandlers {
    const getPlace = () => latest.current.props.items.findIndex((item) => getKey(item) === key);
    const end = () => {
      const { drag: done, props: now } = latest.current;
      holdPage(false);
      setDrag(undefined);
      shift.setValue(0);
      if (done && done.to !== done.from) now.onReorder(moveItem(now.items, done.from, done.to));
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // Browsers and Android ask whether the page may scroll instead.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        holdPage(true);
        setDrag({ key, from: getPlace(), to: getPlace() });
      },
      onPanResponderMove: (_, { dy }) => {
        const from = getPlace();
        const to = findTarget(from, dy);
        shift.setValue(dy);
        if (to !== latest.current.drag?.to) setDrag({ key, from, to });
      },
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
    }).panHandlers;
  }

  function getGrip(key: string): GestureResponderHandlers {
    const grip = grips.current.get(key) ?? createGrip(key);
    grips.current.set(key, grip);
    return grip;
  }

  /** Makes room where the item would be dropped. */
  function getOffset(index: number): number {
    if (!drag) return 0;
    if (index > drag.from && index <= drag.to) return -getHeight(drag.from);
    return index < drag.from && index >= drag.to ? getHeight(drag.from) : 0;
  }

  return (
    <View style={{ gap }}>
      {items.map((item, index) => {
        const key = getKey(item);
        const isActive = drag?.from === index;
        return (
          <Animated.View
            key={key}
            onLayout={({ nativeEvent }) => heights.current.set(key, nativeEvent.layout.height)}
            style={{
              zIndex: isActive ? 1 : 0,
              transform: [{ translateY: isActive ? shift : getOffset(index) }],
            }}
          >
            {renderItem(item, index, getGrip(key), isActive)}
          </Animated.View>
        );
      })}
    </View>
  );
}
