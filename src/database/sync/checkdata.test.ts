// @ts-nocheck
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createDatabasePlatform } from "@/platform/database/index.node";
import { TermWriter } from "@/wordbook/sagas/TermWriter";
import { startTestServer } from "../../../local-server/testing/startTestServer";
import { SetBuilder } from "../builders/SetBuilder";
import { VocabularyBuilder } from "../builders/VocabularyBuilder";
import { createSyncDevice } from "../testing/createSyncDevice";
import { createTestInternet } from "../testing/createTestInternet";

const internet = createTestInternet();
/**
 * Counts failures by place and the first 140 characters of their text. They are printed at the end
 * and do not fail a test by themselves.
 */
const failures = new Map();
setFailureReporter((f, where) => {
  const k = `${where}: ${String(f).slice(0, 140)}`;
  failures.set(k, (failures.get(k) ?? 0) + 1);
});
const folder = mkdtempSync(join(tmpdir(), "checkdata-"));
let server;
// One server serves all seeds, which is why account and host names contain the seed.
beforeAll(async () => {
  server = await startTestServer({ database: join(folder, "server.db") });
  internet.serverUrl = server.url;
  // With these left real, `Date` is what remains faked. The clock can be moved by days while
  // timeouts and network calls run as usual.
  const keep = [
    "hrtime",
    "nextTick",
    "performance",
    "queueMicrotask",
    "requestAnimationFrame",
    "cancelAnimationFrame",
    "requestIdleCallback",
    "cancelIdleCallback",
    "setImmediate",
    "clearImmediate",
    "setInterval",
    "clearInterval",
    "setTimeout",
    "clearTimeout",
  ];
  jest.useFakeTimers({ doNotFake: keep });
});
afterAll(async () => {
  internet.close();
  await server.close();
  // Comes last, since the server's database file lies in this folder.
  rmSync(folder, { recursive: true });
});

const SET_ID = "me_en_any";
const FRENCH_ID = "me_fr_any";
const english = new SetBuilder().build("me", {
  setName: "English",
  learningLanguageCode: "en",
  translatedToLanguageCode: "vi",
});

/**
 * Wraps a platform so that a device can be cut off from its storage as if its process had died.
 * `inner` stays usable, and the next device opened on it finds the same data.
 */
function mortal(platform) {
  let isDead = false;
  const guard =
    (fn) =>
    (...args) => {
      // Checked when a call begins: work already handed to the database can still finish after the
      // kill. The functions are called without their object, so they must not rely on `this`.
      if (isDead) return Promise.reject(new Error("dead"));
      return fn(...args);
    };
  return {
    inner: platform,
    kill: () => (isDead = true),
    createDatabase() {
      const db = platform.createDatabase();
      return {
        ...db,
        open: guard(db.open),
        executeSql: guard(db.executeSql),
        transaction: guard(db.transaction),
        close: guard(db.close),
      };
    },
    deleteDatabase: guard(platform.deleteDatabase),
  };
}

/**
 * By default seeds 1 to 3 run with 200 steps each. `SEED=5 COUNT=1` runs the fifth alone.
 */
