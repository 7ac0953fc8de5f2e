/*
 * Drives gatherWrites with a file that is an array of numbers. The methods are replaced on the
 * prototype, so createFile declares a new class each time and no test patches another's. The tests
 * compare the stored bytes and the count of real writes with what was put.
 */
import { gatherWrites, type SyncFile } from "./gatherWrites";

/** A file whose kind has just been taught to gather. `disk` counts its writes, and can run out of space. */
function createFile() {
  let bytes: number[] = [];
  const disk = { writes: 0, isFull: false };
  class MemoryFile implements SyncFile {
    read(target: Uint8Array, { at = 0 } = {}) {
      const found = bytes.slice(at, at + target.length);
      target.set(found);
      return found.length;
    }
    write(data: Uint8Array, { at = 0 } = {}) {
      if (disk.isFull) throw new Error("no space");
      disk.writes++;
      bytes = [...bytes.slice(0, at), ...data, ...bytes.slice(at + data.length)];
      return data.length;
    }
    truncate(size: number) {
      bytes = bytes.slice(0, size);
    }
    getSize() {
      return bytes.length;
    }
    flush() {}
    close() {}
  }
  const takeWriteFailure = gatherWrites(MemoryFile.prototype);
  const file: SyncFile = new MemoryFile();
  const put = (at: number, ...values: number[]) => file.write(new Uint8Array(values), { at });
  return { file, put, disk, takeWriteFailure, getStored: () => bytes };
}

test("pieces are stored together and in order, and are there for whoever reads before that", () => {
  const { file, put, disk, getStored } = createFile();
  put(0, 1, 2);
  put(2, 3);
  put(3, 4, 5);
  // The three pieces start at 0, 2 and 3, each where the one before ended, so they are still a
  // single run in memory.
  expect(disk.writes).toBe(0);
  const read = new Uint8Array(5);
  expect(file.read(read, { at: 0 })).toBe(5);
  expect([...read]).toEqual([1, 2, 3, 4, 5]);
  expect(disk.writes).toBe(1);
  put(5, 6);
  // The run ends at 6, so a piece for 0 sends it first. The 8 then joins the 7, and the flush
  // sends both: writes two and three.
  put(0, 7);
  put(1, 8);
  file.flush();
  expect(getStored()).toEqual([7, 8, 3, 4, 5, 6]);
  expect(disk.writes).toBe(3);
  put(6, 9);
  // The size is 7 only because the waiting 9 is sent before the file is asked.
  expect(file.getSize()).toBe(7);
  put(7, 9);
  file.truncate(2);
  expect(getStored()).toEqual([7, 8]);
});

test("a full disk is told at the flush, once, and costs only what it had no room for", () => {
  const { file, put, disk, takeWriteFailure, getStored } = createFile();
  put(0, 1);
  file.flush();
  disk.isFull = true;
  put(1, 2);
  expect(() => file.flush()).toThrow("no space");
  expect([takeWriteFailure(), takeWriteFailure()]).toEqual([new Error("no space"), undefined]);
  disk.isFull = false;
  // The failed run was dropped, so the 2 is not tried again and this piece takes its place.
  put(1, 3);
  file.flush();
  expect(getStored()).toEqual([1, 3]);
  expect(takeWriteFailure()).toBeUndefined();
});
