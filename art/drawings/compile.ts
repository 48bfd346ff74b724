import { optimize, type XastElement, type XastParent } from 'svgo';
import { type Attributes, parseStyle, splitRoot, writeAttributes } from '../lib/markup';
import { MOTIFS, parseReference, type Reference, readDrawing } from '../lib/motifs';
import { outlineText } from '../lib/outlineText';
import { type Source, stampOf } from './sources';

const camelCase = (name: string) => name.replace(/[-:](\w)/g, (_, letter: string) => letter.toUpperCase());

const elementsOf = (parent: XastParent) => parent.children.filter((child) => child.type === 'element');

/**
 * Returns the number of decimals for the coordinates of a drawing. The rounding error is about a thousandth of the drawing's
 * size, which is less than a pixel wherever the drawing is shown.
 */
function precisionFor(frame = '0 0 24 24'): number {
  const [, , width = 0, height = 0] = frame.split(/[ ,]+/).map(Number);
  return Math.min(width, height) >= 100 ? 1 : 2;
}

function parseRounded(svg: string, floatPrecision: number): XastElement[] {
  let shapes: XastElement[] = [];
  optimize(svg, {
    plugins: [
      'cleanupAttrs',
      'removeTitle',
      'removeDesc',
      {
        name: 'convertPathData',
        params: { floatPrecision, applyTransforms: false, convertToZ: false, removeUseless: false },
      },
      {
        name: 'collect',
        fn: (root) => {
          shapes = elementsOf(root).flatMap(elementsOf);
        },
      },
    ],
  });
  return shapes;
}

function writeProps({ style, ...attributes }: Attributes): string {
  const props = Object.entries({ ...attributes, ...parseStyle(style) }).map(([name, value]) => {
    const key = name.startsWith('--') ? `"${name}"` : camelCase(name.replace('xlink:', ''));
    return `${key}:${/^-?\d*\.?\d+$/.test(value) ? Number(value) : JSON.stringify(value)}`;
  });
  return `{${props.join(',')}}`;
}

/**
 * Returns the code of the module with the icon shapes of a group. Each drawing is a function, so that its shapes are created
 * only when it is rendered.
 */
export function compileGroup(group: string, sources: Source[]): string {
  const imports = new Set<string>();

  const nameOf = (reference: Reference) => {
    readDrawing(reference); // Throws here, instead of in the app, if the name is misspelt.
    if (reference.group === group) return camelCase(reference.name);
    const namespace = `$${camelCase(reference.group)}`;
    imports.add(`import * as ${namespace} from './${reference.group}.generated';`);
    return `${namespace}.${camelCase(reference.name)}`;
  };

  const writeShape = (element: XastElement): string => {
    const { href, ...place } = element.attributes;
    const reference = parseReference(href);
    if (reference) return `["drawing",${writeProps(place)},${nameOf(reference)}]`;
    const parts = [
      `"${element.name}"`,
      writeProps(element.attributes),
      ...elementsOf(element).map(writeShape),
    ];
    return `[${parts.join(',')}]`;
  };

  const writeDrawing = ({ name, svg }: Source) => {
    const { frame, inherited, body } = splitRoot(svg);
    // Removes the fill of an icon's root element. The app's icon builder sets the fill instead, so that a caller can change the
    // fill.
    if (group !== MOTIFS && inherited.fill === 'none') delete inherited.fill;
    const content = Object.keys(inherited).length > 0 ? `<g${writeAttributes(inherited)}>${body}</g>` : body;
    const root = '<svg xmlns:xlink="http://www.w3.org/1999/xlink">';
    const shapes = parseRounded(`${root}${outlineText(content)}</svg>`, precisionFor(frame)).map(writeShape);
    const fields = [...(frame ? [`frame:"${frame}"`] : []), `shapes:[${shapes.join(',')}]`];
    return `export const ${camelCase(name)}: Drawing = () => ({${fields.join(',')}});`;
  };

  const drawings = sources.map((source) => {
    try {
      return writeDrawing(source);
    } catch (cause) {
      throw new Error(`Cannot compile ${group}/${source.name}.svg`, { cause });
    }
  });
  const head = [
    stampOf(sources),
    "import type { Drawing } from '../builders/types';",
    ...[...imports].sort(),
  ];
  return [...head, '', ...drawings, ''].join('\n');
}
