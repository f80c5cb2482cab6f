/*
 * Writes one HTML page that shows pictures, drawings made in code and animations on three
 * backgrounds, for comparison by eye. Each section turns its source into figures, and the page
 * joins the sections as it is built. Paths for reading and writing start at the working directory,
 * while those inside the page start at the sheet's own folder, hence their leading `../`.
 */
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, parse } from 'node:path';
import { freeCup, stampCup } from '../packages/common/src/ui/artwork/coffeeCups';
import { drawings } from '../packages/common/src/ui/artwork/drawings';
import { pictureFolders, type PictureFolder } from './pictureFolders';

const SHEET = 'artwork/contact-sheet.html';
const ANIMATIONS = 'packages/common/src/ui/artwork/animations';
const PLAYER = '../node_modules/lottie-web/build/player/lottie_light.min.js';
const GROUNDS = ['#ffffff', '#ffd204', '#171717'];
/**
 * Parts of the running time, from the first frame to the last.
 */
const FRAMES_SHOWN = [0, 0.25, 0.5, 0.75, 1];

type Animation = { ip: number; op: number; w: number; h: number };

/**
 * The content is repeated for each ground, so it must not hold an element with an id.
 */
const onEachGround = (content: string) =>
  GROUNDS.map((ground) => `<span style="background:${ground}">${content}</span>`).join('');

const figure = (name: string, content: string) =>
  `<figure><figcaption>${name}</figcaption>${onEachGround(content)}</figure>`;

function pictureSection({ source, target, scales }: PictureFolder): string {
  const figures = readdirSync(source)
    .sort()
    .map((svgFile) => {
      const { name } = parse(svgFile);
      // The size comes from the SVG source, which must have width and height side by side in this
      // order.
      const [, width, height] =
        /width="([\d.]+)" height="([\d.]+)"/.exec(readFileSync(join(source, svgFile), 'utf8')) ??
        [];
      // Without a PNG the picture is taken to be a JPEG; whether that exists is not checked.
      const ending = existsSync(join(target, `${name}.png`)) ? 'png' : 'jpeg';
      const path = `../${target}/${name}`;
      const sharper = scales ? '' : ` srcset="${path}@2x.${ending} 2x, ${path}@3x.${ending} 3x"`;
      const size = `width="${width}" height="${height}"`;
      return figure(
        `${name} ${width} × ${height}`,
        `<img src="${path}.${ending}"${sharper} ${size}>`,
      );
    });
  return `<h2>${target}</h2>${figures.join('\n')}`;
}

/**
 * Samples of the cups in their different states join the plain drawings; a drawing of the same
 * name would be replaced.
 */
const markup: Record<string, string> = {
  ...drawings,
  'stamp purchased': stampCup('1', 'purchased'),
  'stamp selected': stampCup('2', 'selected'),
  'stamp empty': stampCup('3', 'empty'),
  'free cup': freeCup(1, true),
  'free cup not enabled': freeCup(1, false),
  'free cup out of reach': freeCup(0, false),
};
const drawingSection = () =>
  `<h2>Drawn in code</h2>${Object.entries(markup)
    .map(([name, svg]) => figure(name, svg))
    .join('\n')}`;

function animationSection(): string {
  // Without the folder the page simply lacks this section.
  if (!existsSync(ANIMATIONS)) return '';
  const figures = readdirSync(ANIMATIONS)
    .filter((file) => file.endsWith('.json'))
    .sort()
    .map((file) => {
      const json = readFileSync(join(ANIMATIONS, file), 'utf8');
      const { ip, op, w, h } = JSON.parse(json) as Animation;
      const frames = FRAMES_SHOWN.map((part) => {
        // `op` is the first frame no longer shown, hence the - 1. Counted from `ip`, a run from 0
        // to 149 gives 0, 37, 74, 111 and 148.
        const frame = Math.round((op - 1 - ip) * part);
        return `<i data-animation="${file}" data-frame="${frame}" style="width:${w}px;height:${h}px"></i>`;
      });
      // Stored once outside the figure, the data serves all 15 containers, five frames on three
      // grounds.
      const data = `<script type="application/json" id="${file}">${json}</script>`;
      return data + figure(`${file} ${w} × ${h}`, frames.join(''));
    });
  // The player has to load before the script that uses `lottie`, and both must follow the
  // containers they fill.
  return `<h2>${ANIMATIONS}</h2>${figures.join('\n')}
<script src="${PLAYER}"></script>
<script>
  for (const container of document.querySelectorAll('[data-animation]')) {
    const { animation, frame } = container.dataset;
    const animationData = JSON.parse(document.getElementById(animation).textContent);
    lottie
      .loadAnimation({ container, animationData, renderer: 'svg', loop: false, autoplay: false })
      .goToAndStop(Number(frame), true);
  }
</script>`;
}

const page = `<!doctype html>
<meta charset="utf-8">
<title>Artwork</title>
<style>
  body { font: 12px sans-serif; background: #c8c8d4; }
  figure { display: inline-block; margin: 6px; vertical-align: top; }
  figcaption { margin-bottom: 2px; }
  span { display: inline-block; }
  img { display: block; }
  i { display: inline-block; }
</style>
${pictureFolders.map(pictureSection).join('\n')}
${drawingSection()}
${animationSection()}
`;
writeFileSync(SHEET, page);
console.log(`Open ${SHEET} in a browser.`);
