import { readdirSync, readFileSync } from "node:fs";
import { basename, join, sep } from "node:path";
import { parse } from "@babel/parser";

const TEST = /\.(test|typetest|d)\.tsx?$|[\\/]testing[\\/]/;
/** React calls these. */
const BY_REACT = /^(render|component[A-Z]\w+|getDerived\w+)$/;
const COMMENT = /\/\*[\s\S]*?\*\/|^\s*\/\/.*$/gm;
const isFunction = (node) => /Function/.test(node?.type);

function* findAll(node, types) {
  if (!node || typeof node !== "object") return;
  if (types.includes(node.type)) yield node;
  for (const value of Object.values(node)) yield* findAll(value, types);
}

/**
 * What a class can do and nobody asks for, and what a view can be given and nobody gives, below the folder `source`.
 * Tests don't count. It goes by the names alone, which is quick and never wrong about what it finds: a name that
 * stands nowhere else is not used.
 */
export function findUnusedMembers(source) {
  const files = readdirSync(source, { recursive: true })
    .filter((name) => /\.tsx?$/.test(name) && !TEST.test(name))
    .map((name) => ({ name, code: readFileSync(join(source, name), "utf8") }))
    .map((file) => ({ ...file, text: file.code.replace(COMMENT, "") }));
  /** For each name, how often each file has it. */
  const places = new Map();
  for (const { name, text } of files)
    for (const [word] of text.matchAll(/[\w$]+/g)) {
      const counts = places.get(word) ?? places.set(word, new Map()).get(word);
      counts.set(name, (counts.get(name) ?? 0) + 1);
    }
  const members = [];
  for (const { name, code, text } of files) {
    if (!/\bclass\b|Props\b/.test(text)) continue;
    const plugins = [
      "typescript",
      "decorators",
      "decoratorAutoAccessors",
      ...(/x$/.test(name) ? ["jsx"] : []),
    ];
    const { program } = parse(code, { sourceType: "module", plugins });
    for (const { type, id, body } of findAll(program, ["ClassDeclaration", "TSInterfaceDeclaration"]))
      for (const { key, kind, value, optional, override, ...member } of body.body) {
        if (!id || !key?.name || override || BY_REACT.test(key.name)) continue;
        const file = name.split(sep).join("/");
        if (type === "ClassDeclaration") {
          if (kind !== "constructor" && (member.type === "ClassMethod" || isFunction(value)))
            members.push({ file, member: `${id.name}.${key.name}`, name: key.name });
        } else if (optional && /x$/.test(name) && /Props$/.test(id.name)) {
          const isGivenHere = new RegExp(`\\b${key.name}(=[{"]|: )`).test(text);
          if (places.get(key.name).size === 1 && !isGivenHere)
            members.push({ file, member: `${basename(name, ".tsx")}.${key.name}` });
        }
      }
  }
  const declared = Map.groupBy(members, ({ name }) => name);
  return members
    .filter(({ name }) => {
      if (!name) return true;
      const count = [...places.get(name).values()].reduce((sum, next) => sum + next);
      return count === declared.get(name).length;
    })
    .map(({ file, member }) => [file, member]);
}
