import { HTMLRenderer } from '@/design/components/HTMLRenderer';
import { fontSizeGlobal, fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';

const TEXT = { fontSize: fontSizeGlobal.tds_global_font_size_14, lineHeight: 22 };
const TAGS = {
  pre: { fontFamily: fonts.family.notoSans.regular },
  li: { marginBottom: spaces.tds_global_space_4, paddingLeft: spaces.tds_global_space_4 },
};

export const CampaignRules = ({ html }: { html: string }) => (
  <HTMLRenderer source={{ html }} baseStyle={TEXT} tagsStyles={TAGS} />
);
