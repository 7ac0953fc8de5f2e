import type { DocumentTouch } from "../types";

/** A finger that moves less than this stays where it is. */
const SLACK = 10;
const LONG = 350;

interface Gestures {
  /** Points are those of the window. */
  touch(kind: DocumentTouch["kind"], x: number, y: number): void;
  zoom(factor: number, x: number, y: number): void;
}

const getSpread = ({ 0: one, 1: other }: TouchList) =>
  one && other
    ? {
        distance: Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY),
        x: (one.clientX + other.clientX) / 2,
        y: (one.clientY + other.clientY) / 2,
      }
    : undefined;

/** Tells a tap, a held finger and two spreading fingers from the scrolling, which stays the browser's. */
export function watchGestures(frame: HTMLElement, { touch, zoom }: Gestures, signal: AbortSignal): void {
  let finger: { x: number; y: number; isHeld: boolean } | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let distance = 0;
  const on = <Type extends keyof HTMLElementEventMap>(
    type: Type,
    listen: (event: HTMLElementEventMap[Type]) => void,
  ) => frame.addEventListener(type, listen, { signal, passive: false });
  const end = () => {
    clearTimeout(timer);
    if (finger?.isHeld) touch("release", finger.x, finger.y);
    finger = undefined;
  };
  signal.addEventListener("abort", () => clearTimeout(timer));

  on("pointerdown", ({ isPrimary, button, target, clientX: x, clientY: y }) => {
    end();
    // The frame itself is its scroll bars and the margin beside the pages.
    if (!isPrimary || button !== 0 || target === frame) return;
    const down = { x, y, isHeld: false };
    finger = down;
    timer = setTimeout(() => {
      down.isHeld = true;
      touch("hold", x, y);
    }, LONG);
  });
  on("pointermove", ({ clientX: x, clientY: y }) => {
    if (finger?.isHeld) touch("drag", x, y);
    else if (finger && Math.hypot(x - finger.x, y - finger.y) > SLACK) end();
  });
  on("pointerup", () => {
    if (finger && !finger.isHeld) touch("tap", finger.x, finger.y);
    end();
  });
  on("pointercancel", end);
  on("pointerleave", end);
  on("contextmenu", (event) => event.preventDefault());

  on("touchstart", ({ touches }) => {
    distance = getSpread(touches)?.distance ?? 0;
  });
  on("touchmove", (event) => {
    const spread = getSpread(event.touches);
    if ((spread || finger?.isHeld) && event.cancelable) event.preventDefault();
    if (spread && distance > 0) zoom(spread.distance / distance, spread.x, spread.y);
    distance = spread?.distance ?? 0;
  });
  // This is how browsers tell of two fingers on a touch pad.
  on("wheel", (event) => {
    if (!event.ctrlKey) return;
    event.preventDefault();
    zoom(Math.exp(-event.deltaY / 200), event.clientX, event.clientY);
  });
}
