import { observable, observableRef } from "mobx";
import type { TopBarButtons } from "./ObservableTopBarButton";

/** A bar whose title opens a choice, such as the set to play with. */
export class ObservableTouchableTopBar {
  readonly kind = "touchable";
  @observable accessor testID: string;
  @observable accessor text: string;
  /** A country code, drawn as a flag. */
  @observable accessor icon: string | undefined;
  @observableRef accessor onPress: () => void;
  @observableRef accessor leftButton: TopBarButtons;
  @observableRef accessor rightButton: TopBarButtons;
  @observable accessor type: string | undefined;
  @observable accessor titleText: string | undefined;

  constructor(
    testID: string,
    text: string,
    icon: string | undefined,
    onPress: () => void,
    leftButton: TopBarButtons = null,
    rightButton: TopBarButtons = null,
    type?: string,
    titleText?: string,
  ) {
    this.testID = testID;
    this.text = text;
    this.icon = icon;
    this.onPress = onPress;
    this.leftButton = leftButton;
    this.rightButton = rightButton;
    this.type = type;
    this.titleText = titleText;
  }
}
