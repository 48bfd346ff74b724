// Functions that run in the page must not contain named functions, because tsx would wrap these in a helper that the page does
// not have.
import type { Page } from '@playwright/test';

/**
 * How long the page must stay unchanged before a picture is taken. This is longer than a second, because a card's ribbon
 * appears a second after the card.
 */
const QUIET_MS = 1200;
const MOST_MS = 3500;
/** Endless animations are paused at this time, so that no text is half faded in the picture. */
const LOOP_MOMENT_MS = 750;

/** Waits until the page no longer changes and its pictures and fonts have loaded. Then pauses endless animations. */
export const settle = (page: Page) =>
  page.evaluate(
    async ([quiet, most, loopMoment]) => {
      const start = performance.now();
      let changed = start;
      const observer = new MutationObserver(() => {
        changed = performance.now();
      });
      observer.observe(document.body, { subtree: true, childList: true, characterData: true });
      while (performance.now() - changed < quiet && performance.now() - start < most) {
        await new Promise((resolve) => setTimeout(resolve, 100));
        if ([...document.images].some((image) => !image.complete && image.loading !== 'lazy'))
          changed = performance.now();
      }
      observer.disconnect();
      await document.fonts.ready;
      for (const animation of document.getAnimations()) {
        if (animation.effect?.getTiming().iterations !== Infinity) continue;
        animation.pause();
        animation.currentTime = loopMoment;
      }
    },
    [QUIET_MS, MOST_MS, LOOP_MOMENT_MS] as const,
  );

/**
 * Finds texts that are still a translation key, and texts that are cut off at the edge of the screen. Areas that scroll
 * sideways are allowed to cut texts.
 */
export const faultyTexts = (page: Page) =>
  page.evaluate(() => {
    const faults = new Set<string>();
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    for (let node = texts.nextNode(); node; node = texts.nextNode()) {
      const [text, owner] = [node.textContent?.trim(), node.parentElement];
      if (!text || !owner?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
      if (/^[a-z]\w+(\.[a-zA-Z]\w+){2,}$|^[a-z]\w+\.[a-z]+[A-Z]\w+$|\{\{|\b(undefined|NaN)\b/.test(text))
        faults.add(`"${text}" is no text for a customer`);

      const range = document.createRange();
      range.selectNode(node);
      const { left, right } = range.getBoundingClientRect();
      let isCut = [0, innerWidth].some((edge) => left < edge - 1 && right > edge + 1);
      for (let box: Element | null = owner; box && isCut; box = box.parentElement) {
        const { overflowX, textOverflow, transform } = getComputedStyle(box);
        const slides = new DOMMatrix(transform).e !== 0;
        if (slides || overflowX === 'auto' || overflowX === 'scroll' || textOverflow === 'ellipsis')
          isCut = false;
      }
      if (isCut) faults.add(`"${text}" runs off the screen`);
    }
    return [...faults];
  });
