import type { TextItem } from "./pdf";

type Piece = Pick<TextItem, "str" | "hasEOL" | "transform" | "width" | "height">;

/** What stands in one line, without a wide gap in between. */
interface Segment<Item> {
  pieces: Item[];
  left: number;
  right: number;
}

/** From this many heights of its letters on, a gap is none between two words. */
const GAP = 1.2;
/** A column is at least that many heights wide. */
const NARROWEST = 8;
/** So many lines must begin at an edge. */
const FEWEST = 4;
/** The letters of a line of prose, on average. Cells of tables have fewer. */
const LETTERS = 16;
const WIDE = /[\u2e80-\uffef]/g;

function toRows<Item extends Piece>(pieces: readonly Item[], height: number): Segment<Item>[][] {
  const rows: Segment<Item>[][] = [];
  let baseline = 0;
  for (const piece of pieces) {
    const [left, bottom]: [number, number] = [piece.transform[4], piece.transform[5]];
    const right = left + piece.width;
    const row = rows.at(-1);
    const segment = row?.at(-1);
    // Spaces, and what only tells that a line has ended, stand anywhere.
    if (!piece.str.trim() && segment) segment.pieces.push(piece);
    else if (row && segment && Math.abs(bottom - baseline) < height / 2 && left > segment.left) {
      if (left - segment.right > height * GAP) row.push({ pieces: [piece], left, right });
      else {
        segment.pieces.push(piece);
        segment.right = right;
      }
    } else {
      rows.push([{ pieces: [piece], left, right }]);
      baseline = bottom;
    }
  }
  return rows;
}

/** The left edges of the columns but the first: there, many lines begin behind a gap. */
function findEdges<Item>(rows: readonly Segment<Item>[][], height: number): number[] {
  const lefts = rows.flatMap((row) => row.slice(1).map(({ left }) => left)).sort((one, other) => one - other);
  const edges: number[] = [];
  let last = Math.min(...rows.flat().map(({ left }) => left));
  for (const left of lefts) {
    const count = lefts.filter((other) => other >= left && other - left < height / 2).length;
    if (count < FEWEST || left - last < height * NARROWEST) continue;
    edges.push(left - height / 2);
    last = left;
  }
  return edges;
}

/** Whether most of the lines are long, and nearly equally so. */
function isProse<Item extends Piece>(column: readonly Segment<Item>[]): boolean {
  const text = column.flatMap(({ pieces }) => pieces.map(({ str }) => str.trim())).join("");
  const widths = column.map(({ left, right }) => right - left);
  const full = Math.max(...widths) * 0.7;
  return (
    text.length + (text.match(WIDE)?.length ?? 0) >= column.length * LETTERS &&
    widths.filter((width) => width >= full).length > column.length / 2
  );
}

/** The file goes on in the next column, where a reader begins a new line. */
const endLine = <Item extends Piece>({ pieces }: Segment<Item>): Item[] =>
  pieces.some(({ hasEOL }) => hasEOL) ? pieces : [...pieces, { ...pieces.at(-1)!, str: "", hasEOL: true }];

/**
 * Some files hold a page with columns row by row, across all of them: here they are put one after the other. What a
 * file holds column by column stays as it is, and so do the rows of tables.
 */
export function readColumns<Item extends Piece>(pieces: readonly Item[]): Item[] {
  const heights = pieces.flatMap(({ str, height }) => (str.trim() ? [height] : [])).sort((a, b) => a - b);
  const height = heights[Math.floor(heights.length / 2)] ?? 0;
  const rows = toRows(pieces, height);
  const edges = rows.length < FEWEST ? [] : findEdges(rows, height);
  if (edges.length === 0) return [...pieces];

  const toColumns = (segments: readonly Segment<Item>[]) =>
    [...edges, Number.POSITIVE_INFINITY].map((to, index) =>
      segments.filter(({ left }) => left < to && left >= (edges[index - 1] ?? Number.NEGATIVE_INFINITY)),
    );
  // What runs across the columns, or stands between them, such as a heading or a page's number, parts what is read above it from what is read below.
  const blocks: Segment<Item>[][] = [[]];
  const across = new Set<Segment<Item>[]>();
  for (const row of rows) {
    const isAcross = row.some(({ left, right }) =>
      edges.some((edge) => left < edge && right > edge - height / 2),
    );
    if (isAcross) {
      across.add(row);
      blocks.push(row, []);
    } else blocks.at(-1)!.push(...row);
  }
  const inColumns = toColumns(blocks.filter((block) => !across.has(block)).flat());
  if (!inColumns.every((column) => column.length >= FEWEST && isProse(column))) return [...pieces];
  return blocks.flatMap((block) =>
    across.has(block) ? block.flatMap((segment) => segment.pieces) : toColumns(block).flat().flatMap(endLine),
  );
}
