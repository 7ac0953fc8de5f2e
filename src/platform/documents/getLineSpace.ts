const UNSPACED =
  /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Thai}\p{Script=Lao}\p{Script=Khmer}\p{Script=Myanmar}\u3000-\u303f\u30fb\u30fc\uff00-\uffef]/u;

/** What stands between two lines that are put together: nothing in scripts that write their words without spaces. */
export const getLineSpace = (before: string, after: string): string =>
  UNSPACED.test(before.slice(-1)) && UNSPACED.test(after.charAt(0)) ? "" : " ";
