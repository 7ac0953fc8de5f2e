import { action, observableShallow } from "mobx";
import type { ObservableScreen } from "./ObservableScreen";

/** The models of all screens that exist, in the order they were opened. */
export class ObservableScreenRegistry {
  @observableShallow accessor screenList: ObservableScreen[] = [];

  @action add(screen: ObservableScreen): void {
    this.screenList.push(screen);
  }

  @action removeByComponentId(componentId: string): void {
    this.screenList = this.screenList.filter((screen) => screen.componentId !== componentId);
  }
}
