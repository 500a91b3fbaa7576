import { spawnSync } from "node:child_process";
import { existsSync, mkdirSync, writeFileSync } from "node:fs";
import { command } from "./command";
import { readSettings } from "./settings";

/** This computer as an emulator on it sees it; a phone needs the computer's own address. */
const SANDBOX = { android: "http://10.0.2.2:8080", ios: "http://localhost:8080" };

export type Phone = keyof typeof SANDBOX;

function expo(options: string[], settings: Record<string, string>) {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    ["node_modules/expo/bin/cli", ...options],
    { env: { ...process.env, ...settings, CI: "1" }, encoding: "utf8" },
  );
  if (status !== 0) throw new Error(`expo ${options.join(" ")} failed:\n${stdout}\n${stderr}`);
}

/** A phone has no page whose server could be meant by an address that begins with "/". */
function phoneSettings(phone: Phone): Record<string, string> {
  const settings = readSettings();
  const isOfSandbox = ([, value]: [string, string]) => value.startsWith("/");
  const addresses = Object.entries(settings).filter(isOfSandbox);
  if (addresses.length === 0) return settings;

  const server = process.env.SANDBOX_ADDRESS ?? SANDBOX[phone];
  return {
    ...settings,
    ...Object.fromEntries(addresses.map(([name, path]) => [name, server + path])),
    EXPO_PUBLIC_SANDBOX_ORIGIN: server,
  };
}

/** The app's code for one phone as Hermes bytecode. */
export function exportPhone(phone: Phone, folder = `build/${phone}`): string {
  expo(["export", "--platform", phone, "--output-dir", folder], phoneSettings(phone));
  return folder;
}

const ANDROID_FIREBASE = {
  project_info: { project_number: "1", project_id: "norvale-local", storage_bucket: "" },
  client: [
    {
      client_info: {
        mobilesdk_app_id: "1:1:android:1",
        android_client_info: { package_name: "com.norvale.app" },
      },
      api_key: [{ current_key: "local" }],
    },
  ],
  configuration_version: "1",
};

const IOS_FIREBASE = `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0">
<dict>
  <key>API_KEY</key><string>local</string>
  <key>BUNDLE_ID</key><string>com.norvale.app</string>
  <key>GCM_SENDER_ID</key><string>1</string>
  <key>GOOGLE_APP_ID</key><string>1:1:ios:1</string>
  <key>PROJECT_ID</key><string>norvale-local</string>
</dict>
</plist>
`;

/** Firebase's own settings files: without the real ones the projects get invented ones. */
function ensureFirebaseFiles() {
  const files = {
    "google-services.json": JSON.stringify(ANDROID_FIREBASE, null, 2),
    "GoogleService-Info.plist": IOS_FIREBASE,
  };
  for (const [file, text] of Object.entries(files))
    if (!existsSync(file)) writeFileSync(file, text);
}

if (process.argv[1]?.endsWith("phones.ts")) {
  command(() => {
    mkdirSync("build", { recursive: true });
    for (const phone of ["android", "ios"] as const) {
      console.log(`Hermes bytecode for ${phone}: ${exportPhone(phone)}`);
    }
    ensureFirebaseFiles();
    expo(["prebuild", "--clean", "--no-install"], phoneSettings("android"));
    console.log("Native projects: android, ios");
  });
}
