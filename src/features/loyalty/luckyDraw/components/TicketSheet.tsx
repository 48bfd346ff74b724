import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { dateFormats } from '@/configuration/constants/dateFormats';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { FlatList } from '@/design/lists/FlatList';
import { ListFooter } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { useFormatDate } from '@/localisation/dates';
import { useLanguage } from '@/localisation/locale';
import { getRedeemedTicketsForCampaignAction, setRedeemedTicketsForCampaignAction } from '../../actions';
import { offerStyles } from '../../components/offerStyles';
import { NOT_LOADED } from '../../constants';
import type { JoinedLuckyDraw, LuckyDrawTicket } from '../../types';
import { getLuckyDrawDetail } from '../getLuckyDrawDetail';
import { PAGE_SIZE, useDrawPaging } from '../paging';
import { selectLuckyDraws } from '../selectors';

const noTickets = () => setRedeemedTicketsForCampaignAction({ data: [], totalRecords: NOT_LOADED });
const pageOf = (campaignId: string, page: number) =>
  getRedeemedTicketsForCampaignAction({ page, pageSize: PAGE_SIZE, campaignId });

/** Shows the customer's tickets in one lucky draw. The sheet is open while it is mounted. */
export function TicketSheet({ draw, onClosed }: { draw: JoinedLuckyDraw; onClosed: () => void }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { title, announcementDate } = getLuckyDrawDetail(draw, useLanguage());
  const { data, totalTickets } = useAppSelector((state) => selectLuckyDraws(state).redeemedTicketsDetails);
  const paging = useDrawPaging(totalTickets, 'tickets', (page) => dispatch(pageOf(draw.id, page)));

  useEffect(() => {
    // Clears the stored tickets, because tickets of another draw may have arrived after that draw's sheet was closed.
    dispatch(noTickets());
    dispatch(pageOf(draw.id, 1));
    return () => void dispatch(noTickets());
  }, [dispatch, draw.id]);

  return (
    <BottomSheet visible onDismiss={onClosed} dragFromTopOnly showCloseIcon contentStyle={styles.content}>
      <Text role="heading" style={fonts.style.tds_ui_font_heading_h3_semi}>
        {t('loyalty.luckyDraw.myTicketDetailModalTitle', { count: Math.max(totalTickets, draw.ticketCount) })}
      </Text>
      <Text style={fonts.style.tds_ui_font_medium_semi}>{title}</Text>
      {draw.enableAnnouncementDate ? (
        <Text style={offerStyles.note}>
          {t('loyalty.luckyDraw.winnerAnnouncementDate', { announcementDate })}
        </Text>
      ) : null}
      <View style={[styles.row, styles.headings]}>
        <Text style={offerStyles.note}>{t('loyalty.luckyDraw.refNum')}</Text>
        <Text style={offerStyles.note}>{t('loyalty.luckyDraw.redeemedAt')}</Text>
      </View>
      <FlatList
        data={data}
        keyExtractor={({ referenceId }) => referenceId}
        renderItem={({ item }) => <TicketRow ticket={item} />}
        onEndReached={paging.onEndReached}
        ListFooterComponent={<ListFooter {...paging} />}
      />
    </BottomSheet>
  );
}

function TicketRow({ ticket }: { ticket: LuckyDrawTicket }) {
  const format = useFormatDate()(dateFormats.luckyDrawMyTicketRedeemedAt);
  return (
    <View testID="ticket_row" style={styles.row}>
      <Text style={fonts.style.tds_ui_font_medium_semi}>{ticket.referenceId}</Text>
      <Text style={fonts.style.tds_ui_font_medium_regular}>{format(ticket.redeemedAt)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: spaces.tds_global_space_4, paddingBottom: spaces.tds_global_space_32 },
  row: { ...offerStyles.spread, ...sharedStyles.divider, paddingVertical: spaces.tds_global_space_12 },
  headings: { paddingBottom: spaces.tds_global_space_4 },
});
