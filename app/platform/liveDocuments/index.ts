import {
  addDoc,
  clearIndexedDbPersistence,
  collection,
  type DocumentSnapshot,
  doc,
  getDocsFromServer,
  getFirestore,
  onSnapshot,
  serverTimestamp,
  terminate,
  writeBatch,
} from "@react-native-firebase/firestore";
import type { LiveDocument, LiveDocuments } from "@/platform/liveDocuments/types";

function documentsOf(snapshots: DocumentSnapshot[]): LiveDocument[] {
  return snapshots.flatMap((snapshot) => {
    const fields = snapshot.data();
    return fields ? [{ id: snapshot.id, fields }] : [];
  });
}

export const liveDocuments: LiveDocuments = {
  async add(path, fields) {
    await addDoc(collection(getFirestore(), path), fields);
  },
  async commit(changes) {
    const batch = writeBatch(getFirestore());
    for (const change of changes) {
      const document = doc(getFirestore(), change.path);
      if (change.op === "update") batch.update(document, change.fields);
      else batch.delete(document);
    }
    await batch.commit();
  },
  async read(path) {
    return documentsOf((await getDocsFromServer(collection(getFirestore(), path))).docs);
  },
  listen(path, onDocuments, onError) {
    const tell = (snapshots: DocumentSnapshot[]) => onDocuments(documentsOf(snapshots));
    const isDocument = path.split("/").length % 2 === 0;
    if (isDocument) return onSnapshot(doc(getFirestore(), path), (one) => tell([one]), onError);

    // Without a connection, a collection that was never read looks like an empty one.
    let isKnown = false;
    return onSnapshot(
      collection(getFirestore(), path),
      ({ docs, empty, metadata }) => {
        isKnown ||= !empty || !metadata.fromCache;
        if (isKnown) tell(docs);
      },
      onError,
    );
  },
  serverTimestamp: () => serverTimestamp(),
  async forget() {
    await terminate(getFirestore());
    await clearIndexedDbPersistence(getFirestore());
  },
};
