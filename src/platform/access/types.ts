import type { ComponentRef, RefObject } from "react";
import type { View, ViewProps } from "react-native";

export type ViewRef = RefObject<ComponentRef<typeof View> | null>;

/** Where on the screen a word was chosen, by whatever means. */
export interface WordPress {
  nativeEvent: { pageX: number; pageY: number };
}

export interface PressableWord {
  word: string;
  onPress(press: WordPress): void;
}

export interface DialogOptions {
  close?(): void;
  /** What lies beside the dialog is out of reach while it is open. */
  isModal: boolean;
  /** When it changes, the dialog counts as opened anew. */
  subject?: unknown;
}

/** What keyboards and screen readers need beyond roles and labels. */
export interface Access {
  /** Lets every control answer the keys of its role, until the returned function is called. */
  connect(): () => void;
  /** For the view that takes the focus when it appears, and again whenever its subject changes. */
  useFocusTarget(subject?: unknown): ViewRef;
  /** For a view whose content is replaced with its subject: it takes the focus only if that went with the old one. */
  useFocusKeeper(subject: unknown): ViewRef;
  /** For a dialog within a page: it takes the focus, closes on Escape and gives the focus back. */
  useDialog(options: DialogOptions): ViewRef;
  /** The properties of a text whose words can be chosen one by one. */
  useWords(words: readonly PressableWord[]): object;
  /** The properties of each of those words. */
  wordProps: object;
  /** For a text too long for a view per word, which marks the word itself: the properties of the view around it. */
  getCursorProps(onStep: (by: 1 | -1) => void, onChoose: () => void): ViewProps;
  /** The properties of each line of such a text. Its words are asked for only where they are needed. */
  getLineProps(getWords: () => readonly { word: string; onPress(): void }[]): object;
  /** The properties of a slider that can be moved without dragging. */
  getSliderProps(onStep: (by: 1 | -1) => void): ViewProps;
}
