import { ball, box, flat, line, oval, placed, svg, WHITE } from './paint';

const RED = '#D81E28';
const GOLD = '#FFC41F';
const GREY = '#C7C7C7';
const disc = flat(oval(90, 90, 90), '#F4F4F4');
const star = (colour: string) =>
  flat('M0-14l4 9.500 10 1-7.500 7 2.300 10L0 8.300l-8.800 5.200 2.300-10-7.500-7 10-1z', colour);

export const emptyDrum = () =>
  svg(
    180,
    180,
    disc +
      line('M66 146l24-62 24 62M56 146h68', GREY, 7) +
      flat(oval(90, 80, 46), WHITE) +
      line(`${oval(90, 80, 46)}M136 80h14v-18`, GREY, 6) +
      ball(oval(76, 106, 12), RED) +
      ball(oval(101, 108, 12), GOLD) +
      ball(oval(90, 86, 12), GREY),
  );

const ticket = (colour: string) =>
  flat('M-58-32h116v20a12 12 0 0 0 0 24v20h-116v-20a12 12 0 0 0 0-24z', colour) +
  line('M26-22v6M26-3v6M26 16v6', WHITE, 3) +
  placed(star(WHITE), -10, 0, 1.2);

export const emptyTicket = () =>
  svg(180, 180, disc + placed(ticket(GREY), 88, 78, 1, -20) + placed(ticket(RED), 92, 102, 1, 4));

export const openedGift = () =>
  svg(
    280,
    240,
    flat(oval(140, 124, 112), '#FFF7D4') +
      flat(box([82, 126, 116, 88], 8), RED) +
      flat(box([128, 126, 24, 88]), GOLD) +
      placed(
        line('M0-14c-34-44-58 4 0 0c58 4 34-44 0 0', GOLD, 8) +
          flat(box([-68, -14, 136, 30], 6), '#EE3B43') +
          flat(box([-12, -14, 24, 30]), GOLD),
        134,
        84,
        1,
        -12,
      ) +
      placed(star(GOLD), 226, 84, 1.3, 14) +
      placed(star(RED), 44, 140, 0.9, -10) +
      placed(star(GOLD), 52, 50, 0.8) +
      placed(star(RED), 214, 34, 0.6),
  );
