import Feather from "@expo/vector-icons/Feather";
import { usePalette } from "../styles/ThemeContext";

interface Props {
  /** One of many has a check. Where several may be chosen, each has a box to tick. */
  role: "radio" | "checkbox";
  isSelected: boolean;
}

/** Says at the right of a row whether it is chosen. */
export function ChoiceMark({ role, isSelected }: Props) {
  const { accentText, note } = usePalette();
  if (role === "radio")
    return <Feather name="check" size={22} color={isSelected ? accentText : "transparent"} />;
  return (
    <Feather name={isSelected ? "check-square" : "square"} size={22} color={isSelected ? accentText : note} />
  );
}
