/*
 * Writes a document to `files` and reads it back through `createSource` and `readSource`, counting
 * the parts.
 */
import { files } from "../files";
import { createSource } from "./createSource";
import { readSource } from "./readSource";

test("a page gets a large document in parts, and puts it together as it was", async () => {
  // 251 is prime, so the pattern falls out of step with round part sizes, and a misplaced part
  // shows.
  const document = new Uint8Array(2_500_001).map((_, index) => index % 251);
  await files.write("documents/large.pdf", document);
  const source = createSource("documents/large.pdf");
  const readPart = jest.fn(source.readPart);
  const { data } = await readSource({ ...source, readPart });
  expect(Buffer.compare(data, document)).toBe(0);
  expect(readPart).toHaveBeenCalledTimes(3);
});
