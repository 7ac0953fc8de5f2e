import { runToolQuietly } from "./runTool.mjs";

/** Builds a project for the web into `folder`; the bundler's output is shown only when that fails. */
export async function buildWebApp(folder, project = ".") {
  const args = ["export", "--platform", "web", "--output-dir", folder];
  const { code, output } = await runToolQuietly("expo", args, { cwd: project });
  if (code !== 0) throw new Error(`The web app in "${project}" could not be built.\n${output}`);
}
