import type { Migrations } from "./MigrationRunner";

/** The versions of the device's own database, which all learners share. */
export const sharedMigrations: Migrations = [
  [
    `CREATE TABLE IF NOT EXISTS wend_session (
      sessionKey VARCHAR(255) PRIMARY KEY NOT NULL,
      sessionValue TEXT
    )`,
  ],
  [
    `CREATE TABLE IF NOT EXISTS wend_cache_course (
      courseId VARCHAR(255) PRIMARY KEY NOT NULL,
      path VARCHAR(255)
    )`,
  ],
  [
    `CREATE TABLE IF NOT EXISTS wend_cache_course_info (
      courseId VARCHAR(255) PRIMARY KEY NOT NULL,
      dataValue TEXT
    )`,
  ],
];
