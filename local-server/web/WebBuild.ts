import { createHash } from "node:crypto";
import { readdirSync, readFileSync, statSync } from "node:fs";
import { join, relative, resolve, sep } from "node:path";
import { BUILD_META_NAME, type BuildFile, type BuildList } from "@/platform/installation/BuildList";
import { compress, type Encoding } from "../http/compression";

/** The page has its own entry, browsers keep the worker by themselves, and the rest is what tools leave behind. */
const NOT_LISTED = /^\/(index\.html|metadata\.json|service-worker\.js|\.[^/]*)$|\.map$/;

/** The bundler names code and assets after their content. */
export const HASHED = /[.-][0-9a-f]{32}(@[\d.]+x)?\.\w+$/;

/** The bundler's folders are the build's alone. A file from `public` may lie among the paths of a service. */
const getPrefix = ({ path }: BuildFile) => (HASHED.test(path) ? path.replace(/^(\/[^/]+\/).*/, "$1") : path);

const getIntegrity = (content: string | Buffer) =>
  `sha256-${createHash("sha256").update(content).digest("base64")}`;

/** By folder, and for all servers of this process: each journey starts one. */
const builds = new Map<string, WebBuild>();

/** A folder that `expo export` has filled, with what is worked out once for each build. */
export class WebBuild {
  readonly root: string;
  readonly page: string;
  readonly #builtAt: number;
  readonly #compressed = new Map<string, Promise<Buffer>>();
  #offer: { page: string; list: BuildList } | undefined;

  /** The build that lies in the folder now. */
  static find(folder: string): WebBuild | undefined {
    const root = resolve(folder);
    const builtAt = statSync(join(root, "index.html"), { throwIfNoEntry: false })?.mtimeMs;
    if (builtAt === undefined) return undefined;
    const known = builds.get(root);
    const build = known && known.#builtAt === builtAt ? known : new WebBuild(root, builtAt);
    builds.set(root, build);
    return build;
  }

  private constructor(root: string, builtAt: number) {
    this.root = root;
    this.page = readFileSync(join(root, "index.html"), "utf8");
    this.#builtAt = builtAt;
  }

  /** For browsers to keep: the list of all files, and a page that says which build it belongs to. */
  get offer(): { page: string; list: BuildList } {
    if (this.#offer) return this.#offer;
    const files = this.#listFiles();
    const id = createHash("sha256")
      .update(JSON.stringify([this.page, files]))
      .digest("hex")
      .slice(0, 16);
    const page = this.page.replace("</head>", `<meta name="${BUILD_META_NAME}" content="${id}"></head>`);
    const prefixes = [...new Set(files.map(getPrefix))].sort();
    this.#offer = { page, list: { id, page: { path: "/", integrity: getIntegrity(page) }, files, prefixes } };
    return this.#offer;
  }

  getCompressed(file: string, encoding: Encoding): Promise<Buffer> {
    const key = `${encoding} ${file}`;
    const content = this.#compressed.get(key) ?? compress(readFileSync(file), encoding);
    this.#compressed.set(key, content);
    return content;
  }

  /** The small ones first: a download that is cut short has brought most screens. */
  #listFiles(): BuildFile[] {
    return readdirSync(this.root, { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile())
      .map(({ parentPath, name }) => join(parentPath, name))
      .map((file) => ({ file, path: encodeURI(`/${relative(this.root, file).replaceAll(sep, "/")}`) }))
      .filter(({ path }) => !NOT_LISTED.test(path))
      .map(({ file, path }) => ({ path, content: readFileSync(file) }))
      .sort((a, b) => a.content.length - b.content.length || a.path.localeCompare(b.path))
      .map(({ path, content }) => ({ path, integrity: getIntegrity(content) }));
  }
}
