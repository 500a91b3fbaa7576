import { expect, test, vi } from "vitest";
import { samples } from "../sandbox/catalog/samples";
import type { Native } from "./phone/engine";
import { isWebPage } from "./phone/screen";
import {
  changeToGraciela,
  phone,
  press,
  restart,
  searchAddress,
  signIn,
  visit,
} from "./shared/phoneApp";

/** Makes all writes fail, except for the first two after each removal of the cached pictures. */
function fillUp() {
  const { RNCAsyncStorage: storage, ExpoImage } = phone.native;
  let room = 0;
  ExpoImage.clearDiskCache = async () => {
    room = 2;
  };
  const limit = (write: Native) => (what: Native, done: Native) =>
    room-- > 0 ? write(what, done) : setImmediate(done, { message: "database or disk is full" });
  storage.multiSet = limit(storage.multiSet);
  storage.multiRemove = limit(storage.multiRemove);
}

async function restartFull() {
  await phone.settle();
  restart();
  fillUp();
}

test("on a full phone, a payment in a wallet and the next person's login outlive a restart", async () => {
  fillUp();
  await signIn();
  await press("Compra online");
  await visit("ProductDetail", { productId: samples.electro.product.id });
  await press(/^Agregar/);
  await visit("Cart");
  await press("Continuar", "Editar los datos de facturación");
  await searchAddress();
  await press("Guardar nueva dirección", "Continuar");
  const page = await phone.find(/pago/i, isWebPage);
  phone.native.LinkingManager.openURL = vi.fn();
  const url = "https://www.norvale.example/billetera/checkout?pago=1";
  phone.send(page, "ShouldStartLoadWithRequest", { url, lockIdentifier: 1, isTopFrame: true });

  await restartFull();
  await press("Compra online");
  await visit("Cart");
  await press("Continuar", "Horacio Acosta", "Continuar");
  await phone.find(/Terminá el pago en tu billetera/);

  await changeToGraciela();
  await restartFull();
  await phone.find("¡Hola Graciela!");
  expect([...phone.memory.stored.values()].join()).not.toMatch(/Mariana|billetera/);
});
