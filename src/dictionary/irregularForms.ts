/**
 * Turns tables of words into rows with the base form first and its irregular forms after it, once,
 * when the module loads. "be was been" becomes three entries, of which getPossibleBases files
 * "was" and "been" under "be". Rows are split at a comma followed by white space, so line breaks
 * may fall there, but within a row exactly one space must part the words. A base may have several
 * rows, as "be" does. The plurals also match the ends of longer words if their base has more than
 * two letters: "housewives" leads to "housewife", while "ox" is left out.
 */
const parse = (table: string) =>
  table
    .trim()
    .split(/,\s+/)
    .map((row) => row.split(" "));

/** Base form, past, past participle. */
export const irregularVerbs = parse(`
  be was been, become became become, begin began begun, bend bent bent, bite bit bitten, blow blew blown,
  break broke broken, bring brought brought, build built built, burst burst burst, buy bought bought,
  catch caught caught, choose chose chosen, come came come, cost cost cost, creep crept crept, cut cut cut,
  deal dealt dealt, dig dug dug, do did done, draw drew drawn, drink drank drunk, drive drove driven,
  eat ate eaten, fall fell fallen, feed fed fed, feel felt felt, fight fought fought, find found found,
  fly flew flown, forbid forbade forbidden, forget forgot forgotten, forgive forgave forgiven,
  freeze froze frozen, get got gotten, give gave given, go went gone, grow grew grown, hang hung hung,
  have had had, hear heard heard, hide hid hidden, hit hit hit, hold held held, hurt hurt hurt,
  keep kept kept, kneel knelt knelt, know knew known, lay laid laid, lead led led, leave left left,
  lend lent lent, let let let, lie lay lain, light lit lit, lose lost lost, make made made,
  mean meant meant, meet met met, mistake mistook mistaken, overcome overcame overcome, pay paid paid,
  put put put, quit quit quit, read read read, ride rode ridden, ring rang rung, rise rose risen,
  run ran run, say said said, see saw seen, seek sought sought, sell sold sold, send sent sent, set set set,
  shake shook shaken, shine shone shone, shoot shot shot, show showed shown, shrink shrank shrunk,
  shut shut shut, sing sang sung, sink sank sunk, sit sat sat, sleep slept slept, slide slid slid,
  speak spoke spoken, spend spent spent, spin spun spun, spread spread spread, stand stood stood,
  steal stole stolen, stick stuck stuck, sting stung stung, strike struck struck, swear swore sworn,
  sweep swept swept, swim swam swum, swing swung swung, take took taken, teach taught taught,
  tear tore torn, tell told told, think thought thought, throw threw thrown,
  understand understood understood, upset upset upset, wake woke woken, wear wore worn,
  weave wove woven, weep wept wept, win won won, wind wound wound, withdraw withdrew withdrawn, write wrote written,
  arise arose arisen, awake awoke awoken, bear bore borne, beat beat beaten, bet bet bet, bid bid bid,
  bind bound bound, bleed bled bled, breed bred bred, broadcast broadcast broadcast, cast cast cast,
  cling clung clung, flee fled fled, fling flung flung, forecast forecast forecast, foresee foresaw foreseen,
  grind ground ground, mislead misled misled, misunderstand misunderstood misunderstood,
  overhear overheard overheard, override overrode overridden, oversee oversaw overseen,
  overtake overtook overtaken, overwrite overwrote overwritten, rebuild rebuilt rebuilt, repay repaid repaid,
  reset reset reset, rewrite rewrote rewritten, rid rid rid, sew sewed sewn, shed shed shed, speed sped sped,
  spit spat spat, split split split, spring sprang sprung, stink stank stunk, stride strode stridden,
  strive strove striven, swell swelled swollen, thrust thrust thrust, tread trod trodden,
  undergo underwent undergone, undertake undertook undertaken, undo undid undone, uphold upheld upheld,
  withhold withheld withheld, withstand withstood withstood, befall befell befallen,
  breastfeed breastfed breastfed, forsake forsook forsaken, input input input, misread misread misread,
  offset offset offset, outbid outbid outbid, outdo outdid outdone, outgrow outgrew outgrown, outrun outran outrun,
  overdo overdid overdone, overeat overate overeaten, overrun overran overrun, oversleep overslept overslept,
  overthrow overthrew overthrown, partake partook partaken, proofread proofread proofread, redo redid redone,
  remake remade remade, reread reread reread, retake retook retaken, rethink rethought rethought,
  rewind rewound rewound, slay slew slain, sling slung slung, slink slunk slunk, slit slit slit,
  smite smote smitten, sublet sublet sublet, unwind unwound unwound, wed wed wed, wring wrung wrung`);

/** The usual plural first. Words that end in these have it too: "housewife", "wisdom tooth", "reindeer". */
export const irregularPlurals = parse(`
  child children, foot feet, goose geese, half halves, knife knives, leaf leaves, life lives, loaf loaves,
  man men, mouse mice, ox oxen, person people persons, self selves, shelf shelves, tooth teeth, thief thieves,
  wife wives, wolf wolves, fish fish, sheep sheep, deer deer, series series, species species,
  potato potatoes, tomato tomatoes, hero heroes, echo echoes, mosquito mosquitoes, volcano volcanoes,
  tornado tornadoes, aircraft aircraft, bacterium bacteria, calf calves, chili chilies, criterion criteria, elf elves,
  hoof hooves, louse lice, index indexes indices, matrix matrices, dwarf dwarves, phenomenon phenomena, scarf scarves, stomach stomachs, vertex vertices`);

/** Other forms that no rule leads back to their base form. */
export const otherForms = parse(`
  be am, be is, be are, be were, be being, have has, do does, go goes, good better, good best, well better,
  bad worse, bad worst, far farther, far further, burn burnt, dream dreamt, lean leant, leap leapt,
  learn learnt, prove proven, smell smelt, spell spelt, spill spilt, spoil spoilt,
  hang hanged, lie lied, dive dove, plead pled, sneak snuck, dwell dwelt, knit knit, mow mown, sow sown, saw sawn, shear shorn,
  panic panicked, panic panicking, picnic picnicked, picnic picnicking, mimic mimicked, mimic mimicking, traffic trafficking`);
