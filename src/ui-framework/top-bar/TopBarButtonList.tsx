import { observer } from "mobx-react-lite";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import type { ObservableTopBarButton, TopBarButtons } from "../models/ObservableTopBarButton";
import { BACK_ICON } from "./BackButton";
import { BarButton } from "./BarButton";

interface Props {
  buttons: TopBarButtons;
  theme: "light" | "dark";
  color: string;
}

export const TopBarButtonList = observer(function TopBarButtonList({ buttons, theme, color }: Props) {
  const list = Array.isArray(buttons) ? buttons : buttons ? [buttons] : [];
  return list.map((button) => (
    <TopBarButton key={button.testID} button={button} theme={theme} color={color} />
  ));
});

interface ButtonProps {
  button: ObservableTopBarButton;
  theme: "light" | "dark";
  color: string;
}

const TopBarButton = observer(function TopBarButton({ button, theme, color }: ButtonProps) {
  const { testID, text, icon, iconElement, disabled, inVisible, style, label } = button;
  if (inVisible) return null;
  const iconName = iconElement?.[theme];
  return (
    <BarButton
      testID={testID}
      theme={theme === "light" ? Theme.LIGHT : Theme.DARK}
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
