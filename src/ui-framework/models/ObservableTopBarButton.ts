import type Feather from "@expo/vector-icons/Feather";
import { observable, observableRef } from "mobx";
import type { ComponentProps } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { Drawing } from "@/core/theme/PictureSource";

type IconName = ComponentProps<typeof Feather>["name"];

export interface TopBarIcon {
  light: Drawing;
  dark: Drawing;
}

/** An icon of the icon font. Without a colour it takes the one of the bar's text. */
export interface TopBarIconElement {
  light: IconName;
  dark: IconName;
  color?: string;
}

export class ObservableTopBarButton {
  @observable accessor testID: string;
  @observable accessor text: string | null;
  @observableRef accessor icon: TopBarIcon | null;
  @observableRef accessor onPress: () => void;
  @observableRef accessor iconElement: TopBarIconElement | null;
  @observable accessor textColor: string | undefined;
  @observable accessor disabled: boolean;
  @observable accessor inVisible: boolean;
  @observableRef accessor style: StyleProp<ViewStyle>;
  /** What a screen reader says for an icon. */
  @observable accessor label: string | undefined;

  constructor(
    testID: string,
    text: string | null,
    icon: TopBarIcon | null,
    onPress: () => void,
    iconElement: TopBarIconElement | null = null,
    textColor?: string,
    disabled = false,
    inVisible = false,
    style?: StyleProp<ViewStyle>,
  ) {
    this.testID = testID;
    this.text = text;
    this.icon = icon;
    this.onPress = onPress;
    this.iconElement = iconElement;
    this.textColor = textColor;
    this.disabled = disabled;
    this.inVisible = inVisible;
    this.style = style;
  }
}

export type TopBarButtons = ObservableTopBarButton | ObservableTopBarButton[] | null;
