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
  CollocationIcon: icon("link-2"),
  DefinitionIcon: icon("book-open"),
  ExampleIcon: icon("message-square"),
  SlangIcon: icon("message-circle"),
  SynonymIcon: icon("shuffle"),
  TreeIcon: icon("git-branch"),
};
