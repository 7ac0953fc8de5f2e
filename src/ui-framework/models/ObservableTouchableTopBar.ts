import { observable } from "mobx";
import type { TopBarButtons } from "./ObservableTopBarButton";

interface Values {
  testID: string;
  text?: string;
  icon?: string;
  left?: TopBarButtons;
  right?: TopBarButtons;
  onPress(): void;
}

/** A bar whose title opens a choice, such as the set to play with. */
export class ObservableTouchableTopBar {
  readonly kind = "touchable";
  readonly testID: string;
  readonly left: TopBarButtons;
  readonly right: TopBarButtons;
  readonly onPress: () => void;
  @observable accessor text: string;
  /** A country code, drawn as a flag. */
  @observable accessor icon: string | undefined;

  constructor({ testID, text = "", icon, left = null, right = null, onPress }: Values) {
    this.testID = testID;
    this.text = text;
    this.icon = icon;
    this.left = left;
    this.right = right;
    this.onPress = onPress;
  }
}
