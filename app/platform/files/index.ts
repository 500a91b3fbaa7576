import { shareAsync } from "expo-sharing";
// biome-ignore lint/correctness/useReactNativePlatformComponents: only Android is ever asked
import { PermissionsAndroid, Share } from "react-native";
import BlobUtil from "react-native-blob-util";
import { phoneOS } from "@/platform/device";
import { base64Of } from "@/platform/files/base64Of";
import type { Files, PdfFile } from "@/platform/files/types";

async function writeInto(folder: string, { url, filename }: PdfFile) {
  const path = `${folder}/${filename}`;
  await BlobUtil.fs.writeFile(path, base64Of(url), "base64");
  return path;
}

export const files: Files = {
  async share(file) {
    const url = `file://${await writeInto(BlobUtil.fs.dirs.CacheDir, file)}`;
    if (phoneOS === "android") {
      await shareAsync(url, { mimeType: file.type });
      return "completed";
    }
    const { action } = await Share.share({ url });
    return action === Share.sharedAction ? "completed" : "dismissed";
  },

  async requestWritePermission() {
    const answer = await PermissionsAndroid.request("android.permission.WRITE_EXTERNAL_STORAGE");
    return answer === "granted";
  },

  async download(file, description) {
    // `DownloadDir` would be the app's own folder, where users don't find the file.
    const path = await writeInto(BlobUtil.fs.dirs.LegacyDownloadDir, file);
    await BlobUtil.android.addCompleteDownload({
      title: file.filename,
      description,
      mime: file.type,
      path,
      showNotification: true,
    });
  },

  async clearCache() {
    const { fs } = BlobUtil;
    // The PDF viewer keeps its copies in this folder too.
    const copies = (await fs.ls(fs.dirs.CacheDir)).filter((name) => name.endsWith(".pdf"));
    await Promise.all(copies.map((name) => fs.unlink(`${fs.dirs.CacheDir}/${name}`)));
  },
};
