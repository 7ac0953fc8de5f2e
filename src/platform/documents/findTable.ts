/// <reference types="expo/types/metro-require" />
/**
 * What only some documents need, so that it comes in files of its own: the character tables of Chinese, Japanese and
 * Korean fonts, the decoders of scanned pages, and two fonts of signs.
 */
const tables = require.context(
  "../../../node_modules/pdfjs-dist",
  true,
  /\/(cmaps\/[^/]+\.bcmap|wasm\/(jbig2|openjpeg)\.wasm|standard_fonts\/Foxit(Dingbats|Symbol)\.pfb)$/,
);

/** What the bundler has made of a file of this name: its address in browsers, its number on phones. */
export function findTable<Asset extends string | number>(name: string): Asset {
  const path = tables.keys().find((key) => key.endsWith(`/${name}`));
  if (!path) throw new Error(`No document needs "${name}".`);
  return tables<Asset>(path);
}
