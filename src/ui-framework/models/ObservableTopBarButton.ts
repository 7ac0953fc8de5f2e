import type Feather from "@expo/vector-icons/Feather";
import { observable, observableRef } from "mobx";
import type { ComponentProps } from "react";

interface Values {
  testID: string;
  text?: string;
  /** Of the icon font. */
  icon?: ComponentProps<typeof Feather>["name"];
  /** What a screen reader says for an icon. */
  label?: string;
  /** Of text and icon, if not the bar's own. */
  color?: string;
  onPress(): void;
}

export class ObservableTopBarButton {
  readonly testID: string;
  readonly icon: Values["icon"];
  readonly label: string | undefined;
  @observable accessor text: string | undefined;
  @observable accessor color: string | undefined;
  @observable accessor disabled = false;
  @observable accessor inVisible = false;
  @observableRef accessor onPress: () => void;

  constructor({ testID, text, icon, label, color, onPress }: Values) {
    this.testID = testID;
    this.text = text;
    this.icon = icon;
    this.label = label;
    this.color = color;
    this.onPress = onPress;
  }
}

export type TopBarButtons = ObservableTopBarButton | ObservableTopBarButton[] | null;
