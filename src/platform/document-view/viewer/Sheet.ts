import type { PDFDocumentProxy, PDFPageProxy, RenderTask } from "pdfjs-dist";
import { DocumentPageText } from "./DocumentPageText";

type PdfLibrary = typeof import("../../documents/pdf");

export interface OpenDocument {
  library: PdfLibrary;
  pdf: PDFDocumentProxy;
  /** Width by height of the first page, which stands for those that were not read yet. */
  ratio: number;
}

/** Web views of phones refuse larger pictures, or run out of memory with a few of them. */
const MOST_PIXELS = 8_000_000;

/** One page. It holds its picture and its text only while it is in sight, or near. */
export class Sheet {
  readonly element = document.createElement("div");
  text: DocumentPageText | undefined;
  private page: PDFPageProxy | undefined;
  private canvas: HTMLCanvasElement | undefined;
  private rendering: RenderTask | undefined;
  /** The width for which it is drawn, or being drawn. */
  private width = 0;
  /** Counts the drawings, so that one that was overtaken ends. */
  private turn = 0;

  constructor(
    private readonly source: OpenDocument,
    readonly number: number,
  ) {
    this.element.className = "pdf-page";
    this.element.dataset.page = String(number);
    this.element.style.aspectRatio = String(source.ratio);
  }

  async draw(width: number): Promise<void> {
    if (width === this.width) return;
    this.width = width;
    const turn = ++this.turn;
    this.rendering?.cancel();
    try {
      const page = await this.source.pdf.getPage(this.number);
      const text = this.text ?? (await DocumentPageText.create(this.source.library, page));
      if (turn !== this.turn) return;
      [this.page, this.text] = [page, text];
      const size = page.getViewport({ scale: 1 });
      this.element.style.aspectRatio = String(size.width / size.height);
      this.element.style.setProperty("--total-scale-factor", String((width / size.width) * page.userUnit));
      this.element.append(text.element);
      const sharp = (width * devicePixelRatio) / size.width;
      const viewport = page.getViewport({
        scale: Math.min(sharp, Math.sqrt(MOST_PIXELS / (size.width * size.height))),
      });
      const canvas = document.createElement("canvas");
      [canvas.width, canvas.height] = [viewport.width, viewport.height];
      this.rendering = page.render({ canvas, viewport });
      await this.rendering.promise;
      if (turn === this.turn) this.setCanvas(canvas);
    } catch (failure) {
      if (turn === this.turn) throw failure;
    }
  }

  clear(): void {
    if (this.width === 0) return;
    this.width = 0;
    this.turn++;
    this.rendering?.cancel();
    this.setCanvas(undefined);
    this.text?.element.remove();
    this.text = undefined;
    this.page?.cleanup();
  }

  private setCanvas(canvas: HTMLCanvasElement | undefined): void {
    if (this.canvas) {
      this.canvas.remove();
      // Safari gives the memory back only then.
      this.canvas.width = 0;
    }
    this.canvas = canvas;
    if (canvas) this.element.prepend(canvas);
  }
}
