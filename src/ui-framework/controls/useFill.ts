import { useCallback, useEffect, useRef, useState } from "react";
import { reducesMotion } from "../styles/animate";

const limit = (value: number) => Math.min(Math.max(value, 0), 100) || 0;

/** The share to draw now, on its way to `target`. `finish` goes there at once. */
export function useFill(target: number, duration: number): { value: number; finish(): void } {
  const goal = limit(target);
  const isMoving = duration > 0 && !reducesMotion();
  const [value, setValue] = useState(isMoving ? 0 : goal);
  const latest = useRef(value);
  const frame = useRef(0);

  const show = useCallback((next: number) => {
    latest.current = next;
    setValue(next);
  }, []);
  const finish = useCallback(() => {
    cancelAnimationFrame(frame.current);
    show(goal);
  }, [goal, show]);

  useEffect(() => {
    if (!isMoving) return show(goal);
    const from = latest.current;
    let start: number | undefined;
    const step = (now: number) => {
      start ??= now;
      const left = (1 - Math.min((now - start) / duration, 1)) ** 3;
      show(goal - (goal - from) * left);
      if (left > 0) frame.current = requestAnimationFrame(step);
    };
    frame.current = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame.current);
  }, [goal, duration, isMoving, show]);

  return { value, finish };
}
