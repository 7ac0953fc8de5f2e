/** Letters that only this language has among those that a learner has to do with. */
const LETTERS: Readonly<Record<string, RegExp>> = {
  vi: /[ăâđêôơưà-ãèéìíò-õùúýĩũạ-ỹ]/i,
  zh: /\p{Script=Han}/u,
  ja: /[\p{Script=Hiragana}\p{Script=Katakana}]/u,
  ko: /\p{Script=Hangul}/u,
  th: /\p{Script=Thai}/u,
  km: /\p{Script=Khmer}/u,
  lo: /\p{Script=Lao}/u,
  my: /\p{Script=Myanmar}/u,
  ar: /\p{Script=Arabic}/u,
  fa: /\p{Script=Arabic}/u,
  ur: /\p{Script=Arabic}/u,
  he: /\p{Script=Hebrew}/u,
  ru: /\p{Script=Cyrillic}/u,
  uk: /\p{Script=Cyrillic}/u,
  bg: /\p{Script=Cyrillic}/u,
  el: /\p{Script=Greek}/u,
  hi: /\p{Script=Devanagari}/u,
  bn: /\p{Script=Bengali}/u,
};

/** Chinese and Japanese write no gaps. */
const WORD = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]|[\p{L}\p{M}]+/gu;
const QUOTED = /“[^”]*”|"[^"]*"|「[^」]*」/g;

/** Which of the languages the text is in, as far as its letters tell; else the first. Quoted words may be of another. */
export function findSpokenLanguage(text: string, languageCodes: readonly string[]): string {
  const composed = text.normalize("NFC");
  const words = composed.replace(QUOTED, "").match(WORD) ?? composed.match(WORD) ?? [];
  const getLetters = (code: string) => LETTERS[code.split("-")[0] ?? ""];
  const found = languageCodes.find((code) => {
    const letters = getLetters(code);
    return letters && words.filter((word) => letters.test(word)).length * 3 >= Math.max(words.length, 1);
  });
  return found ?? languageCodes.find((code) => !getLetters(code)) ?? languageCodes[0] ?? "";
}
