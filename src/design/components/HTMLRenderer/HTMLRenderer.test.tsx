import { fireEvent, render, screen } from '@testing-library/react-native';
import { linking } from '@/platform/linking';
import { HTMLRenderer } from '.';
// Compiles `HTMLContent` now. Otherwise, the first test would have to wait for the compiler.
import './HTMLContent';

async function show(html: string) {
  render(<HTMLRenderer enableTablePlugin source={{ html }} />);
  await screen.findByTestId('html_table');
}

test.each([
  ['https://shop.example/a', true],
  ['mailto:help@shop.example', true],
  ['tel:020000000', true],
  ['javascript:alert(1)', false],
  ['intent://pay', false],
  ['file:///etc/hosts', false],
])('a link to %s is opened: %s', async (link, isOpened) => {
  await show(`<a href="${link}">Link</a><table><tr><td>Cell</td></tr></table>`);
  fireEvent.press(screen.getByText('Link'));
  fireEvent(screen.getByTestId('html_table'), 'message', {
    data: JSON.stringify({ link }),
    url: 'about:blank',
  });
  expect(jest.mocked(linking.openURL).mock.calls).toEqual(isOpened ? [[link], [link]] : []);
});

test('a table is shown without scripts, event handlers and unsafe URLs, and cannot open another page', async () => {
  await show(`<table onload="a()"><tr><td colspan="2" style='"><script>b()</script>'><script>c()</script>
    <font>1 &lt; 2</font><img src="javascript:d()" onerror="e()"><iframe src="https://x.example"></iframe></td></tr></table>`);
  const { source, shouldLoad } = screen.getByTestId('html_table').props;

  expect(source.html.split('<main>')[1].replace(/\n */g, '')).toBe(
    '<table><tr><td colspan="2" style="&#34;&#62;&#60;script&#62;b()&#60;/script&#62;">1 &#60; 2<img></td></tr></table></main>',
  );
  expect(['about:blank', 'https://x.example'].map(shouldLoad)).toEqual([true, false]);
});
