import { createRequest } from "./createRequest";
import { httpClient } from "./httpClient";

/** Sends an entry to a web form, whose fields keep their order. Fails when the entry was not taken. */
export async function postWebForm(
  address: string,
  fields: readonly (readonly [name: string, value: string | number])[],
): Promise<void> {
  const form = new FormData();
  for (const [name, value] of fields) form.append(name, String(value));
  await httpClient.request(createRequest("POST", address, "", { body: form }));
}
