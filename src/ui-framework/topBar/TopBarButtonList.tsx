/*
 * Draws one or several button models as pressables, with picture, icon and text as each model
 * provides them. The list passes theme and bar colour to its buttons, and each button observes its
 * own model, so a change to one need not redraw the others.
 */
import Feather from "@expo/vector-icons/Feather";
import { Image } from "expo-image";
import { observer } from "mobx-react-lite";
import { Pressable, StyleSheet, Text } from "react-native";
import { config } from "@/core/config/config";
import { strings } from "@/core/strings/strings";
import type { ObservableTopBarButton, TopBarButtons } from "../models/ObservableTopBarButton";

interface Props {
  buttons: TopBarButtons;
  theme: "light" | "dark";
  color: string;
}

export const TopBarButtonList = observer(function TopBarButtonList({ buttons, theme, color }: Props) {
  // A single model, an array and nothing at all become one array here, so an absent side simply
  // draws no buttons.
  const list = Array.isArray(buttons) ? buttons : buttons ? [buttons] : [];
  // The test ID doubles as React key and must therefore be unique within one list.
  return list.map((button) => (
    <TopBarButton key={button.testID} button={button} theme={theme} color={color} />
  ));
});

interface ButtonProps {
  button: ObservableTopBarButton;
  theme: "light" | "dark";
  color: string;
}

/**
 * The spoken name falls back from label to text to the icon: "chevron-left" is read as the word
 * for back, and another name such as "bar-chart" as "bar chart". Colours set on the model win over
 * the bar's colour.
 */
const TopBarButton = observer(function TopBarButton({ button, theme, color }: ButtonProps) {
  const { testID, text, icon, iconElement, disabled, inVisible, style, label } = button;
  if (inVisible) return null;
  const iconName = iconElement?.[theme];
  return (
    <Pressable
      testID={testID}
      role="button"
      aria-label={
        label ?? text ?? (iconName === "chevron-left" ? strings.back : iconName?.replaceAll("-", " "))
      }
      aria-disabled={disabled}
      disabled={disabled}
      style={({ pressed }) => [styles.button, pressed || disabled ? styles.faded : undefined, style]}
      onPress={() => button.onPress()}
    >
      {icon ? <Image source={icon[theme]} style={styles.icon} contentFit="contain" /> : null}
      {iconName ? <Feather name={iconName} size={24} color={iconElement?.color ?? color} /> : null}
      {text ? <Text style={[styles.text, { color: button.textColor || color }]}>{text}</Text> : null}
    </Pressable>
  );
});

/**
 * Pressed and disabled buttons share the same fading; the model's own style comes after it and can
 * override it.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: 44,
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 4,
  },
  faded: { opacity: 0.4 },
  icon: { width: 24, height: 24 },
  text: { fontFamily: config.styles.iosMainFontBold, fontSize: 14, lineHeight: 20 },
});
