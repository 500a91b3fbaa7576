import { Accordion as AccordionList } from "@/components/nvl/Accordion";
import { StyledText } from "@/components/nvl/StyledText";
import { TextWithUrls } from "@/components/nvl/TextWithUrls";
import { colors } from "@/theme/colors";
import { typography } from "@/theme/typography";

const terms = `<p>Válido del <b>1 al 31</b> de mayo en <i>todas</i> las sucursales.</p>
<ul><li>No acumulable con otras promociones.</li><li>Tope de reintegro: <u>$5.000</u> por persona, por mes y por medio de pago.</li></ul>
<p>Bases en <a href="https://www.norvale.com.ar/bases">nuestro sitio</a> o <a href="javascript:alert(1)">acá</a>.</p>`;

const plain =
  "Escribinos a ayuda@norvale.com.ar o entrá en www.norvale.com.ar/ayuda.\nAtendemos de 8 a 20 h.";

const marked = { color: colors.palette.blue100, fontFamily: typography.primary.bold };

export function Accordion() {
  return (
    <>
      <AccordionList data={{ Condiciones: terms }} />
      <AccordionList
        leftIcon
        data={{
          "¿Cómo uso un cupón?": plain,
          "Un título largo que ocupa más de un renglón": terms,
        }}
      />
      <AccordionList leftIcon iconName="info" subTitle="Tienda" data={{ Horarios: plain }} />
      <AccordionList data={{}} />
      <TextWithUrls text={plain} />
      <TextWithUrls text="" />
      <StyledText text="Aplica sobre <custom>Precio Normal</custom>" customStyle={marked} />
      <StyledText fullWidth tx="price.packForOneUnit" customStyle={marked} />
      <StyledText text="Sin cerrar <custom>queda a la vista" customStyle={marked} />
    </>
  );
}
