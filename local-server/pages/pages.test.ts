/*
 * Calls the local server for each help page, link and default picture in the app's configuration,
 * and expects HTML or a PNG.
 */
import { config } from "@/core/config/config";
import { env } from "@/core/config/env";
import { remoteSettingsTable } from "@/core/config/remoteSettingsTable";
import { defaultCategoryImage } from "@/database/models/defaultCategoryImage";
import { startTestServer } from "../testing/startTestServer";

test("every page and picture that the app refers to is there", async () => {
  const server = await startTestServer();
  const pages = Object.values(remoteSettingsTable)
    .map(({ initial }) => String(initial))
    .filter((address) => address.includes("/help/"));
  // Without this, a filter that matches nothing would let the test pass with no help page checked.
  expect(pages.length).toBeGreaterThan(5);
  const { wendSheetsAddOn, support, ...links } = config.links;
  // Two of the links are groups themselves; the rest form a third group.
  const addresses = [wendSheetsAddOn, support, links].flatMap((group) => Object.values(group));
  for (const address of [...pages, ...addresses, String(env.PRIVACY_POLICY_URL), defaultCategoryImage]) {
    const { status, headers } = await server.call(`GET ${new URL(address).pathname}`);
    // The address is compared too, so that a failure names it.
    expect([address, status, headers.get("content-type")]).toEqual([
      address,
      200,
      expect.stringMatching(/^(text\/html|image\/png)/),
    ]);
  }
  await server.close();
});
