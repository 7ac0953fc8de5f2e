import { observer } from "mobx-react-lite";
import { useState } from "react";
import { strings } from "@/core/strings/strings";
import { TouchRest } from "../controls/TouchRest";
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
  const inView = list.map(({ testID, inVisible }) => (inVisible ? "" : testID)).join();
  const [seen, setSeen] = useState({ inView, changes: 0 });
  if (seen.inView !== inView) setSeen({ inView, changes: seen.changes + 1 });
  return (
    <>
      {list.map((button) => (
        <TopBarButton key={button.testID} button={button} color={color} />
      ))}
      {/* A button that takes the place of the pressed one. */}
      {seen.changes > 0 ? <TouchRest key={seen.changes} /> : null}
    </>
  );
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
