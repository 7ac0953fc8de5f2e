/**
 * How long movements take, in milliseconds, and how they run: values for `transitionDuration` and
 * `transitionTimingFunction` of animated views.
 */
export const motion = {
  press: { duration: 100, curve: "ease-out" },
  leave: { duration: 200, curve: "ease-in-out" },
  enter: { duration: 250, curve: "ease-out" },
  page: { duration: 300, curve: "ease-out" },
  ring: { duration: 600, curve: "ease-out" },
  /** The only movement for those who asked for less of it. */
  fade: { duration: 150, curve: "ease-out" },
} as const;
