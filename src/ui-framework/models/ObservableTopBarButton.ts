import { observable, observableRef } from "mobx";
import type { IconName } from "../controls/Icon";

interface Values {
  testID: string;
  text?: string;
  icon?: IconName;
  /** What a screen reader says for an icon. */
  label?: string;
  /** Of text and icon, if not the bar's own. */
  color?: string;
  /** Whether something waits for it; until then a word is grey. */
  isNeeded?(): boolean;
  onPress(): void;
}

export class ObservableTopBarButton {
  readonly testID: string;
  readonly icon: Values["icon"];
  readonly label: string | undefined;
  readonly isNeeded: Values["isNeeded"];
  @observable accessor text: string | undefined;
  @observable accessor color: string | undefined;
  @observable accessor disabled = false;
  @observable accessor inVisible = false;
  @observableRef accessor onPress: () => void;

  constructor({ testID, text, icon, label, color, isNeeded, onPress }: Values) {
    this.testID = testID;
    this.text = text;
    this.icon = icon;
    this.label = label;
    this.color = color;
    this.isNeeded = isNeeded;
    this.onPress = onPress;
  }
}

export type TopBarButtons = ObservableTopBarButton | ObservableTopBarButton[] | null;
