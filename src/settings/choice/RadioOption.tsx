import Feather from "@expo/vector-icons/Feather";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props<Value> {
  text: string;
  description?: string;
  picture?: PictureSource;
  value: Value;
  isSelected: boolean;
  onSelect(value: Value): void;
}

/** One of several values, of which one is selected. */
export function RadioOption<Value>(props: Props<Value>) {
  const { text, description, picture, value, isSelected, onSelect } = props;
  const { accentText, secondaryText, note } = usePalette();
  return (
    <SectionRow
      testID={`OPTION_${value}`}
      role="radio"
      aria-checked={isSelected}
      aria-label={text}
      picture={picture ? <Picture source={picture} width={64} /> : undefined}
      leftText={text}
      description={description}
      styles={{ left_text: { color: isSelected ? accentText : secondaryText } }}
      customRight={
        <Feather
          name={isSelected ? "check-circle" : "circle"}
          size={20}
          color={isSelected ? accentText : note}
        />
      }
      onPress={() => onSelect(value)}
    />
  );
}
