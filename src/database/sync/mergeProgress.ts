import { isRecord } from "@/core/utils/isRecord";

/** Copies come from storage and from the service, so nothing in them is taken for granted. */
type Fields = Record<string, unknown>;

const toNumber = (value: unknown): number => (typeof value === "number" ? value : Number.NEGATIVE_INFINITY);
const getTime = ({ lastestUpdate }: Fields): number => Date.parse(String(lastestUpdate)) || 0;

/** The larger value of a member, where either copy has one. */
function pickLarger(name: string, earlier: Fields, later: Fields): Fields {
  const larger = Math.max(toNumber(earlier[name]), toNumber(later[name]));
  return Number.isFinite(larger) ? { [name]: larger } : {};
}

/** The members of both. Records that both have are joined by `join`; else the later value stays. */
function joinMembers(
  earlier: Fields,
  later: Fields,
  join: (earlier: Fields, later: Fields) => Fields,
): Fields {
  const joined = { ...earlier };
  for (const [name, value] of Object.entries(later)) {
    const other = earlier[name];
    if (value !== undefined) joined[name] = isRecord(other) && isRecord(value) ? join(other, value) : value;
  }
  return joined;
}

/** The position counts in the list of questions, so both come from the play that went further, with all it tells. */
function mergeLesson(earlier: Fields, later: Fields): Fields {
  const isEarlierFurther = toNumber(earlier.currentIndex) > toNumber(later.currentIndex);
  return {
    ...(isEarlierFurther ? earlier : later),
    ...((earlier.isFinish === true || later.isFinish === true) && { isFinish: true }),
    ...pickLarger("percent", earlier, later),
  };
}

const mergeUnit = (earlier: Fields, later: Fields): Fields =>
  joinMembers(earlier, later, (first, second) => joinMembers(first, second, mergeLesson));

/** One entry for each group. A course can gain a group, and its final exam stays passed all the same. */
export function mergeShortCuts<ShortCut extends Fields | { indexGroup: number; isFinalExam: boolean }>(
  shortCuts: readonly ShortCut[],
): ShortCut[] {
  const groups = new Map<unknown, ShortCut>();
  for (const shortCut of shortCuts)
    if (!groups.get(shortCut.indexGroup)?.isFinalExam) groups.set(shortCut.indexGroup, shortCut);
  return [...groups.values()];
}

const getShortCuts = ({ finishedShortCut }: Fields): Fields[] =>
  Array.isArray(finishedShortCut) ? finishedShortCut.filter(isRecord) : [];

/** Joins two copies of a course's progress, so that nothing the learner has reached in either is lost. */
export function mergeProgress<Progress extends Fields>(one: Progress, other: Progress): Progress {
  const [earlier, later] = getTime(one) > getTime(other) ? [other, one] : [one, other];
  const finishedShortCut = mergeShortCuts([...getShortCuts(one), ...getShortCuts(other)]);
  return {
    ...joinMembers(earlier, later, mergeUnit),
    ...pickLarger("courseTime", earlier, later),
    ...(finishedShortCut.length > 0 && { finishedShortCut }),
  } as Progress;
}
