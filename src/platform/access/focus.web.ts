import { useEffectEvent, useLayoutEffect, useRef } from "react";
import type { DialogOptions, ViewRef } from "./types";

export const getElement = (ref: ViewRef) => ref.current as unknown as HTMLElement | null;

const isInReach = (element: Element) => element.getClientRects().length > 0 && !element.closest("[inert]");

/** Leaves the focus to a field inside that has asked for it. */
export function focusArea(area: HTMLElement): void {
  if (area.contains(document.activeElement) && isInReach(document.activeElement as Element)) return;
  area.tabIndex = -1;
  // A whole page or dialog is no control, and gets no ring.
  area.style.outline = "none";
  area.focus({ preventScroll: true });
}

/** Goes back to a control, or to the area around it when that control is gone. */
export function returnFocus(control: Element | null | undefined, area: HTMLElement | null | undefined): void {
  if (control instanceof HTMLElement) control.focus({ preventScroll: true });
  if (area && document.activeElement !== control) focusArea(area);
}

export function useFocusTarget(subject?: unknown): ViewRef {
  const target: ViewRef = useRef(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each subject takes the focus anew
  useLayoutEffect(() => {
    const element = getElement(target);
    if (element) focusArea(element);
  }, [subject]);
  return target;
}

export function useFocusKeeper(subject: unknown): ViewRef {
  const target: ViewRef = useRef(null);
  const shown = useRef(subject);
  useLayoutEffect(() => {
    if (shown.current === subject) return;
    shown.current = subject;
    const element = getElement(target);
    if (element && document.activeElement === document.body) focusArea(element);
  }, [subject]);
  return target;
}

function keepTabInside(dialog: HTMLElement, event: KeyboardEvent): void {
  const stops = [...dialog.querySelectorAll<HTMLElement>("*")].filter(
    (element) => element.tabIndex >= 0 && !element.matches(":disabled") && isInReach(element),
  );
  const from = document.activeElement ?? dialog;
  const ahead = event.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
  if (dialog.contains(from) && stops.some((stop) => from.compareDocumentPosition(stop) & ahead)) return;
  event.preventDefault();
  stops.at(event.shiftKey ? -1 : 0)?.focus();
}

/** The last one that is in reach has the keys. */
const openDialogs = new Set<HTMLElement>();

export function useDialog({ close, isModal, subject }: DialogOptions): ViewRef {
  const target: ViewRef = useRef(null);
  // Read while drawing: a field of the dialog may take the focus before any effect runs.
  const opener = useRef(document.activeElement);

  const onKeyDown = useEffectEvent((dialog: HTMLElement, event: KeyboardEvent) => {
    if (event.defaultPrevented || event.isComposing) return;
    if (event.key !== "Tab" && event.key !== "Escape") return;
    if ([...openDialogs].findLast(isInReach) !== dialog) return;
    if (event.key === "Tab") return isModal ? keepTabInside(dialog, event) : undefined;
    if (!close) return;
    event.preventDefault();
    close();
  });

  useLayoutEffect(() => {
    const dialog = getElement(target);
    if (!dialog) return;
    const listener = (event: KeyboardEvent) => onKeyDown(dialog, event);
    const page = dialog.parentElement?.closest<HTMLElement>("[data-scene]");
    openDialogs.add(dialog);
    // On the way down: a text field keeps its keys from rising.
    window.addEventListener("keydown", listener, true);
    return () => {
      openDialogs.delete(dialog);
      window.removeEventListener("keydown", listener, true);
      // After the page has changed: until then the opener may be disabled, and another dialog may be opening.
      queueMicrotask(() => {
        if (document.activeElement === document.body) returnFocus(opener.current, page);
      });
    };
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each subject takes the focus anew
  useLayoutEffect(() => {
    const dialog = getElement(target);
    const { activeElement, body } = document;
    if (!dialog || dialog.contains(activeElement)) return;
    if (activeElement !== body) opener.current = activeElement;
    focusArea(dialog);
  }, [subject]);
  return target;
}
