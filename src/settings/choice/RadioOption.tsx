import Feather from "@expo/vector-icons/Feather";
import type { Theme } from "@/core/enums/Theme";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";

interface Props<Value> {
  theme: Theme;
  screenLayout: Layout;
  text: string;
  description?: string;
  picture?: PictureSource;
  value: Value;
  isSelected: boolean;
  onSelect(value: Value): void;
}

/** One of several values, of which one is selected. */
export function RadioOption<Value>(props: Props<Value>) {
  const { theme, screenLayout, text, description, picture, value, isSelected, onSelect } = props;
  const { accentText, secondaryText, note } = getPalette(theme);
  return (
    <SectionRow
      testID={`OPTION_${value}`}
      theme={theme}
      screenLayout={screenLayout}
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
