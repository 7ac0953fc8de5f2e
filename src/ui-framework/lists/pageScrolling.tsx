import {
  type ComponentProps,
  createContext,
  type ReactNode,
  type RefAttributes,
  useCallback,
  useContext,
  useEffect,
  useState,
} from "react";
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  SectionList,
  type SectionListProps,
} from "react-native";

const IsScrolled = createContext(false);
const IsBarAway = createContext(false);
const FollowPage = createContext<(offset: number, movesBar?: boolean) => void>(() => {});

/** More than the bar is high: without it, the same place of a page is still not at its top. */
const BAR_LEAVES_AT = 72;

/**
 * Stands around a bar and the page below it, so that the bar knows whether something has scrolled beneath it, and makes
 * room for pages that ask for it.
 */
export function PageScrolling({ children }: { children: ReactNode }) {
  const [isScrolled, setScrolled] = useState(false);
  const [isBarAway, setBarAway] = useState(false);
  const follow = useCallback((offset: number, movesBar = false) => {
    setScrolled(offset > 0);
    setBarAway((isAway) => movesBar && offset > (isAway ? 0 : BAR_LEAVES_AT));
  }, []);
  return (
    <FollowPage value={follow}>
      <IsScrolled value={isScrolled}>
        <IsBarAway value={isBarAway}>{children}</IsBarAway>
      </IsScrolled>
    </FollowPage>
  );
}

export const useIsPageScrolled = () => useContext(IsScrolled);
export const useIsBarAway = () => useContext(IsBarAway);

interface Scrolling extends Pick<ScrollViewProps, "onScroll"> {
  /** The bar is away from the page's beginning on. */
  movesBar?: boolean;
}

function useScrolling({ onScroll, movesBar }: Scrolling) {
  const follow = useContext(FollowPage);
  // The next one begins at its top.
  useEffect(() => () => follow(0), [follow]);
  return {
    scrollEventThrottle: 32,
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      follow(event.nativeEvent.contentOffset.y, movesBar);
      onScroll?.(event);
    },
  };
}

const HoldPage = createContext<(isHeld: boolean) => void>(() => {});

/** Makes the page stand still, for as long as something on it is dragged: iPhones would scroll it under the finger. */
export const useHoldPage = () => useContext(HoldPage);

/** What a page scrolls in, below a bar. */
export function PageScrollView(props: ComponentProps<typeof ScrollView>) {
  const [isHeld, setHeld] = useState(false);
  return (
    <HoldPage value={setHeld}>
      <ScrollView {...props} {...useScrolling(props)} scrollEnabled={!isHeld} />
    </HoldPage>
  );
}

/** The same for a long list. */
export const PageFlatList = <Item,>(props: FlatListProps<Item> & RefAttributes<FlatList<Item>>) => (
  <FlatList {...props} {...useScrolling(props)} />
);

export const PageSectionList = <Item, Section>({
  movesBar,
  ...props
}: SectionListProps<Item, Section> &
  RefAttributes<SectionList<Item, Section>> &
  Pick<Scrolling, "movesBar">) => <SectionList {...props} {...useScrolling({ ...props, movesBar })} />;
