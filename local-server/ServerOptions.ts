export interface ServerOptions {
  /** 0, the default, takes any free port. */
  port?: number;
  /** 127.0.0.1 unless phones of the same network are to be let in. */
  host?: string;
  /** Where others reach it, as "https://tovi.example.com". The address that it listens on, unless given. */
  publicUrl?: string;
  /** The SQLite file; without one everything is forgotten when the server closes. */
  database?: string;
  /** The folder of the built web app. */
  webRoot?: string;
  /** Unless false, browsers download the whole web app and keep it for use without a connection. */
  offersBuild?: boolean;
  /** Who receives the messages of the contact form. */
  adminEmail?: string;
  /** The key of the image form, as the app is configured with. */
  uploadKey?: string;
  /** What asks for signed upload addresses without an account. */
  uploadSecret?: string;
  /** A server with LibreTranslate's interface: it translates what our own tables don't know. */
  translator?: { url: string; key?: string };
  /** A service with OpenAI's interface: it stands behind the assistant, and translates where nobody else does. */
  ai?: { url: string; key?: string; model?: string };
  now?: () => number;
}
