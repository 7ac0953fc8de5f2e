/** Reads "5 - 10", the header that tells how many questions were asked and how many are allowed. */
export const parseNumQuery = (header: string | null | undefined): (number | string)[] =>
  header
    ? header.split(" - ").map((piece) => {
        const text = piece.trim();
        return text !== "" && !Number.isNaN(Number(text)) ? Math.trunc(Number(text)) : text;
      })
    : [];
