// Every text given to defineStrings must stand in all languages, with the same placeholders, and be used.
// Vietnamese keeps to one spelling and one voice.
import { readdirSync } from "node:fs";
import { dirname, join, relative, resolve } from "node:path";
import { readTree, walk } from "./readTree.mjs";

const root = resolve(import.meta.dirname, "..");

/**
 * Both passes below need the syntax trees, and findTable looks up imported files here too, so all
 * are read first. The pattern takes lookup.ts and Button.tsx, but neither lookup.test.ts nor
 * types.d.ts.
 */
const trees = new Map();
for (const name of readdirSync(join(root, "src"), { recursive: true })) {
  if (!/(?<!\.test|\.d)\.tsx?$/.test(name)) continue;
  const file = join(root, "src", name);
  trees.set(file, readTree(file));
}

/** A table stands in the call itself or is imported from a file of its own. */
function findTable(file, node) {
  if (node?.type !== "Identifier") return node;
  const isNamed = ({ local }) => local.name === node.name;
  // An import of "./texts/vi" in src/home/strings.ts leads to src/home/texts/vi.ts. Without an
  // import, the table is looked for in the file itself. The table must have the same name in both
  // files, as the search goes by the local name.
  const source = trees.get(file).body.find((entry) => entry.specifiers?.some(isNamed))?.source?.value;
  const home = source ? `${resolve(dirname(file), source)}.ts` : file;
  let table;
  walk(trees.get(home), ({ type, id, init }) => {
    if (type === "VariableDeclarator" && id.name === node.name) table = init;
  });
  return table;
}

/**
 * A plain key such as vi has a name, a quoted one such as "zh-Hans" a value.
 */
const nameOf = ({ key }) => key.name ?? key.value;
/**
 * Order and repetition don't matter: "{1} of {0}, {1}" gives "{0},{1}". A text without
 * placeholders gives an empty string.
 */
const placeholders = (text) => [...new Set(text.match(/\{\d+\}/g))].sort().join();

/** Both ways are good Vietnamese, but side by side they look careless. */
const VIETNAMESE_STYLE = [
  [/(?<!q)(o[àáảãạèéẻẽẹ]|u[ỳýỷỹỵ])(?!\p{L})/iu, 'puts the tone mark last: write "xóa", "khỏe", "hủy"'],
  [/chúng tôi/i, 'calls the makers "chúng tôi": write "chúng mình"'],
];

const problems = [];
const holders = [];
const tables = new Set();
for (const [file, tree] of trees) {
  const report = (problem) => problems.push(`${relative(root, file)}: ${problem}`);
  walk(tree, ({ type, id, init }) => {
    if (type !== "VariableDeclarator" || init?.callee?.name !== "defineStrings") return;
    const languages = new Map();
    for (const property of init.arguments[0].properties) {
      const table = findTable(file, property.value);
      if (table?.type !== "ObjectExpression") {
        report(`the texts "${nameOf(property)}" of ${id.name} can't be read`);
        continue;
      }
      // Remembered by node, so that the second pass can tell the tables from the code that uses
      // them.
      tables.add(table);
      languages.set(
        nameOf(property),
        new Map(table.properties.map((entry) => [nameOf(entry), entry.value.value])),
      );
    }
    // The keys of all languages together, so that a key missing from any one of them is noticed,
    // whichever that is.
    const keys = new Set([...languages.values()].flatMap((texts) => [...texts.keys()]));
    for (const key of keys) {
      // A blank text counts as missing. It is then left out of the comparison of placeholders, and
      // not reported twice.
      const filled = [...languages].filter(([, texts]) => texts.get(key)?.trim());
      if (filled.length < 3) report(`${id.name}.${key} has a text only in: ${filled.map(([code]) => code)}`);
      if (new Set(filled.map(([, texts]) => placeholders(texts.get(key)))).size > 1)
        report(`${id.name}.${key} has other placeholders in another language`);
      for (const [pattern, fault] of VIETNAMESE_STYLE)
        if (pattern.test(languages.get("vi")?.get(key) ?? "")) report(`${id.name}.${key} ${fault}`);
    }
    holders.push({ name: id.name, keys, report });
  });
}

// A text is read as holder.key, as `const { key } = holder`, or by a name that stands somewhere as a plain text or begins a composed one.
const members = new Set();
const names = new Set();
const beginnings = new Set();
for (const tree of trees.values()) {
  // Maps local names to exported ones: after `import { texts as t }`, t.hello counts as
  // texts.hello. A default import has no imported name and keeps its local one.
  const importedNames = new Map(
    tree.body.flatMap(({ specifiers = [] }) =>
      specifiers.map(({ local, imported }) => [local.name, imported?.name]),
    ),
  );
  walk(tree, (node) => {
    // A table is no use of its own texts. Otherwise a text that equals a key would hide that
    // nothing asks for that key.
    if (tables.has(node)) return false;
    if (/MemberExpression$/.test(node.type) && !node.computed)
      members.add(`${importedNames.get(node.object.name) ?? node.object.name}.${node.property.name}`);
    if (node.type === "VariableDeclarator" && node.id.type === "ObjectPattern" && node.init?.name)
      for (const { key } of node.id.properties)
        if (key) members.add(`${importedNames.get(node.init.name) ?? node.init.name}.${key.name}`);
    if (node.type === "StringLiteral") names.add(node.value);
    // `error${code}` marks each key that begins with "error" as used. Four characters are the
    // least, since a shorter beginning would excuse too many keys.
    if (node.type === "TemplateLiteral" && /^\w{4,}$/.test(node.quasis[0].value.raw))
      beginnings.add(node.quasis[0].value.raw);
  });
}

for (const { name, keys, report } of holders)
  for (const key of keys)
    if (
      !members.has(`${name}.${key}`) &&
      !names.has(key) &&
      ![...beginnings].some((start) => key.startsWith(start))
    )
      report(`${name}.${key} is used nowhere`);

// With no holders the loops above find nothing to report, and the check would pass without having
// checked anything.
if (holders.length === 0) problems.push("no texts found: has defineStrings been renamed?");
if (problems.length > 0) {
  console.error(problems.join("\n"));
  process.exit(1);
}
