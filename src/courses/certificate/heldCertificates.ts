import { KeyValueStorage } from "@/core/storage/KeyValueStorage";

/** The addresses of a learner's certificates, by course id. */
type Certificates = Record<string, string>;

const getKey = (userId: string) => `COURSE_CERTIFICATES_${userId}`;

/** What this device remembers of the certificates that a learner was given. */
export const heldCertificates = {
  async get(userId: string, courseId: string): Promise<string | undefined> {
    return (await KeyValueStorage.getObject<Certificates>(getKey(userId)))?.[courseId];
  },

  async add(userId: string, courseId: string, address: string): Promise<void> {
    const known = await KeyValueStorage.getObject<Certificates>(getKey(userId));
    await KeyValueStorage.saveObj(getKey(userId), { ...known, [courseId]: address });
  },
};
