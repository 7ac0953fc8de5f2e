/** Reads the phrases that the AI lists, one a line, with or without marks before them and explanations after them. */
export function getTextIdiomsResponse(message: string): { idioms: string[] } {
  const idioms = message
    .split("\n")
    .map((line) => line.trim().replace(/(?::|\s[-–—(=]).*$/, ""))
    .map((line) => line.replace(/^\s*(?:[-*•]|\d+[.)])?\s*["“'‘]?|["”'’]?[.,]?["”'’]?\s*$/g, ""))
    .filter(Boolean);
  return { idioms: [...new Set(idioms)] };
}
