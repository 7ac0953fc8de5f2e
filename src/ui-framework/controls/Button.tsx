import Feather from "@expo/vector-icons/Feather";
import { createContext, type ReactElement, useContext } from "react";
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { corners } from "@/core/theme/measures";
import type { IconPicture } from "@/core/theme/PictureSource";
import type { Palette } from "../styles/getPalette";
import { paint } from "../styles/paint";
import { usePalette, useTheme } from "../styles/ThemeContext";
import { DefaultButton, type DefaultButtonProps } from "./DefaultButton";
import { roundedCornerButtonStyles } from "./RoundedCornerButtonStyles";

interface Props extends Omit<DefaultButtonProps, "styles" | "icon"> {
  /** "solid" is for the one main action of a screen, "danger" for what can't be undone, "done" for what has worked. */
  kind?: "solid" | "tinted" | "outline" | "text" | "quiet" | "danger" | "dangerText" | "done";
  size?: ButtonSize;
  /** By its name, or a drawing of one's own. */
  icon?: IconPicture["icon"] | ReactElement;
  /** Of the box around it: margins, or its share of a row. */
  style?: StyleProp<ViewStyle>;
}

const GROUNDS = {
  solid: () => [paint.accent, paint.white],
  tinted: ({ tint, textOnTint }: Palette) => [tint, textOnTint],
  quiet: ({ quiet, secondaryText }: Palette) => [quiet, secondaryText],
  danger: () => [paint.wrong, paint.white],
  dangerText: ({ error }: Palette) => [undefined, error],
  text: ({ accentText }: Palette) => [undefined, accentText],
  outline: ({ accentText }: Palette) => [undefined, accentText],
  done: ({ success }: Palette) => [undefined, success],
} as const satisfies Record<string, (palette: Palette) => readonly [string | undefined, string]>;

const ICONS = { X_LARGE: 22, LARGE: 20, NORMAL: 18, SMALL: 14, X_SMALL: 12 } as const;

/** How round the buttons are: fully, but for those of light boxes. */
export const ButtonCorner = createContext<number>(corners.full);

/** The button of the app, in every kind and size. */
export function Button({ kind = "solid", size = ButtonSize.NORMAL, icon, style, ...rest }: Props) {
  const theme = useTheme();
  const layout = useWindowDimensions();
  const palette = usePalette();
  const [backgroundColor, textColor] = GROUNDS[kind](palette);
  const isOutline = kind === "outline" || kind === "done";
  const styles = roundedCornerButtonStyles.compile(layout, theme, {
    kind: isOutline ? "outline" : "solid",
    size,
    borderRadius: useContext(ButtonCorner),
    backgroundColor,
    textColor,
  });
  const color = rest.disabled ? paint.white : textColor;
  return (
    <View style={style}>
      <DefaultButton
        {...rest}
        styles={styles}
        icon={typeof icon === "string" ? <Feather name={icon} size={ICONS[size]} color={color} /> : icon}
      />
    </View>
  );
}
