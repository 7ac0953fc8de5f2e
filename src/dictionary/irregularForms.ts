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
  withhold withheld withheld`);

export const irregularPlurals = parse(`
  child children, foot feet, goose geese, half halves, knife knives, leaf leaves, life lives, loaf loaves,
  man men, mouse mice, ox oxen, person people, self selves, shelf shelves, tooth teeth, thief thieves,
  wife wives, wolf wolves, woman women, fish fish, sheep sheep, deer deer, series series, species species,
  potato potatoes, tomato tomatoes, hero heroes, echo echoes, analysis analyses, crisis crises,
  aircraft aircraft, axis axes, bacterium bacteria, businessman businessmen, calf calves, chairman chairmen,
  criterion criteria, fisherman fishermen, gentleman gentlemen, grandchild grandchildren,
  hypothesis hypotheses, matrix matrices, phenomenon phenomena, policeman policemen, salesman salesmen,
  scarf scarves, spokesman spokesmen, stomach stomachs, thesis theses, vertex vertices`);

/** Other forms that no rule leads back to their base form. */
export const otherForms = parse(`
  be am, be is, be are, be were, be being, have has, do does, go goes, good better, good best, well better,
  bad worse, bad worst, far farther, far further, burn burnt, dream dreamt, lean leant, leap leapt,
  learn learnt, prove proven, smell smelt, spell spelt, spill spilt, spoil spoilt, index indices,
  hang hanged, lie lied`);
