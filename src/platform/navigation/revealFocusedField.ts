import { TextInput } from "react-native";

const MARGIN = 16;

interface Laid {
  parentElement: Laid | null;
  scrollTop: number;
  scrollHeight: number;
  clientHeight: number;
  getBoundingClientRect(): { top: number; bottom: number };
  /** Only scroll views have it. */
  scrollTo?(place: { y: number }): void;
}

/** Scrolls to the field that is typed into. iOS leaves it wherever it is when its scroll view gets shorter. */
export function revealFocusedField(): void {
  const field: Laid | undefined = TextInput.State.currentlyFocusedInput();
  let list = field?.parentElement;
  while (list && !(list.scrollTo && list.scrollHeight > list.clientHeight)) list = list.parentElement;
  if (!field || !list) return;

  const { top, bottom } = field.getBoundingClientRect();
  const frame = list.getBoundingClientRect();
  // A field that is taller than the room keeps its beginning in view.
  const way = Math.min(bottom + MARGIN - frame.bottom, top - frame.top);
  if (way > 0) list.scrollTo?.({ y: list.scrollTop + way });
}
