/** British endings with the American ones. What comes before keeps "four" from "for", and "scoured" from "scored". */
const endings: readonly (readonly [british: RegExp, american: string])[] = [
  [/(?<=\p{L}{2})(?<!^sc)our(?=$|s$|ed$|ing$|ful|less|able|ably|ite|er|ist|hood|ly$|y$)/u, "or"],
  [/(?<=\p{L}[bt])re(?=$|s$|d$)/u, "er"],
  [/(?<=\p{L}{3})is(?=e$|ed$|es$|er$|ers$|ing$|able$|ation|ational)/u, "iz"],
  [/(?<=\p{L}{3})ys(?=e$|ed$|es$|er$|ers$|ing$)/u, "yz"],
  [/(?<=\p{L}{3})ogue(?=$|s$)/u, "og"],
  [/(?<=[aeiou]\p{L}*[^aeiou][aeiou])ll(?=ed$|ing$|er$|ers$|or$|ors$|ous$)/u, "l"],
];

/**
 * Whole words whose change the endings do not cover. Each pair is cut at its one blank after
 * trimming, so an entry must be two single words, British first. Plurals in s need no entry of
 * their own.
 */
const words = new Map(
  `aeroplane airplane, ageing aging, aluminium aluminum, anaemia anemia, anaesthetic anesthetic,
  archaeology archeology, artefact artifact, axe ax, cheque check, cosy cozy, counselling counseling, defence defense,
  diarrhoea diarrhea, distil distill, doughnut donut, draught draft, encyclopaedia encyclopedia, enrol enroll,
  enrolment enrollment, foetus fetus, fuelled fueled, fulfil fulfill, fulfilment fulfillment, grey gray,
  instalment installment, jewellery jewelry, judgement judgment, kerb curb, licence license, liquorice licorice,
  manoeuvre maneuver, mould mold, moustache mustache, mum mom, mummy mommy, offence offense, orthopaedic orthopedic,
  paediatric pediatric, paediatrician pediatrician, plough plow, practise practice, pretence pretense,
  programme program, pyjamas pajamas, sceptical skeptical, skilful skillful, sulphur sulfur, tyre tire,
  whisky whiskey, wilful willful, woollen woolen`
    .split(",")
    .map((pair) => pair.trim().split(" ") as [british: string, american: string]),
);

/** A word as Americans spell it, in small letters: British and American spellings become the same. */
export function foldEnglishSpelling(word: string): string {
  // The table and the endings know small letters only.
  const lower = word.toLowerCase();
  // The lazy first part leaves a final s to the second: "cheques" gives "cheque" and "s", then
  // "check" and "checks".
  const [, singular = "", plural = ""] = /^(.*?)(s?)$/.exec(lower) ?? [];
  // The whole word goes first, because "pyjamas" is listed with its own s.
  const known = words.get(lower) ?? words.get(singular)?.concat(plural);
  // Each rule works on the result of the one before. "colours" turns into "colors", while "four"
  // stays, having one letter before "our" where two are needed.
  return known ?? endings.reduce((text, [british, american]) => text.replace(british, american), lower);
}
