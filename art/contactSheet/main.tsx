// The page that art/sheets.ts takes pictures of. It shows every icon with its name, enlarged and at its default size.
import { registerRootComponent } from 'expo';
import { type CSSProperties, useState } from 'react';
import type { IconComponent } from '@/icons/builders/types';

type Icons = Record<string, IconComponent>;
type Folder = { keys(): string[]; (file: string): Icons };

declare const require: { context(folder: string, deep: boolean, files: RegExp): Folder };

const tables = require.context('../../src/icons/table', false, /^\.\/(?!index|inks)\w+\.tsx?$/);
const components = require.context('../../src/icons/components', false, /^\.\/\w+\.tsx?$/);

const ICONS_A_SHEET = 24;
const ENLARGED_SIDE = 96;
const GROUNDS = ['#ffffff', '#5b6070'];

function groups(): [string, [string, IconComponent][]][] {
  const listed: Icons = Object.assign({}, ...tables.keys().map(tables));
  const handWritten: Icons = Object.assign({}, ...components.keys().map(components));
  return [
    ...tables
      .keys()
      .map((file): [string, [string, IconComponent][]] => [
        file.replace(/^\.\/|\.\w+$/g, ''),
        Object.entries(tables(file)),
      ]),
    ['unlisted', Object.entries(handWritten).filter(([name]) => /^[A-Z]/.test(name) && !(name in listed))],
  ];
}

const column: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 8,
  padding: 8,
};

function Specimen({ name, Icon }: { name: string; Icon: IconComponent }) {
  const [area, setArea] = useState<DOMRect>();
  const zoom = area ? Math.max(ENLARGED_SIDE / Math.max(area.width, area.height, 1), 1.5) : 1;
  const measure = (box: HTMLElement | null) => {
    if (box && !area) setArea(box.getBoundingClientRect());
  };

  return (
    <div style={{ border: '1px solid #ccc', font: '12px sans-serif', textAlign: 'center' }}>
      <div style={{ display: 'flex' }}>
        {GROUNDS.map((background) => (
          <div key={background} style={{ ...column, background, flexGrow: 1 }}>
            <div style={{ display: 'flex', zoom, boxShadow: `0 0 0 ${1 / zoom}px #8883` }}>
              <Icon />
            </div>
            <div ref={measure} style={{ display: 'flex' }}>
              <Icon />
            </div>
          </div>
        ))}
      </div>
      {name} {area && `${Math.round(area.width)}×${Math.round(area.height)}`}
    </div>
  );
}

const sheet: CSSProperties = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'flex-start',
  gap: 6,
  padding: 6,
};

function Sheets() {
  return groups().flatMap(([group, icons]) =>
    Array.from({ length: Math.ceil(icons.length / ICONS_A_SHEET) }, (_, page) => (
      <section key={`${group}-${page + 1}`} data-group={group} style={sheet}>
        {icons.slice(page * ICONS_A_SHEET, (page + 1) * ICONS_A_SHEET).map(([name, Icon]) => (
          <Specimen key={name} name={name} Icon={Icon} />
        ))}
      </section>
    )),
  );
}

registerRootComponent(() => (
  <main style={{ width: '100%', overflow: 'auto' }}>
    <Sheets />
  </main>
));
