import { type RouteProp, useRoute } from "@react-navigation/native";
import { Text } from "@/components/base/Text";
import { Chip } from "@/components/nvl/Chip";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { TextWithUrls } from "@/components/nvl/TextWithUrls";
import type { AccountRoutes } from "@/routes/params/account";
import { goBack } from "@/routes/ref";
import { pageStyles } from "@/screens/account/pageStyles";

export function QuestionDetailScreen() {
  // Opened without parameters, the screen shows an empty page instead of crashing.
  const { params } = useRoute<RouteProp<Partial<AccountRoutes>, "QuestionDetailScreen">>();
  return (
    <NVLHeaderWrapper
      secondary
      titleTx="frequentQuestions.header"
      leftIcon="back"
      onLeftPress={goBack}
      styleChildren={pageStyles.padded}
    >
      <Text weight="bold" text={params?.question} style={pageStyles.blue} />
      <TextWithUrls text={params?.answer ?? ""} />
      {!!params?.subTitle && <Chip text={params.subTitle} />}
    </NVLHeaderWrapper>
  );
}
