interface Options {
  /** Takes missing parts for zeros: 1.2 is 1.2.0. */
  zeroExtend?: boolean;
}

/** 1 when the first version is later, -1 when it is earlier, 0 when both are the same, NaN for what is none. */
export function compareVersions(a: string, b: string, { zeroExtend }: Options = {}): number {
  if (!a || !b) return -1;
  const [left, right] = [a.split("."), b.split(".")];
  if (![...left, ...right].every((part) => /^\d+$/.test(part))) return Number.NaN;
  if (zeroExtend) {
    const length = Math.max(left.length, right.length);
    for (const parts of [left, right]) while (parts.length < length) parts.push("0");
  }
  for (const [index, part] of left.entries()) {
    const other = right[index];
    if (other === undefined) return 1;
    const isLater = Number(part) > Number(other);
    const isEarlier = Number(part) < Number(other);
    if (isLater || isEarlier) return isLater ? 1 : -1;
  }
  return left.length === right.length ? 0 : -1;
}
