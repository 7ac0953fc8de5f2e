// Takes `randomUUID` away, so that the module has to build UUIDs from random bytes. It chooses its
// way while it loads, so the import must come after the replacement.
test("pages without the browser's own UUIDs get proper ones", async () => {
  Object.defineProperty(globalThis, "crypto", {
    configurable: true,
    value: { getRandomValues: crypto.getRandomValues.bind(crypto) },
  });
  const { random } = await import("./index.web");
  const ids = Array.from({ length: 200 }, random.uuid);
  for (const id of ids)
    expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect(new Set(ids).size).toBe(200);
});
