/*
 * Moves a shown number towards its goal frame by frame, or sets it directly when there is no
 * duration or motion is reduced.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { reducesMotion } from "../styles/animate";

/**
 * `|| 0` turns NaN into 0.
 */
const limit = (value: number) => Math.min(Math.max(value, 0), 100) || 0;

/** The number to show now, on its way from `start` to `goal`. `finish` goes there at once. */
export function useRun(goal: number, duration: number, start = 0): { value: number; finish(): void } {
  const isMoving = duration > 0 && !reducesMotion();
  const [value, setValue] = useState(isMoving ? start : goal);
  // Lets a new goal start from the number now shown without making the effect depend on it.
  const latest = useRef(value);
  const frame = useRef(0);

  const show = useCallback((next: number) => {
    latest.current = next;
    setValue(next);
  }, []);
  const finish = useCallback(() => {
    // A frame still waiting would overwrite the goal.
    cancelAnimationFrame(frame.current);
    show(goal);
  }, [goal, show]);

  useEffect(() => {
    if (!isMoving) return show(goal);
    const from = latest.current;
    let begin: number | undefined;
    const step = (now: number) => {
      begin ??= now;
      // Falls from 1 to 0, fast at first: halfway it is 0.125, so a run from 0 to 80 already shows
      // 70.
      const left = (1 - Math.min((now - begin) / duration, 1)) ** 3;
      show(goal - (goal - from) * left);
      if (left > 0) frame.current = requestAnimationFrame(step);
    };
    frame.current = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame.current);
  }, [goal, duration, isMoving, show]);

  return { value, finish };
}

/** The share to draw now, in percent. */
export const useFill = (target: number, duration: number) => useRun(limit(target), duration);
