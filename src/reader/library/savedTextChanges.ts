import { observable } from "mobx";

/** Grows with every change of the saved texts, on whichever screen it was made. */
export const savedTextChanges = observable.box(0);
