/** As a number, which a buffer finds far faster than a text. */
const lineBreak = 10;

/** Where the first line whose key is not below the given one starts, in a file that is sorted by these keys. */
export function findLine(file: Buffer, key: string, keyOf: (line: string) => string): number {
  let low = 0;
  let high = file.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    const start = middle === 0 ? 0 : file.lastIndexOf(lineBreak, middle - 1) + 1;
    const line = readLine(file, start);
    if (keyOf(line) < key) low = start + line.length + 1;
    else high = start;
  }
  return low;
}

export function readLine(file: Buffer, start: number): string {
  const end = file.indexOf(lineBreak, start);
  return file.toString("latin1", start, end < 0 ? file.length : end);
}
