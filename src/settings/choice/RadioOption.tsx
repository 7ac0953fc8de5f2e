/*
 * Draws one row of a radio list. The mark and the accessibility state both follow isSelected, and
 * a press hands the row's own value to onSelect. The row keeps no state, so the parent decides
 * which one is selected.
 */
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { ChoiceMark } from "@/ui-framework/controls/ChoiceMark";
import { SectionRow } from "@/ui-framework/controls/SectionRow";

interface Props<Value> {
  text: string;
  description?: string;
  picture?: PictureSource;
  /**
   * Also written into the test ID as a string: "vi" gives OPTION_vi.
   */
  value: Value;
  isSelected: boolean;
  onSelect(value: Value): void;
}

/** One of several values, of which one is selected. */
export function RadioOption<Value>(props: Props<Value>) {
  const { text, description, picture, value, isSelected, onSelect } = props;
  return (
    <SectionRow
      testID={`OPTION_${value}`}
      role="radio"
      aria-checked={isSelected}
      aria-label={text}
      picture={picture ? <Picture source={picture} width={64} /> : undefined}
      leftText={text}
      description={description}
      customRight={<ChoiceMark role="radio" isSelected={isSelected} />}
      onPress={() => onSelect(value)}
    />
  );
}
