import { action, observable } from "mobx";

export class ObservableScreenLayout {
  @observable accessor width: number;
  @observable accessor height: number;

  constructor(width: number, height: number) {
    this.width = width;
    this.height = height;
  }

  /**
   * One action sets both, so that no observer sees the new width with the old height.
   */
  @action update(width: number, height: number): void {
    this.width = width;
    this.height = height;
  }
}
