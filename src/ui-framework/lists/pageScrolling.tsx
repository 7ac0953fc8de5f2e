import {
  type ComponentProps,
  createContext,
  type ReactNode,
  type RefAttributes,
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
const SetScrolled = createContext<(isScrolled: boolean) => void>(() => {});

/** Stands around a bar and the page below it, so that the bar knows whether something has scrolled beneath it. */
export function PageScrolling({ children }: { children: ReactNode }) {
  const [isScrolled, setScrolled] = useState(false);
  return (
    <SetScrolled value={setScrolled}>
      <IsScrolled value={isScrolled}>{children}</IsScrolled>
    </SetScrolled>
  );
}

export const useIsPageScrolled = () => useContext(IsScrolled);

function useScrolling({ onScroll }: Pick<ScrollViewProps, "onScroll">) {
  const setScrolled = useContext(SetScrolled);
  // The next one begins at its top.
  useEffect(() => () => setScrolled(false), [setScrolled]);
  return {
    scrollEventThrottle: 32,
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      setScrolled(event.nativeEvent.contentOffset.y > 0);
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

export const PageSectionList = <Item, Section>(
  props: SectionListProps<Item, Section> & RefAttributes<SectionList<Item, Section>>,
) => <SectionList {...props} {...useScrolling(props)} />;
