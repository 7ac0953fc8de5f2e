/*
 * Checks against one running server that account pages and mails come in the learner's language.
 * Each row signs up an address of its own, follows the mailed link to the password form, opens the
 * deletion page, saves a password and asks for an invitation. The rows share one outbox, so a mail
 * is read right after the request that causes it.
 */
import { startTestServer, type TestServer } from "../testing/startTestServer";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

test.each([
  ["vi", "vi", "Chọn mật khẩu mới", "Đã lưu mật khẩu mới", "Xóa tài khoản của bạn?", "Chào mừng bạn"],
  ["zh", "zh", "设置新密码", "新密码已保存", "要注销账号吗？", "欢迎使用"],
  // Earlier apps don't tell, and others may speak more languages.
  [undefined, "en", "Choose a new password", "Your new password", "Delete your account?", "Welcome"],
  ["fr", "en", "Choose a new password", "Your new password", "Delete your account?", "Welcome"],
])("whoever reads %s gets pages and mails in %s", async (lang, shown, choose, saved, leave, welcome) => {
  const email = `${lang}@example.com`;
  const { token } = await server.signUp(email);
  const getMail = async () => (await server.call("GET /outbox")).body[0];
  await server.call("POST /sso/auth/forgot-password", { body: { email, lang } });
  const { subject, data } = await getMail();
  expect(subject).toBe(choose);
  const page = (await server.call(`GET ${data.link}`)).body;
  expect(page).toContain(`<html lang="${shown}">`);
  expect(page).toContain(`<h1>${choose}</h1>`);

  const form = new FormData();
  for (const [, name = "", value = ""] of page.matchAll(/name="(\w+)" value="([^"]+)"/g))
    form.append(name, value);
  form.append("newPassword", "remembered");
  const leaving = `GET /delete-account-kest?token=${token}${lang ? `&lang=${lang}` : ""}`;
  // Comes before the new password is posted: a change of credentials raises `tokenVersion`, and
  // this link's token would no longer be accepted.
  expect((await server.call(leaving)).body).toContain(leave);
  expect((await server.call("POST /new-password", { body: form })).body).toContain(saved);

  await server.call("POST /sso/new-register", { body: { email: `new-${email}`, lang } });
  expect((await getMail()).subject).toContain(welcome);
});

test("a guest, who knows of no address, reads of none", async () => {
  const { token } = await server.signUp("c0ffee@guest.tovi.app");
  const page = await server.call(`GET /delete-account-kest?token=${token}`);
  // The comma right after "account" is the proof: with an address, the text would run "Your
  // account c0ffee@...".
  expect(page.body).toContain("<p>Your account, your word book");
});
