import { action, observable, observableRef, observableShallow, when } from "mobx";
import { LightBoxState } from "@/core/enums/LightBoxState";
import { registerDevStore } from "./registerDevStore";

/**
 * What the dialog and menu light boxes draw. Those light boxes add their records by declaration merging:
 * `declare module "@/ui-framework/models/ObservableLightBox" { interface LightBoxRecords { dialog: DialogRecord } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: the light boxes fill it
export interface LightBoxRecords {}

type RecordOf<Name extends string> =
  (Name extends keyof LightBoxRecords ? LightBoxRecords[Name] : object) | null;

/** The light box that is open, one for the whole run. */
export class ObservableLightBox {
  @observable accessor componentId: string | null = null;
  dialog: RecordOf<"dialog"> = null;
  @observableRef accessor actionMenu: RecordOf<"actionMenu"> = null;
  selectionMenu: RecordOf<"selectionMenu"> = null;
  @observable accessor state = LightBoxState.UNMOUNTED;
  @observableShallow accessor pendingAnimations: object[] = [];
  @observable accessor renderCount = 0;
  /** The light boxes on the screen. One that is leaving may still stand beside the next. */
  readonly mountedIds = observable.set<string>();
  /** Takes back the "Try again" of a light box that could not be loaded. */
  withdrawRetry: (() => void) | undefined;

  constructor() {
    registerDevStore("ObservableLightBox", this);
  }

  /** At once for a light box that was closed before it was ever drawn. */
  whenGone(componentId: string, then: () => void): void {
    when(() => !this.mountedIds.has(componentId), then);
  }

  @action updateCount(): void {
    this.renderCount++;
  }

  @action removePendingAnimation(animation: object): void {
    const index = this.pendingAnimations.indexOf(animation);
    if (index >= 0) this.pendingAnimations.splice(index, 1);
  }
}
