import { observer } from "mobx-react-lite";
import { strings } from "@/core/strings/strings";
import type { ObservableTopBarButton, TopBarButtons } from "../models/ObservableTopBarButton";
import { useTheme } from "../styles/ThemeContext";
import { BACK_ICON } from "./BackButton";
import { BarButton } from "./BarButton";

interface Props {
  buttons: TopBarButtons;
  color: string;
}

export const TopBarButtonList = observer(function TopBarButtonList({ buttons, color }: Props) {
  const list = Array.isArray(buttons) ? buttons : buttons ? [buttons] : [];
  return list.map((button) => <TopBarButton key={button.testID} button={button} color={color} />);
});

interface ButtonProps {
  button: ObservableTopBarButton;
  color: string;
}

const TopBarButton = observer(function TopBarButton({ button, color }: ButtonProps) {
  const theme = useTheme();
  const { testID, text, icon, iconElement, disabled, inVisible, style, label } = button;
  if (inVisible) return null;
  const iconName = iconElement?.[theme];
  return (
    <BarButton
      testID={testID}
      icon={iconName}
      drawing={icon?.[theme]}
      text={text ?? undefined}
      label={label ?? text ?? (iconName === BACK_ICON ? strings.Back : iconName?.replaceAll("-", " "))}
      color={(iconElement?.color ?? button.textColor) || color}
      disabled={disabled}
      style={style}
      onPress={() => button.onPress()}
    />
  );
});
