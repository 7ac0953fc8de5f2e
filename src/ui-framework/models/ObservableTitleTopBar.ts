import { observable, observableRef } from "mobx";
import type { TopBarButtons } from "./ObservableTopBarButton";

interface Values {
  /** A function follows whatever it reads, such as the display language. */
  title?: string | (() => string);
  left?: TopBarButtons;
  right?: TopBarButtons;
  fillValue?: number;
}

export class ObservableTitleTopBar {
  readonly kind = "title";
  @observableRef accessor title: string | (() => string);
  @observableRef accessor left: TopBarButtons;
  @observableRef accessor right: TopBarButtons;
  /** How far something has come, from 0 to 100; drawn below the title. */
  @observable accessor fillValue: number | undefined;

  constructor({ title = "", left = null, right = null, fillValue }: Values = {}) {
    this.title = title;
    this.left = left;
    this.right = right;
    this.fillValue = fillValue;
  }
}
