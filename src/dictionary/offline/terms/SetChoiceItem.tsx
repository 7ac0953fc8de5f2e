/*
 * Draws one row of a list of sets as a checkbox, with flag, name and tick. It holds no state: a
 * press reports the set's id, and the owner answers with a new `isSelected`.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { Picture } from "@/core/theme/Picture";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { getFlag } from "@/ui-framework/controls/getFlag";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  /**
   * Just the fields the row reads, so a plain object will do as well as a stored set.
   */
  set: Pick<ObservableSet, "setId" | "setName" | "learningCountryCode">;
  isSelected: boolean;
  selectItem(setId: string): void;
}

/** A set whose terms can be chosen. */
export const SetChoiceItem = observer(function SetChoiceItem(props: Props) {
  const { set, isSelected, selectItem } = props;
  // The colours come from the current theme. The icon changes its shape as well as its colour, so
  // the choice can be seen without telling colours apart.
  const { accentText, decoration } = usePalette();
  return (
    <SectionRow
      testID={`SET_ITEM_CONTAINER_BY_SET_NAME_${set.setName}`}
      role="checkbox"
      aria-checked={isSelected}
      picture={<Picture source={getFlag(set.learningCountryCode)} width={24} />}
      leftText={set.setName}
      customRight={
        <Feather
          name={isSelected ? "check-circle" : "circle"}
          size={22}
          color={isSelected ? accentText : decoration}
        />
      }
      onPress={() => selectItem(set.setId)}
    />
  );
});
