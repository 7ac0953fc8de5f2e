type Table = Readonly<Record<string, string>>;

/** By ARPAbet code, without its stress digit. Two letters only look like those of the IPA, and are spelt out. */
const ipaMap: Table = {
  AA: "a",
  AE: "æ",
  AH: "ə",
  AO: "ɔ",
  AW: "aʊ",
  AY: "aɪ",
  B: "b",
  CH: "\u0288ʃ",
  D: "d",
  DH: "ð",
  EH: "\u03B5",
  ER: "ɜ`",
  EY: "eɪ",
  F: "f",
  G: "g",
  HH: "h",
  IH: "ɪ",
  IY: "i",
  JH: "dʒ",
  K: "k",
  L: "l",
  M: "m",
  N: "n",
  NG: "ŋ",
  OW: "oʊ",
  OY: "ɔɪ",
  P: "p",
  R: "ɹ",
  S: "s",
  SH: "ʃ",
  T: "t",
  TH: "θ",
  UH: "ʊ",
  UW: "u",
  V: "v",
  W: "w",
  Y: "j",
  Z: "z",
  ZH: "ʒ",
  SIL: " ",
};

const voiced = Object.entries(ipaMap).filter(([, letters]) => letters.trim());
const getFileName = (code: string) => `${code.toLowerCase()}.wav`;

/** The file of each phoneme's sound, by its code. */
const mapCMU: Table = Object.fromEntries(voiced.map(([code]) => [code, getFileName(code)]));
/** The same by its letters. */
const audioName: Table = Object.fromEntries(voiced.map(([code, letters]) => [letters, getFileName(code)]));

const isCode = (piece: string) => Object.hasOwn(ipaMap, piece);

/** Whether there is anything in the text that `cmuToIpa` would write as IPA. */
const checkIsIpa = (text: string): boolean => text.split(/\s+/).some(isCode);

/** "HH AH L OW" gives "həloʊ". What is no code stays as it is. */
function cmuToIpa(codes = ""): string {
  const letters = codes.split(/\s+/).map((piece) => (isCode(piece) ? ipaMap[piece] : piece));
  return letters.join(checkIsIpa(codes) ? "" : " ");
}

export const cmuIpaHelper = { ipaMap, cmuToIpa, checkIsIpa, audioName, mapCMU };
