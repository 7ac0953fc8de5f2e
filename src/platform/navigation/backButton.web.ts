import { Navigation } from "./Navigation";

/**
 * The browser has no back event, only a history to move in. So there is always at least one entry to go back
 * to for each thing that can be closed, and one more that keeps the learner in the app on the root.
 * Entries left over by screens closed in the app do no harm, as every step back closes whatever is in front.
 */
export function connectBackButton(): () => void {
  const entryOf = (state: unknown) => {
    const entry = (state as { entry?: unknown } | null)?.entry;
    return typeof entry === "number" ? entry : 0;
  };
  let entry = entryOf(history.state);

  const refill = () => {
    while (entry < Navigation.depth + 1) history.pushState({ entry: ++entry }, "");
  };
  const onPopState = (event: PopStateEvent) => {
    const next = entryOf(event.state);
    const isBack = next < entry;
    entry = next;
    if (isBack) Navigation.goBack();
    refill();
  };
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== "Escape" || event.isComposing || event.defaultPrevented) return;
    if (Navigation.frontLightBoxId !== undefined) Navigation.goBack();
  };

  refill();
  const unsubscribe = Navigation.subscribe(refill);
  window.addEventListener("popstate", onPopState);
  // Before a text field keeps the key from rising, and after the dialogs within a page had their turn.
  document.addEventListener("keydown", onKeyDown, true);
  return () => {
    unsubscribe();
    window.removeEventListener("popstate", onPopState);
    document.removeEventListener("keydown", onKeyDown, true);
  };
}
