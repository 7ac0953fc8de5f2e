import { observable } from "mobx";
import { ObservableStore } from "./ObservableStore";

/** The tapped text, and where on the screen it stands. */
export interface LookupRequest {
  content: string;
  /** The text around it, of which its sentence is kept. */
  context?: string;
  /** Where it begins in `context`, if not at the first place that reads so. */
  index?: number;
  /** Of the text in the learner's language, where it is at hand: it tells which meaning of a word is meant. */
  translation?: string;
  /** Of the text, where it is not the one that is learned. */
  languageCode?: string;
  /** The language that explains it, where it is not the learner's own. */
  explainedIn?: string;
  x: number;
  y: number;
  charHeight: number;
  /** Shows the whole entry on the screen that asks, in place of the card's own sheet. */
  showFullTrans?(text: string): void;
}

/**
 * Any text may ask for the look-up: it sets `argsRaw`, then `handleProcessTransText`, which the home screen
 * watches.
 */
export class ObservablePopupLookupStore extends ObservableStore {
  readonly argsRaw = observable.box<LookupRequest | undefined>(undefined, { deep: false });
  readonly handleProcessTransText = observable.box(false);
  readonly showPopup = observable.box(false);

  override reset(): void {}
}
