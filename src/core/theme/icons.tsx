import Feather from "@expo/vector-icons/Feather";
import type { IconPicture } from "./PictureSource";

interface Props {
  color: string;
  width?: number;
  height?: number;
}

const icon =
  (name: IconPicture["icon"]) =>
  ({ color, width = 22, height = width }: Props) => (
    <Feather name={name} size={Math.min(width, height)} color={color} />
  );

/** The icons of the app by what they stand for, each drawn in the given colour. */
export const icons = {
  AddIcon: icon("plus"),
  AiLogoWhite: icon("zap"),
  ArrowBackIcon: icon("chevron-left"),
  ArrowDownFillIcon: icon("chevron-down"),
  ArrowIcon: icon("chevron-right"),
  ArrowRightIcon: icon("arrow-right"),
  BlueCopy: icon("copy"),
  BlueDictionary: icon("book"),
  CheckedIcon: icon("check"),
  CollocationIcon: icon("link-2"),
  DefinitionIcon: icon("book-open"),
  Edit3Icon: icon("edit-3"),
  ExampleIcon: icon("message-square"),
  GoogleActiveIcon: icon("globe"),
  GoogleIcon: icon("globe"),
  GrammarIcon: icon("type"),
  HistoryIcon: icon("clock"),
  ImageIcon: icon("image"),
  SlangIcon: icon("message-circle"),
  SwapIcon: icon("repeat"),
  SynonymIcon: icon("shuffle"),
  TreeIcon: icon("git-branch"),
  Volume2Icon: icon("volume-2"),
};
