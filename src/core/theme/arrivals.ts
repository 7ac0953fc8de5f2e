import { createContext, useContext, useLayoutEffect, useRef } from "react";

/** Nobody waits longer for pictures. Then their places are seen, as for everything that loads. */
const PATIENCE = 300;

/** The pictures that something waits for before it enters. */
export class Arrivals {
  private count = 0;
  private onComplete: (() => void) | undefined;

  /** The answered function says that one has come, or is no longer wanted. */
  readonly expect = (): (() => void) => {
    let isOpen = true;
    this.count++;
    return () => {
      if (!isOpen) return;
      isOpen = false;
      if (--this.count === 0) this.onComplete?.();
    };
  };

  /** Runs `then` once, unless the answered function is called before. */
  whenComplete(then: () => void): () => void {
    const end = () => {
      clearTimeout(timer);
      this.onComplete = undefined;
    };
    const goOn = () => {
      end();
      then();
    };
    const timer = setTimeout(goOn, PATIENCE);
    this.onComplete = goOn;
    if (this.count === 0) goOn();
    return end;
  }
}

export const Expecting = createContext<Arrivals["expect"] | undefined>(undefined);

/** For a picture: what it belongs to enters only after the answered function was called. */
export function useArrival(isExpected = true): () => void {
  const expect = useContext(Expecting);
  const arrive = useRef<() => void>(undefined);
  useLayoutEffect(() => {
    arrive.current = isExpected ? expect?.() : undefined;
    return arrive.current;
  }, [expect, isExpected]);
  return () => arrive.current?.();
}
