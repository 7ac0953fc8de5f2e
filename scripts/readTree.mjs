import { readFileSync } from "node:fs";
import { parse } from "@babel/parser";

/** What a file of TypeScript says, as a tree of nodes. */
export function readTree(file) {
  const plugins = ["typescript", "decorators", "decoratorAutoAccessors", ...(/x$/.test(file) ? ["jsx"] : [])];
  return parse(readFileSync(file, "utf8"), { sourceType: "module", plugins }).program;
}

/** Calls `visit` on every node; a node for which it answers false is not entered. */
export function walk(node, visit) {
  if (Array.isArray(node)) for (const entry of node) walk(entry, visit);
  else if (node && typeof node.type === "string" && visit(node) !== false)
    for (const value of Object.values(node)) if (value && typeof value === "object") walk(value, visit);
}
