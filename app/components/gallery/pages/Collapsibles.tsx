import { useState } from "react";
import { Text } from "@/components/base/Text";
import { banner } from "@/components/gallery/banner";
import { CollapsibleView } from "@/components/nvl/CollapsibleView";
import { CollapsibleWithImage } from "@/components/nvl/CollapsibleWithImage";
import { TextWithUrls } from "@/components/nvl/TextWithUrls";

const drinks = [
  { id: 1, name: "Gaseosas" },
  { id: 2, name: "Aguas saborizadas sin gas y jugos listos para tomar" },
  { id: 3, name: "Vinos" },
];

export function Collapsibles() {
  const [chosen, setChosen] = useState("");
  const [openId, setOpenId] = useState<string | undefined>("Cupones");
  const band = {
    source: banner,
    productIcon: "/favicon.ico",
    onPressSubcategory: ({ name }: { name: string }) => setChosen(name),
  };
  return (
    <>
      <Text text={`Elegiste: ${chosen}`} />
      <CollapsibleWithImage
        {...band}
        title="Bebidas"
        category={{ subcategories: drinks }}
        iconStart="plus"
        iconEnd="minus"
      />
      <CollapsibleWithImage
        {...band}
        defaultCollapsed
        title="Una categoría con un nombre muy largo que ocupa dos renglones"
        category={{ subcategories: drinks }}
        iconStart="plus"
        iconEnd="minus"
      />
      <CollapsibleWithImage {...band} title="Sin subcategorías" category={{ subcategories: [] }} />
      {["Cupones", "Compra online y envíos a domicilio en todo el país"].map((title) => (
        <CollapsibleView
          key={title}
          headerData={{ title }}
          isOpen={openId === title}
          onToggle={() => setOpenId(openId === title ? undefined : title)}
          Component={
            <TextWithUrls text="<p>Los cupones están en www.norvale.com.ar.</p><p>Duran un mes.</p>" />
          }
        />
      ))}
    </>
  );
}
