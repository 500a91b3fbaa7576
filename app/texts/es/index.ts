import { account } from "./account";
import { benefits } from "./benefits";
import { branches } from "./branches";
import { cart } from "./cart";
import { catalog } from "./catalog";
import { checkout } from "./checkout";
import { core } from "./core";
import { coupons } from "./coupons";
import { delivery } from "./delivery";
import { dialogs } from "./dialogs";
import { home } from "./home";
import { kit } from "./kit";
import { lists } from "./lists";
import { session } from "./session";
import { shop } from "./shop";
import { tracking } from "./tracking";

/** A text lies in the file of the area that shows it, whatever its key begins with. */
export const es = {
  ...account,
  ...benefits,
  ...branches,
  ...cart,
  ...catalog,
  ...checkout,
  ...core,
  ...coupons,
  ...delivery,
  ...dialogs,
  ...home,
  ...kit,
  ...lists,
  ...session,
  ...shop,
  ...tracking,
};
