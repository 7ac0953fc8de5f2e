import { layoutPages, type PageSize } from "./layoutPages";
import type { TextPage } from "./TextPage";

/** Half a frame: gestures and animations go on while a book is laid out. */
const TURN = 8;

/** Lays a text out without holding up the screen. Returns what gives it up. */
export function layoutInTurns(
  text: string,
  size: PageSize,
  onFinish: (pages: readonly TextPage[]) => void,
): () => void {
  const pages: TextPage[] = [];
  const rest = layoutPages(text, size);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const work = () => {
    const end = performance.now() + TURN;
    do {
      const { value, done } = rest.next();
      if (done || !value) {
        onFinish(pages);
        return;
      }
      pages.push(value);
    } while (performance.now() < end);
    timer = setTimeout(work, 0);
  };
  work();
  return () => clearTimeout(timer);
}
