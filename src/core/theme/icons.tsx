/*
 * Turns icon names into components that share the same props, so a caller can swap a Feather glyph
 * for the hand-drawn `Sparkles` without noticing.
 */
import Feather from "@expo/vector-icons/Feather";
import Svg, { Path } from "react-native-svg";
import type { IconPicture } from "./PictureSource";

/**
 * `width` sets the whole size, as the icons are square; without it they take 22.
 */
interface Props {
  color: string;
  width?: number;
}

/**
 * Called once for each entry while the module loads, which keeps every component's identity
 * stable. Called during a render, it would give React a new component type each time and remount
 * the icon.
 */
const icon =
  (name: IconPicture["icon"]) =>
  ({ color, width = 22 }: Props) => <Feather name={name} size={width} color={color} />;

/** The sign of the AI, which Feather lacks. */
const Sparkles = ({ color, width = 22 }: Props) => (
  <Svg aria-hidden width={width} height={width} viewBox="0 0 24 24">
    <Path
      fill={color}
      d="M10 1l2.5 6.5L19 10l-6.5 2.5L10 19l-2.5-6.5L1 10l6.5-2.5ZM19 14.5l1.2 3.1 3.1 1.2-3.1 1.2-1.2 3.1-1.2-3.1-3.1-1.2 3.1-1.2Z"
    />
  </Svg>
);

/** The icons of the app by what they stand for, each drawn in the given colour. */
export const icons = {
  AddIcon: icon("plus"),
  AiLogoWhite: Sparkles,
  ArrowBackIcon: icon("chevron-left"),
  ArrowDownFillIcon: icon("chevron-down"),
  ArrowIcon: icon("chevron-right"),
  ArrowRightIcon: icon("arrow-right"),
  BlueCopy: icon("copy"),
  BlueDictionary: icon("book"),
  CheckedIcon: icon("check"),
  Edit3Icon: icon("edit-3"),
  GoogleActiveIcon: icon("globe"),
  GoogleIcon: icon("globe"),
  GrammarIcon: icon("type"),
  HistoryIcon: icon("clock"),
  ImageIcon: icon("image"),
  SwapIcon: icon("repeat"),
  Volume2Icon: icon("volume-2"),
};
