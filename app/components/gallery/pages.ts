import type { ComponentType } from "react";
import { Accordion } from "@/components/gallery/pages/Accordion";
import { Animations } from "@/components/gallery/pages/Animations";
import { BottomSheet } from "@/components/gallery/pages/BottomSheet";
import { Buttons } from "@/components/gallery/pages/Buttons";
import { CallToAction } from "@/components/gallery/pages/CallToAction";
import { CartParts } from "@/components/gallery/pages/CartParts";
import { CartPresses } from "@/components/gallery/pages/CartPresses";
import { ChipsAndSheet } from "@/components/gallery/pages/ChipsAndSheet";
import { Collapsibles } from "@/components/gallery/pages/Collapsibles";
import { Coupons } from "@/components/gallery/pages/Coupons";
import { Dialogs } from "@/components/gallery/pages/Dialogs";
import { EmptyStates } from "@/components/gallery/pages/EmptyStates";
import { FieldsAndToggles } from "@/components/gallery/pages/FieldsAndToggles";
import { FloatingNotice } from "@/components/gallery/pages/FloatingNotice";
import { GoToCart } from "@/components/gallery/pages/GoToCart";
import { Header } from "@/components/gallery/pages/Header";
import { Icons } from "@/components/gallery/pages/Icons";
import { ListItem } from "@/components/gallery/pages/ListItem";
import { LoyaltyCard } from "@/components/gallery/pages/LoyaltyCard";
import { Maps } from "@/components/gallery/pages/Maps";
import { ModalHost } from "@/components/gallery/pages/ModalHost";
import { NvlButtons } from "@/components/gallery/pages/NvlButtons";
import { Prices } from "@/components/gallery/pages/Prices";
import { Products } from "@/components/gallery/pages/Products";
import { Recommendations } from "@/components/gallery/pages/Recommendations";
import { ScreenFrame } from "@/components/gallery/pages/ScreenFrame";
import { SearchAndBranch } from "@/components/gallery/pages/SearchAndBranch";
import { SmallCards } from "@/components/gallery/pages/SmallCards";
import { StatusAndCart } from "@/components/gallery/pages/StatusAndCart";
import { Stepper } from "@/components/gallery/pages/Stepper";
import { StoreFormats } from "@/components/gallery/pages/StoreFormats";
import { SubHeader } from "@/components/gallery/pages/SubHeader";
import { Tabs } from "@/components/gallery/pages/Tabs";
import { Texts } from "@/components/gallery/pages/Texts";
import { Toasts } from "@/components/gallery/pages/Toasts";
import { TrackingCards } from "@/components/gallery/pages/TrackingCards";
import { VButtons } from "@/components/gallery/pages/VButtons";
import { VFields } from "@/components/gallery/pages/VFields";
import { Walkthroughs } from "@/components/gallery/pages/Walkthroughs";
import { WeeklyFavourite } from "@/components/gallery/pages/WeeklyFavourite";

type Page = { title: string; load: () => ComponentType };

/** The keys are the addresses below `/galeria`. */
export const pages: Record<string, Page> = {
  Animations: { title: "Animaciones", load: () => Animations },
  Texts: { title: "Textos", load: () => Texts },
  Icons: { title: "Íconos", load: () => Icons },
  Buttons: { title: "Botones, tarjetas e imágenes", load: () => Buttons },
  ScreenFrame: { title: "Marco de pantalla", load: () => ScreenFrame },
  FloatingNotice: { title: "Aviso flotante", load: () => FloatingNotice },
  NvlButtons: {
    title: "Botones de la marca, puntos de carga y esqueletos",
    load: () => NvlButtons,
  },
  FieldsAndToggles: { title: "Campos y selectores", load: () => FieldsAndToggles },
  Accordion: { title: "Acordeón y textos con enlaces", load: () => Accordion },
  GoToCart: { title: "Ir al carrito", load: () => GoToCart },
  Header: { title: "Encabezado", load: () => Header },
  Walkthroughs: { title: "Recorridos guiados", load: () => Walkthroughs },
  Dialogs: { title: "Diálogos", load: () => Dialogs },
  ModalHost: { title: "Ventanas modales", load: () => ModalHost },
  Toasts: { title: "Avisos breves", load: () => Toasts },
  BottomSheet: { title: "Panel inferior", load: () => BottomSheet },
  CallToAction: { title: "Llamado a la acción", load: () => CallToAction },
  Tabs: { title: "Pestañas", load: () => Tabs },
  VButtons: { title: "Botones V", load: () => VButtons },
  VFields: { title: "Campos V, textos con estilo y tarjeta de información", load: () => VFields },
  SubHeader: { title: "Subencabezado", load: () => SubHeader },
  EmptyStates: { title: "Estados vacíos", load: () => EmptyStates },
  ChipsAndSheet: { title: "Chips y panel", load: () => ChipsAndSheet },
  StoreFormats: { title: "Formatos de sucursal", load: () => StoreFormats },
  Collapsibles: { title: "Desplegables", load: () => Collapsibles },
  SmallCards: { title: "Tarjetas pequeñas", load: () => SmallCards },
  StatusAndCart: { title: "Estados y carrito", load: () => StatusAndCart },
  Prices: { title: "Precios", load: () => Prices },
  Products: { title: "Productos: precios, botones y favoritos", load: () => Products },
  LoyaltyCard: { title: "Tarjeta de fidelidad", load: () => LoyaltyCard },
  Recommendations: { title: "Recomendaciones", load: () => Recommendations },
  WeeklyFavourite: { title: "Favorito de la semana", load: () => WeeklyFavourite },
  SearchAndBranch: { title: "Búsqueda y sucursal", load: () => SearchAndBranch },
  ListItem: { title: "Elemento de lista", load: () => ListItem },
  CartParts: { title: "Carrito: filas, grupos y resumen", load: () => CartParts },
  TrackingCards: { title: "Seguimiento de pedidos", load: () => TrackingCards },
  CartPresses: { title: "Carrito: lista de prueba", load: () => CartPresses },
  Stepper: { title: "Pasos", load: () => Stepper },
  Maps: { title: "Mapas", load: () => Maps },
  Coupons: { title: "Cupones y su código QR", load: () => Coupons },
};
