export type Entrance = "slide" | "rise" | "fade";

const MOTIONS: Record<Entrance, { from: Keyframe; duration: number }> = {
  slide: { from: { opacity: 0, transform: "translateX(48px)" }, duration: 300 },
  rise: { from: { opacity: 0, transform: "translateY(64px)" }, duration: 300 },
  fade: { from: { opacity: 0 }, duration: 250 },
};
const REDUCED = { from: { opacity: 0 }, duration: 150 };

const entranceOf = (scene: HTMLElement) => scene.dataset.entrance as Entrance | undefined;

function play(scene: HTMLElement, way: "in" | "out"): Promise<unknown> | undefined {
  const entrance = entranceOf(scene);
  if (!entrance) return undefined;
  const isReduced = matchMedia("(prefers-reduced-motion: reduce)").matches;
  const { from, duration } = isReduced ? REDUCED : MOTIONS[entrance];
  const frames = way === "in" ? [from, {}] : [{}, from];
  return scene.animate(frames, { duration, easing: "ease-out" }).finished;
}

/** Moves the scenes of one stack in over those before them, and out again. */
export class SceneMover {
  #stack: HTMLElement | null = null;
  #scenes: HTMLElement[] = [];
  #shown: HTMLElement[] = [];
  /** An element that leaves the page forgets how far it was scrolled. */
  #scrolled = new WeakMap<Element, ScrollToOptions>();

  attach(stack: HTMLElement | null): () => void {
    this.#stack = stack;
    const remember = ({ target }: Event) => {
      if (target instanceof Element)
        this.#scrolled.set(target, { left: target.scrollLeft, top: target.scrollTop, behavior: "instant" });
    };
    stack?.addEventListener("scroll", remember, true);
    return () => stack?.removeEventListener("scroll", remember, true);
  }

  /** To be called when the scenes have changed, before they are painted. */
  move(): void {
    const scenes = [...(this.#stack?.querySelectorAll<HTMLElement>(":scope > [data-scene]") ?? [])];
    const shown = scenes.filter((scene) => scene.dataset.scene === "shown");
    const opened = shown.filter((scene) => !this.#scenes.includes(scene));
    const gone = this.#shown.filter((scene) => !shown.includes(scene));
    this.#scenes = scenes;
    this.#shown = shown;

    const hasEntered = Promise.allSettled(opened.map((scene) => play(scene, "in")));
    const newPage = opened.find((scene) => entranceOf(scene) !== "fade");
    for (const scene of gone) {
      if (scene.isConnected) {
        scene.style.display = "flex";
        void hasEntered.then(() => scene.style.removeProperty("display"));
      } else if (entranceOf(scene) !== "fade") {
        // A light box has moved out by itself before it closes.
        this.#putBack(scene, opened[0]);
        void (newPage ? hasEntered : Promise.allSettled([play(scene, "out")])).then(() => scene.remove());
      }
    }
  }

  /** A closed screen must stop at once, so only the elements that it has left behind stay for the motion. */
  #putBack(scene: HTMLElement, below: HTMLElement | undefined): void {
    delete scene.dataset.scene;
    scene.inert = true;
    scene.ariaHidden = "true";
    // They would load anew, or play on.
    for (const frame of scene.querySelectorAll("iframe")) frame.remove();
    for (const media of scene.querySelectorAll<HTMLMediaElement>("video, audio")) media.pause();
    this.#stack?.insertBefore(scene, below ?? null);
    for (const element of scene.querySelectorAll("*")) {
      const place = this.#scrolled.get(element);
      // React Native for the web gives its lists a `scrollTo` with other parameters.
      if (place) Element.prototype.scrollTo.bind(element)(place);
    }
  }
}
