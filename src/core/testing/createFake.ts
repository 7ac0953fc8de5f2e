/**
 * For tests: stands in for an instance of the class. Every method notes its calls, and does nothing unless
 * `behaviour` says so. The compiler holds both to the class, so a renamed method breaks the tests that count on it.
 */
export function createFake<Instance extends object>(
  { prototype }: { prototype: Instance },
  behaviour: NoInfer<Partial<Instance>> = {},
): jest.Mocked<Instance> {
  const fake = Object.create(prototype);
  for (const [name, { value }] of Object.entries(Object.getOwnPropertyDescriptors(prototype)))
    if (name !== "constructor" && typeof value === "function") fake[name] = jest.fn();
  for (const [name, value] of Object.entries<unknown>(behaviour))
    fake[name] = typeof value === "function" ? jest.fn((...given) => value(...given)) : value;
  return fake;
}
