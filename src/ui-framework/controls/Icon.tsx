import Feather from "@expo/vector-icons/Feather";
import type { IconPicture } from "@/core/theme/PictureSource";
import { Sign } from "./Sign";

export type IconName = IconPicture["icon"] | "sort";

interface Props {
  name: IconName;
  size: number;
  color: string;
}

/** The sign of a button: one of Feather, or the two arrows that it lacks. */
export const Icon = (props: Props) =>
  props.name === "sort" ? <Sign {...props} name="sort" /> : <Feather {...props} name={props.name} />;