const first = Number(process.env.SEED ?? 1);
const count = Number(process.env.COUNT ?? 3);
const STEPS = Number(process.env.STEPS ?? 200);
for (let seed = first; seed < first + count; seed++)
  test(`three devices (SEED=${seed})`, async () => {
    let state = seed * 7919;
    const random = (limit) => {
      // `Math.imul` keeps the product exact in 32 bits, and the low bits, which repeat soon, are
      // shifted out below. Seed 1 starts at 7919; the first state is 626273788, shifted 2446381,
      // so the first `random(5)` gives 1 and the phone's upload limit is 3. One more call anywhere
      // changes every later choice.
      state = (Math.imul(state, 1103515245) + 12345) & 0x7fffffff;
      return (state >> 8) % limit;
    };
    const { token, user } = await server.signUp(`c${seed}@example.com`);
    // A second account, for the step in which somebody else uses the device.
    const other = await server.signUp(`o${seed}@example.com`);
    const names = ["phone", "tablet", "laptop"];
    const hosts = {};
    const links = {};
    let incarnation = 0;
    const open = async (name, inner = createDatabasePlatform(), who = { token, user }) => {
      // A new host name for every opening. The link of a killed device can be cut without touching
      // its successor, which takes over the link state last set for that name.
      const host = `${name}-${seed}-${++incarnation}`;
      hosts[name] = host;
      const platform = mortal(inner);
      // Pages are tiny, 2 to 6 records up and 3 to 7 down, so that a few terms already need
      // several.
      const device = await createSyncDevice({
        token: who.token,
        userId: who.user.userId,
        serverUrl: internet.connect(host, links[name] ?? "up"),
        platform,
        sync: { uploadLimit: 2 + random(5), downloadLimit: 3 + random(5) },
      });
      // Kept so that later steps can kill the device or open another on the same storage.
      device.mortal = platform;
      device.writer = new TermWriter(device.userDb, device.models);
      // Not awaited, and its failure is swallowed: a device may be killed while it is still
      // starting.
      void device.start().catch(() => {});
      return device;
    };
    const link = (name, value) => {
      links[name] = value;
      internet.connect(hosts[name], value);
    };
    const d = {};
    // The phone creates the sets and the first term and sends them before the others open, so all
    // three start from the same data.
    d.phone = await open("phone");
    await d.phone.userDb.transaction((t) => {
      d.phone.models.setModel.insertSet(t, english, "local");
      d.phone.models.setModel.insertSet(
        t,
        { ...english, setId: FRENCH_ID, learningLanguageCode: "fr" },
        "local",
      );
    });
    const build = (id) =>
      new VocabularyBuilder().buildCourseReview(
        {
          vocabularyText: `${id}\n[ipa: ${id}]`,
          definitions: [{ definitionId: `${id} 1`, meaning: `the ${id}`, source: "user" }],
        },
        id,
      );
    const ids = ["apple"];
    // Written as a `local` change in the English set, so that it counts as something to upload.
    const add = (device, ...list) =>
      device.userDb.transaction((t) =>
        device.models.vocabularyModel.insertMultipleVocabulary(
          t,
          list.map((id) => [build(id), SET_ID]),
          "local",
        ),
      );
    await add(d.phone, "apple");
    await d.phone.synchronise();
    d.tablet = await open("tablet");
    d.laptop = await open("laptop");
    for (const n of names) await d[n].synchronise();

    const term = async (device, id) =>
      (await device.models.vocabularyModel.getVocabularyById(device.userDb, id))?.vocabulary;
    const editTerm = (device, change, setId, opened) => device.writer.edit(change, setId, opened);
    let value = 0;
    // Takes `apple` out of `[ipa: apple]`; without a term or a bracket the result is undefined.
    const ipa = (t) => t?.vocabularyText.match(/\[ipa: (.*?)\]/)?.[1];
    // What the editor showed before the change. The writer gets it along with the edit of a word
    // or a meaning.
    const opened = (t) => ({
      vocabularyText: t.vocabularyText,
      meanings: new Map(t.definitions.map((x) => [x.definitionId, x.meaning])),
    });
    const skill = () => ({ disabled: false, createdAt: new Date(), updatedAt: new Date() });
    // Each entry reads and writes one field of a term on a given device, so that fields can be
    // edited and checked apart from each other.
    const termFields = (id) => ({
      [`word ${id}`]: {
        read: async (x) => (await term(x, id))?.vocabularyText.split("\n")[0],
        // Word and pronunciation share one text. The current pronunciation is put back in, or an
        // edit of the word would wipe it.
        write: async (x, v) => {
          const t = await term(x, id);
          await editTerm(
            x,
            { vocabularyId: id, vocabularyText: `${v}\n[ipa: ${ipa(t)}]` },
            undefined,
            opened(t),
          );
        },
      },
      [`meaning ${id}`]: {
        read: async (x) =>
          (await term(x, id))?.definitions.find((y) => y.definitionId === `${id} 1`)?.meaning,
        write: async (x, v) => {
          const t = await term(x, id);
          await editTerm(
            x,
            { vocabularyId: id, definitions: [{ definitionId: `${id} 1`, meaning: v }] },
            undefined,
            opened(t),
          );
        },
      },
      [`book ${id}`]: {
        read: async (x) => (await term(x, id))?.category?.categoryName,
        write: (x, v) => editTerm(x, { vocabularyId: id, category: { categoryName: v } }),
      },
      [`level ${id}`]: {
        read: async (x) => (await term(x, id))?.level,
        // Levels are numbers, so `v12` is stored as 12; `norm` turns it back into `v12` for
        // comparison.
        write: (x, v) =>
          editTerm(x, { vocabularyId: id, level: Number(v.slice(1)), lastLearnedAt: new Date() }),
      },
      [`writing ${id}`]: {
        read: async (x) => (await term(x, id))?.writing?.level,
        write: (x, v) =>
          editTerm(x, {
            vocabularyId: id,
            writing: { ...skill(), level: Number(v.slice(1)), lastWrittenAt: new Date() },
          }),
      },
      [`speaking ${id}`]: {
        read: async (x) => (await term(x, id))?.speaking?.level,
        write: (x, v) =>
          editTerm(x, {
            vocabularyId: id,
            speaking: { ...skill(), level: Number(v.slice(1)), lastSpokenAt: new Date() },
          }),
      },
    });
    // The same read and write pairs for the set and the user, of which there is one each here.
    const accountFields = {
      setName: {
        read: async ({ models, userDb }) => (await models.setModel.getSetById(userDb, SET_ID))?.set.setName,
        write: ({ models, userDb }, v) =>
          userDb.transaction((t) => models.setModel.updateSet(t, { setId: SET_ID, setName: v }, "local")),
      },
      setSetting: {
        read: async ({ models, userDb }) =>
          (await models.setModel.getSetById(userDb, SET_ID))?.set.extraData.find(
            (x) => x.dataName === SetExtraDataName.SET_VOICE_HIGH,
          )?.dataValue,
        write: ({ models, userDb }, v) =>
          userDb.transaction((t) =>
            models.setModel.updateSet(
              t,
              { setId: SET_ID, extraData: [{ dataName: SetExtraDataName.SET_VOICE_HIGH, dataValue: v }] },
              "local",
            ),
          ),
      },
      displayName: {
        read: async ({ models, userDb, userId }) =>
          (await models.userModel.getUserById(userDb, userId)).user?.displayName,
        write: ({ models, userDb, userId }, v) =>
          userDb.transaction((t) => models.userModel.updateUser(t, { userId, displayName: v }, "local")),
      },
      userSetting: {
        read: async ({ models, userDb, userId }) =>
          (await models.userModel.getUserById(userDb, userId)).user?.extraData.find(
            (x) => x.dataName === UserExtraDataName.USER_PHONE,
          )?.dataValue,
        write: ({ models, userDb, userId }, v) =>
          userDb.transaction((t) =>
            models.userModel.updateUser(
              t,
              { userId, extraData: [{ dataName: UserExtraDataName.USER_PHONE, dataValue: v }] },
              "local",
            ),
          ),
      },
    };
    const norm = (v) => (typeof v === "number" ? `v${v}` : v);
    // For each field, the values that may still win. An edit removes the value its device saw and
    // adds its own. If phone and tablet both replace v3, with v5 and v6, both stand; a laptop that
    // sees v6 and writes v7 leaves v5 and v7.
    const edits = new Map();
    // Values that a device has itself replaced. They must not show up on it again, not even after
    // it was killed and reopened.
    const dead = { phone: new Set(), tablet: new Set(), laptop: new Set() };
    const log = [];
    const editField = async (name, fname, field) => {
      const e = edits.get(fname) ?? { field, standing: new Set() };
      const seen = norm(await field.read(d[name]));
      // The listed fields may be unset and are written all the same. For a word, a meaning, a
      // level or a set name, no value means there is nothing to edit on this device yet.
      if (seen === undefined && !/book|writing|speaking|setSetting|userSetting|displayName/.test(fname))
        return;
      // One counter feeds all values, so a value found later points to a single edit.
      const v = `v${++value}`;
      if (seen) dead[name].add(`${fname}=${seen}`);
      e.standing.delete(seen);
      await field.write(d[name], v);
      e.standing.add(v);
      edits.set(fname, e);
      log.push(`${name}: ${fname} ${seen} -> ${v}`);
    };
    const added = new Set(["apple"]);
    // Maps each new meaning to its term. Terms and meanings are only added in this test, so every
    // one of them must be there at the end.
    const meaningsAdded = new Map();
    const all = () => {
      const id = [...added][random(added.size)];
      // Half of the draws or more go to `apple`, and one in three includes the account fields.
      // Edits thus pile up on few fields, which is where devices clash.
      return Object.entries({ ...termFields(random(2) ? id : "apple"), ...(random(3) ? {} : accountFields) });
    };
    const pick = () => {
      const f = all();
      return f[random(f.length)];
    };
    const check = async (name) => {
      // Looks at `apple` and the account only; the fields of other terms are checked at the end.
      for (const [fname, f] of Object.entries({ ...termFields("apple"), ...accountFields })) {
        const v = norm(await f.read(d[name]));
        if (dead[name].has(`${fname}=${v}`))
          throw new Error(`came back on ${name}: ${fname}=${v}\n${log.slice(-60).join("\n")}`);
      }
    };
    const isOther = {};
    for (let step = 0; step < STEPS; step++) {
      const name = names[random(3)];
      const device = d[name];
      // Twelve entries with equal odds; the edit stands three times and so makes up a quarter of
      // the steps.
      const actions = [
        () => editField(name, ...pick()),
        () => editField(name, ...pick()),
        () => editField(name, ...pick()),
        async () => {
          const id = `w${++value}`;
          await add(device, id);
          added.add(id);
          log.push(`${name}: add ${id}`);
        },
        async () => {
          // new meaning
          const id = [...added][random(added.size)];
          const t = await term(device, id);
          // The term may not have reached this device yet.
          if (!t) return;
          const m = `m${++value}`;
          await editTerm(device, {
            vocabularyId: id,
            definitions: [{ ...build(id).definitions[0], definitionId: m, meaning: m }],
          });
          meaningsAdded.set(m, id);
          log.push(`${name}: meaning ${m} of ${id}`);
        },
        async () => {
          const v = ["up", "down", "losing answers to uploads", "failing at uploads"][random(4)];
          link(name, v);
          log.push(`${name}: link ${v}`);
        },
        async () => {
          log.push(`${name}: sync`);
          await device.synchronise();
        },
        async () => {
          log.push(`${name}: sync+edit`);
          const s = device.synchronise();
          // Lets the running synchronisation advance by 0 to 59 turns of the event loop, so that
          // the edit falls at varying points of it.
          for (let t = random(60); t > 0; t--) await new Promise(setImmediate);
          await editField(name, ...pick());
          await s;
        },
        async () => {
          // kill in the middle
          log.push(`${name}: kill`);
          // Left running on purpose. After 0 to 79 turns the storage and then the link are cut,
          // and a new device opens on the same data.
          void device.synchronise();
          for (let t = random(80); t > 0; t--) await new Promise(setImmediate);
          device.mortal.kill();
          internet.connect(hosts[name], "down");
          d[name] = await open(name, device.mortal.inner);
          // The old device is dead by now, so its sign-out cannot reach the database that its
          // successor uses.
          void device.signOut();
        },
        async () => {
          // log-out, somebody else, log-in
          log.push(`${name}: other learner`);
          // Each device is stopped before the next one opens on the same storage.
          await device.stop();
          const o = await open(name, device.mortal.inner, other);
          await o.synchronise();
          // The `foreign` name is in no list of standing values. If it got into the first account
          // after an edit of `displayName`, the last check would fail.
          await o.userDb.transaction((t) =>
            o.models.userModel.updateUser(t, { userId: o.userId, displayName: `foreign${step}` }, "local"),
          );
          await o.stop();
          d[name] = await open(name, device.mortal.inner);
        },
        async () => {
          const by = [-400, -30, -1, 1, 30, 400][random(6)];
          // Moves the one clock that all devices share, by up to 400 days either way. Shifts add
          // up over the steps.
          jest.setSystemTime(Date.now() + by * 86400_000);
          log.push(`clock ${by}`);
        },
        async () => server.wait(random(3)),
      ];
      await actions[random(actions.length)]();
      await check(name);
    }
    for (const n of names) link(n, "up");
    // One pass is not enough: what the laptop sends last reaches the phone only in the next pass.
    for (let r = 0; r < 3; r++) for (const n of names) await d[n].synchronise();
    // Starts on empty storage, so it holds just what the server gives out. The three devices are
    // compared with it.
    d.fresh = await open("fresh");
    await d.fresh.synchronise();
    const read = async (x) => {
      const { rows } = await x.userDb.executeSql(
        "SELECT vocabularyId, setId FROM wend_vocabulary ORDER BY vocabularyId",
      );
      const terms = await x.models.vocabularyModel.getVocabularyIds(
        x.userDb,
        rows.map((r) => r.vocabularyId),
      );
      // Timestamps are left out of the comparison, being set apart from the values under test.
      const strip = ({ createdAt, updatedAt, firstSyncedAt, lastSyncedAt, updatedStatusAt, ...rest }) => rest;
      const { user } = await x.models.userModel.getUserById(x.userDb, x.userId);
      const sets = (await x.models.setModel.getAllSets(x.userDb)).setList;
      // The JSON round trip turns dates into strings and drops undefined properties. Lists are
      // sorted, so differing row order does not count as a difference.
      return JSON.parse(
        JSON.stringify({
          rows,
          user: [user.displayName, user.extraData.map((e) => [e.dataName, e.dataValue]).sort()],
          sets: sets
            .map((s) => [
              s.setId,
              s.setName,
              s.setStatus,
              s.extraData.map((e) => [e.dataName, e.dataValue]).sort(),
            ])
            .sort(),
          terms: terms
            .map((t) => ({
              ...strip(t),
              extraData: 0,
              definitions: t.definitions
                .map(strip)
                .map((q) => ({ ...q, extraData: 0 }))
                .sort((a, b) => (a.definitionId < b.definitionId ? -1 : 1)),
              category: t.category && t.category.categoryName,
              writing: t.writing && strip(t.writing),
              speaking: t.speaking && strip(t.speaking),
            }))
            .sort((a, b) => (a.vocabularyId < b.vocabularyId ? -1 : 1)),
        }),
      );
    };
    const fresh = await read(d.fresh);
    for (const n of names) expect(await read(d[n])).toEqual(fresh);
    for (const id of added) expect(fresh.rows.map((r) => r.vocabularyId)).toContain(id);
    for (const [m, id] of meaningsAdded)
      expect(fresh.terms.find((t) => t.vocabularyId === id).definitions.map((x) => x.definitionId)).toContain(
        m,
      );
    for (const [fname, { field, standing }] of edits) {
      // All devices agree by now; this checks that they agree on a permitted value, not on one
      // that some device had seen and replaced.
      const v = norm(await field.read(d.fresh));
      if (!standing.has(v))
        throw new Error(
          `${fname} is ${v}, standing ${[...standing]}\n${log
            .filter((l) => l.includes(fname) || /link|sync|kill|other|clock/.test(l))
            .slice(-150)
            .join("\n")}`,
        );
    }
    for (const n of [...names, "fresh"]) {
      // Agreement alone would not reveal changes that a device still holds back as unsent.
      expect(await d[n].ask("SYNC__CHECK_UNSENT")).toEqual({ hasUnsent: false });
      await d[n].stop();
    }
  }, 300_000);
afterAll(() => console.log([...failures].map(([k, n]) => `${n}x ${k}`).join("\n")));
