export const TILE = 640;

const houses = Array.from({ length: 256 }, (_, plot) => {
  const [width, height] = [18 + ((plot * 7) % 14), 16 + ((plot * 11) % 15)];
  const [x, y] = [(plot % 16) * 40 + 5, Math.floor(plot / 16) * 40 + 5];
  return (plot * 13) % 7 === 0 ? '' : `M${x} ${y}h${width}v${height}h-${width}z`;
}).join('');

const CANAL = 'M0 500C120 500 160 440 300 460S520 500 640 500';
const LANES = 'M80 0V640M400 0V640M520 0V280M0 120H640M0 600H640M80 400H240M400 360H640M160 120V280';
const ROADS = 'M240 0V640M0 280H640';

/** An invented neighbourhood as SVG shapes. Opposite edges match, so that the image can be repeated in all directions. */
export const STREETS = `<rect width="${TILE}" height="${TILE}" fill="#f1efe9"/><path d="${houses}" fill="#e2dfd6"/>
<path d="M240 120h160v160H240zM0 280h80v160H0z" fill="#cfe8c8"/><ellipse cx="330" cy="195" rx="36" ry="24" fill="#aed6f1"/>
<g fill="none"><path d="${CANAL}" stroke="#f1efe9" stroke-width="52"/><path d="${CANAL}" stroke="#aed6f1" stroke-width="24"/>
<path d="${LANES}" stroke="#d8d4c9" stroke-width="13"/><path d="${LANES}" stroke="#fff" stroke-width="10"/>
<path d="${ROADS}" stroke="#ecc96b" stroke-width="22"/><path d="${ROADS}" stroke="#fde9a9" stroke-width="18"/></g>`;
