import { createContext, useContext, useState } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";

const HoldPage = createContext<(isHeld: boolean) => void>(() => {});

/** Makes the page stand still, for as long as something on it is dragged. */
export const useHoldPage = () => useContext(HoldPage);

/** A page on which things can be dragged. On iPhones any other scrolls on under the finger that holds them. */
export function HoldableScrollView(props: ScrollViewProps) {
  const [isHeld, setHeld] = useState(false);
  return (
    <HoldPage value={setHeld}>
      <ScrollView {...props} scrollEnabled={!isHeld} />
    </HoldPage>
  );
}
