import type { TextRange } from "@/core/text/TextRange";
import { mark } from "./marks";
import { PageText } from "./PageText";
import { postToApp } from "./postToApp";
import { showRange } from "./showRange";

/** Where the page itself says that its text is. */
export const getReadableRoot = (): Element =>
  document.querySelector("article, main, [role=main]") ?? document.body;

/** Hands the paragraphs of the page to the app, which speaks them, and marks the spoken word. */
export class PageReading {
  private page: PageText | undefined;
  private piece: TextRange = { start: 0, end: 0 };

  /** Begins at the looked-up word, else at the first line that can be seen. */
  start(from?: Range): void {
    const root = getReadableRoot();
    const isInside = from && root.contains(from.startContainer);
    this.page = new PageText(from && !isInside ? document.body : root);
    const start = from && this.page.find(from.startContainer, from.startOffset);
    this.read(start ?? this.page.findVisible());
  }

  next(): void {
    if (this.page) this.read(this.piece.end + 1);
  }

  markWord(start: number, end: number): void {
    if (!this.page) return;
    const range = this.page.toRange({ start: this.piece.start + start, end: this.piece.start + end });
    mark("nr-word-highlight", range);
    showRange(range);
  }

  clear(): void {
    mark("nr-word-highlight");
  }

  private read(from: number): void {
    const { text = "" } = this.page ?? {};
    let start = from;
    while (start < text.length && !text.charAt(start).trim()) start++;
    const end = text.indexOf("\n", start);
    this.piece = { start, end: end < 0 ? text.length : end };
    if (start < text.length) {
      postToApp("PLAY_WORD", { text: text.slice(start, this.piece.end) });
    } else {
      this.clear();
      postToApp("FINISH_READ_AUDIO");
    }
  }
}
