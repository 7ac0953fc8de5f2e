/*
 * Checks how media paths become addresses, and how links follow changes to the stores. The store
 * table is state of its module and is shared by the tests here, so the test that moves "ec" also
 * puts it back.
 */
import { env } from "../config/env";
import { createMediaLink } from "./createMediaLink";
import { getByValue } from "./languages";
import { switchCDN, switchVCDN, updateUrlStores } from "./mediaStores";

const base = "https://media.example/";
const withCodes = createMediaLink(base, true);
const host = new URL(env.MEDIA_URL).host;

it.each([
  ["", ""],
  ["yt/vi/abc/0.jpg", "https://i.ytimg.com/vi/abc/0.jpg"],
  ["yt_vi/abc/0.jpg", "https://i.ytimg.com/vi/abc/0.jpg"],
  ["yt", `${base}yt`],
  ["zz/a.png", `${base}zz/a.png`],
  ["constructor/a.png", `${base}constructor/a.png`],
  ["s12/clip.mp4", `https://s12.${host}/clip.mp4`],
  ["S3/clip.mp4", `https://S3.${host}/clip.mp4`],
  ["images/x.png", `${base}images/x.png`],
  ["sounds/x.mp3", `${base}sounds/x.mp3`],
  ["uploads/x.png", `${base}uploads/x.png`],
  ["https://a.example/b", "https://a.example/b"],
  ["file:///a/b.mp3", "file:///a/b.mp3"],
  ["data:image/png;base64,AA", "data:image/png;base64,AA"],
])("finds %s at %s", (path, address) => {
  // "yt/vi/abc/0.jpg" loses its first three characters, whatever the third one is, so "yt_vi/…"
  // gives the same address; "yt" alone is too short to hold a code.
  expect(withCodes(path)).toBe(address);
});

it("puts the base before every relative path when the catalogue uses no codes", () => {
  expect(createMediaLink(base, false)("yt/vi/abc/0.jpg")).toBe(`${base}yt/vi/abc/0.jpg`);
});

it("links made earlier follow a store that moves", () => {
  const path = "ec/a.mp4";
  const first = withCodes(path);
  updateUrlStores({ ec: "https://new.example/" });
  expect(withCodes(path)).toBe("https://new.example/a.mp4");
  switchVCDN();
  expect(withCodes(path)).toBe(first);
  updateUrlStores({ ec: "https://new.example/" });
  // The first call takes the first mirror, which is the address "ec" had when the module loaded,
  // hence `first` again.
  switchCDN();
  expect(withCodes(path)).toBe(first);
});

it("takes the stores that the build names, and keeps the others", () => {
  jest.replaceProperty(process, "env", {
    ...process.env,
    EXPO_PUBLIC_MEDIA_STORES: "sp=https://films.example/?a=b/, ec=https://cdn.example/",
  });
  // The stores are read from the environment while the module loads, so a fresh copy has to load
  // after the replacement above. Only the first "=" of an entry separates code from address, which
  // keeps "?a=b/" whole.
  jest.isolateModules(() => {
    const stores = jest.requireActual<typeof import("./mediaStores")>("./mediaStores");
    stores.switchCDN();
    expect(["sp", "ec", "yt", "vn"].map(stores.getStore)).toEqual([
      "https://films.example/?a=b/",
      "https://cdn.example/",
      "https://i.ytimg.com/",
      undefined,
    ]);
  });
});

it("gives every language code its name", () => {
  expect(getByValue()).toMatchObject({ "zh-CN": "Chinese (Simplified)", ma: "Punjabi", iw: "Hebrew" });
  expect(Object.keys(getByValue())).toHaveLength(109);
});
