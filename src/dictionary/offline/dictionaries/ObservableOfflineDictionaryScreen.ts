/*
 * Holds the list by reference: assigning a new array notifies observers, while changing the old
 * one in place does not.
 */
import { observableRef } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableTransDictState } from "./ObservableTransDictState";

export class ObservableOfflineDictionaryScreen extends ObservableScreen {
  /** The translation dictionaries on offer. */
  @observableRef accessor listTransDict: readonly ObservableTransDictState[] = [];
}
