/*
 * Shows a small web page in an iframe and follows its conversation with the app through the
 * `reports` text. The page contains `PAGE_BRIDGE` and answers a message with `heard` before it.
 * `expectReports` adds to one growing list, so each call checks the whole history, and an extra
 * report fails the test as well.
 */
import { PAGE_BRIDGE } from '@/platform/webView/pageBridge';
import { expect, test } from '../support/journey';

const SHOP = 'https://shop.example';
const PAGE = `<script>${PAGE_BRIDGE}</script>
  <script>addEventListener('message', ({ data }) => ReactNativeWebView.postMessage('heard ' + data))</script>
  <a href="/second">Next</a> <a href="https://outside.example/">Leave</a>`;

test('a page and the app exchange messages; the app is informed of each new URL and can block it', async ({
  page,
}) => {
  await page.route(`${SHOP}/**`, (route) => route.fulfill({ contentType: 'text/html', body: PAGE }));
  await page.goto(`/?page=${SHOP}/first#WebView/conversation`);
  const [frame, reports] = [page.frameLocator('iframe'), page.getByTestId('reports')];
  const expected: string[] = [];
  const expectReports = (...more: string[]) => {
    expected.push(...more);
    return expect(reports).toHaveText(expected.join('\n'));
  };

  await expectReports(`at ${SHOP}/first, back false`);
  // This message comes from the app's own window, not from the frame. It must leave no line, or
  // the next `expectReports` fails.
  await page.evaluate(() => window.postMessage('from another window', '*'));
  await frame.getByText('Leave').click();
  // No `at` line follows here, since this URL is blocked; `/second` below gives both `asked` and
  // `at`.
  await expectReports('asked https://outside.example/');
  await frame.getByText('Next').click();
  await expectReports(`asked ${SHOP}/second`, `at ${SHOP}/second, back true`);
  await page.getByText('Send').click();
  await expectReports(`message heard ping from ${SHOP}/second`);
  await page.getByRole('button', { name: 'Back' }).click();
  await expectReports(`at ${SHOP}/first, back false`);
});

test("a page that can't be loaded is reported as failed", async ({ page }) => {
  await page.route(`${SHOP}/**`, (route) => route.abort());
  await page.goto(`/?page=${SHOP}/first#WebView/conversation`);
  await expect(page.getByTestId('reports')).toContainText(`failed ${SHOP}/first`);
});
