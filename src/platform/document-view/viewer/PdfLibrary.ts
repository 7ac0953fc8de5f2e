/** Handed in, since browsers load it only when a document is opened. */
export type PdfLibrary = typeof import("pdfjs-serverless");
