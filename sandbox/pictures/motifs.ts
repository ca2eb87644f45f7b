/** What stands on the hills of a picture: 800 wide, the ground at 400, drawn around 400. */
export type Motif = (color: Colors) => string;

/**
 * The values go straight into fill and stroke attributes, so they have to be colours SVG
 * understands. `Mood` in scene.ts extends this type, so a whole mood can be passed to a motif.
 */
export interface Colors {
  main: string;
  second: string;
  warm: string;
  light: string;
  dark: string;
}

/**
 * Joins with an empty string because an array placed in a template would put commas between its
 * items. Indexes start at 0. A piece need not be a whole element: `cattle` joins bare path
 * commands.
 */
export const each = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

/**
 * The field's crest is at y 375 and the nine furrows start just below it, at 378. `i - 4` runs
 * from -4 to 4, which fans them out evenly about x 400: the first starts at 280 and ends at -360,
 * outside the picture, while the middle one goes straight down. House and plants follow, so they
 * cover the furrows.
 */
const farm: Motif = ({ second, warm, light, dark }) => `
  <path d="M0 500V410q400-70 800 0v90z" fill="#7a5a3c"/>
  ${each(9, (i) => `<path d="M${400 + (i - 4) * 30} 378Q${400 + (i - 4) * 90} 420 ${400 + (i - 4) * 190} 505" stroke="${second}" stroke-width="${10 + Math.abs(i - 4)}" fill="none" stroke-linecap="round"/>`)}
  <path d="M300 372v-66l62-40 62 40v66z" fill="${light}"/><path d="M286 312l76-52 76 52-10 12-66-44-66 44z" fill="${warm}"/><rect x="346" y="326" width="32" height="46" rx="4" fill="${dark}"/>
  ${each(3, (i) => `<g transform="translate(${478 + i * 46} ${378 + i * 4})"><path d="M0 0v-62" stroke="${dark}" stroke-width="5"/><path d="M0-20q-26-4-28-26 26 0 28 26zM0-36q26-4 28-26-26 0-28 26z" fill="${second}"/><circle cy="-66" r="9" fill="${warm}"/></g>`)}`;

/**
 * The animal has its own origin, moved to 505, 268. Its legs precede the body, which hides their
 * tops. The fence is one path drawn last, in front: each post starts with an absolute `M`, so it
 * does not depend on where the rails ended.
 */
const cattle: Motif = ({ main, warm, light, dark }) => `
  <path d="M120 372v-120l100-62 100 62v120z" fill="${warm}"/><path d="M104 262l116-76 116 76-12 14-104-66-104 66z" fill="${dark}"/><rect x="188" y="290" width="64" height="82" rx="6" fill="${light}"/><path d="M188 290l64 82m0-82l-64 82" stroke="${warm}" stroke-width="5"/>
  <g transform="translate(505 268)"><path d="M-90 40v70m44-70v70m92-70v70m40-70v70" stroke="${dark}" stroke-width="16" stroke-linecap="round"/><rect x="-108" y="-30" width="210" height="100" rx="44" fill="${light}"/><path d="M-60-28q46-6 50 34-40 26-68-4zM30 0q44-14 58 18-10 40-46 32-26-22-12-50z" fill="${dark}"/><path d="M92-46h60q16 30-6 62-28 14-54-8z" fill="${light}"/><rect x="126" y="-14" width="34" height="28" rx="13" fill="#eeb59a"/><circle cx="116" cy="-26" r="5" fill="${dark}"/><path d="M104-40q-26-4-28-24 24-4 38 16z" fill="${dark}"/></g>
  <path d="M0 420h800M0 450h800${each(9, (i) => `M${40 + i * 90} 400v70`)}" stroke="${main}" stroke-width="9" stroke-linecap="round" opacity=".85"/>`;

/**
 * The water starts at 330, above the usual ground, and hides the hills below that line. The boat
 * comes before the three front waves, so the first, at 406 with crests up to 395, washes over its
 * hull. In a wave, `t` mirrors the previous curve, turning crest into trough.
 */
const sea: Motif = ({ main, warm, light, dark }) => `
  <path d="M0 330h800v170H0z" fill="${main}"/><path d="M0 340q50-18 100 0t100 0 100 0 100 0 100 0 100 0 100 0 100 0v20H0z" fill="#fff" opacity=".25"/>
  <g transform="translate(400 330)"><path d="M-6-190h12V20h-12z" fill="${dark}"/><path d="M14-184Q130-110 120-6H14z" fill="${light}"/><path d="M-14-160Q-96-96-92-6h78z" fill="${warm}"/><path d="M-150 6h300q-22 66-72 66H-92q-42 0-58-66z" fill="${dark}"/><path d="M-138 24h276" stroke="${warm}" stroke-width="8"/></g>
  ${each(3, (i) => `<path d="M0 ${406 + i * 34}q50-22 100 0t100 0 100 0 100 0 100 0 100 0 100 0 100 0v120H0z" fill="${i % 2 ? '#fff' : main}" opacity="${0.2 + i * 0.16}"/>`)}`;

/**
 * Eight awning strips of 49 run from 204 to 596, under a board slightly wider on both sides. Odd
 * goods are 12 taller and start 12 higher, so they all stand on 388, the foot of the wall (328 +
 * 60 or 340 + 48).
 */
const shop: Motif = ({ main, second, warm, light, dark }) => `
  <rect x="220" y="200" width="360" height="188" rx="8" fill="${light}"/><rect x="250" y="286" width="180" height="102" fill="#fff" opacity=".65"/><rect x="462" y="278" width="84" height="110" rx="6" fill="${dark}"/>
  ${each(8, (i) => `<path d="M${204 + i * 49} 190h49v56q-24 26-49 0z" fill="${i % 2 ? '#fff' : main}"/>`)}<rect x="196" y="174" width="408" height="22" rx="8" fill="${dark}"/>
  ${each(4, (i) => `<rect x="${258 + i * 42}" y="${340 - (i % 2) * 12}" width="34" height="${48 + (i % 2) * 12}" rx="5" fill="${i % 2 ? warm : second}"/>`)}
  <path d="M140 388h96v-44h-96zM150 344h76l-10-30h-56z" fill="${warm}"/>${each(4, (i) => `<circle cx="${164 + i * 16}" cy="312" r="12" fill="${second}"/>`)}`;

/**
 * The table fills everything from 372 down, so no ground shows. The bowl's rim is drawn over its
 * body and the food over the rim. Steam rises from 210 to 106, its upper half mirroring the lower
 * through `t`.
 */
const meal: Motif = ({ main, second, warm, light, dark }) => `
  <rect y="372" width="800" height="128" fill="${warm}"/><rect y="372" width="800" height="14" fill="${dark}" opacity=".18"/>
  <path d="M262 262h276q-6 124-138 124T262 262z" fill="${main}"/><path d="M290 300h220" stroke="${light}" stroke-width="9" opacity=".8"/><ellipse cx="400" cy="262" rx="138" ry="26" fill="${light}"/><path d="M300 258q30-40 64-14 20-44 62-12 44-24 74 24-40 20-100 20t-100-18z" fill="${second}"/><circle cx="372" cy="250" r="14" fill="#d95d4a"/><circle cx="436" cy="246" r="12" fill="#f6c453"/>
  ${each(3, (i) => `<path d="M${350 + i * 50} 210q-22-26 0-52t0-52" stroke="#fff" stroke-width="10" fill="none" stroke-linecap="round" opacity=".75"/>`)}
  <path d="M584 386V250m22 136V250" stroke="${dark}" stroke-width="10" stroke-linecap="round"/><ellipse cx="190" cy="386" rx="62" ry="14" fill="${light}"/><path d="M150 334h80l-8 50h-64z" fill="${light}"/><path d="M228 344q30 2 20 24-10 10-24 6" stroke="${light}" stroke-width="9" fill="none"/>`;

/**
 * The rope sags to 183 at x 400, but the clothes have fixed coordinates near it. Changing the
 * curve means moving them as well, or they will hang beside the rope.
 */
const clothes: Motif = ({ main, second, warm, light, dark }) => `
  <path d="M150 160Q400 206 650 160M150 150v250m500-250v250" stroke="${dark}" stroke-width="9" fill="none" stroke-linecap="round"/>
  <path d="M196 176l34-8q20 16 40 4l34 10-8 54-20-6v120h-70V230l-20 4z" fill="${main}"/><path d="M212 262h56M212 292h56M212 322h56" stroke="${light}" stroke-width="8"/>
  <path d="M362 190h76l16 60-20 8 42 116H324l42-116-20-8z" fill="${warm}"/>${each(4, (i) => `<path d="M${352 + i * 26} ${300 + (i % 2) * 26}q9-14 18 0-9 14-18 0z" fill="${light}"/>`)}
  <path d="M512 182l94-12v190q-24 18-46 0t-48 2z" fill="${second}"/>${each(5, (i) => `<path d="M514 ${212 + i * 30}l90-10" stroke="#fff" stroke-width="7" opacity=".7"/>`)}`;

/**
 * The basket narrows downwards, and its woven rows with it: each starts 4 further in and is 8
 * shorter, so it stays centred on 400. The last runs from 342 to 458. Odd rows shift their dashes
 * by 12, half of the 14 + 10 pattern, so that dashes alternate between rows.
 */
const crafts: Motif = ({ main, second, warm, light, dark }) => `
  <rect x="120" y="372" width="560" height="20" rx="8" fill="${dark}"/>
  <path d="M210 372q-60-74-6-142l-14-34h92l-14 34q54 68-6 142z" fill="${warm}"/><path d="M184 284h108M184 308h108" stroke="${light}" stroke-width="9"/>
  <path d="M340 372l-20-110h160l-20 110z" fill="${light}"/>${each(5, (i) => `<path d="M${326 + i * 4} ${284 + i * 20}h${148 - i * 8}" stroke="${warm}" stroke-width="8" stroke-dasharray="14 10" stroke-dashoffset="${(i % 2) * 12}"/>`)}<path d="M334 262q66-96 132 0" stroke="${warm}" stroke-width="12" fill="none"/>
  <path d="M560 372q-50-30-44-96 4-42 30-60v-50h56v50q26 18 30 60 6 66-44 96z" fill="${main}"/>${each(4, (i) => `<path d="M${526 + i * 25} 292l12-18 12 18-12 18z" fill="${i % 2 ? second : light}"/>`)}`;

/**
 * Remainder and quotient of the index give column and row. Window 4 has column 1 and row 1, hence
 * 328, 316. The bricks do the same with two columns. The crane's load is centred on its cable at
 * 486.
 */
const building: Motif = ({ main, second, warm, light, dark }) => `
  <rect x="230" y="216" width="250" height="178" fill="${light}"/>${each(6, (i) => `<rect x="${254 + (i % 3) * 74}" y="${240 + Math.floor(i / 3) * 76}" width="46" height="50" rx="4" fill="${main}"/>`)}
  <path d="M212 222l143-80 143 80z" fill="${warm}"/>
  <path d="M590 394V96m-130 28h216M590 96l-120 28M590 96l76 28M486 124v66" stroke="${second}" stroke-width="11" fill="none" stroke-linecap="round"/><rect x="462" y="188" width="48" height="32" rx="4" fill="${dark}"/>
  ${each(4, (i) => `<rect x="${110 + (i % 2) * 50}" y="${368 - Math.floor(i / 2) * 26}" width="46" height="22" rx="3" fill="${warm}"/>`)}`;

/**
 * The last two windows get 184 extra, which takes them past the door: they start at 258 and 308,
 * then at 442 and 492. The cross keeps its red in every mood.
 */
const clinic: Motif = ({ main, second, warm, light, dark }) => `
  <rect x="230" y="200" width="340" height="194" rx="10" fill="${light}"/><rect x="214" y="186" width="372" height="26" rx="10" fill="${main}"/><rect x="368" y="306" width="64" height="88" rx="6" fill="${dark}"/>
  <circle cx="400" cy="252" r="36" fill="#fff"/><path d="M390 228h20v14h14v20h-14v14h-20v-14h-14v-20h14z" fill="#e2574c"/>
  ${each(4, (i) => `<rect x="${258 + (i % 2) * 50 + (i > 1 ? 184 : 0)}" y="300" width="36" height="44" rx="4" fill="${second}" opacity=".75"/>`)}
  <path d="M120 394q-34-60 20-92 54 32 20 92z" fill="${second}"/><path d="M140 394v-60" stroke="${dark}" stroke-width="7"/><path d="M630 394q-30-52 20-82 50 30 20 82z" fill="${warm}"/><path d="M650 394v-52" stroke="${dark}" stroke-width="7"/>`;

/**
 * The extra 258 puts the second pair of windows where the first would be if mirrored about 400:
 * 226 to 316 on the left, 484 to 574 on the right.
 */
const school: Motif = ({ main, second, warm, light, dark }) => `
  <path d="M200 394V260h400v134z" fill="${light}"/><path d="M180 266l100-66h240l100 66z" fill="${warm}"/><path d="M340 394V232l60-44 60 44v162z" fill="#fff"/><path d="M326 240l74-56 74 56-9 12-65-48-65 48z" fill="${main}"/><rect x="376" y="316" width="48" height="78" rx="5" fill="${dark}"/><circle cx="400" cy="268" r="17" fill="${main}"/>
  ${each(4, (i) => `<rect x="${226 + (i % 2) * 52 + (i > 1 ? 258 : 0)}" y="296" width="38" height="46" rx="4" fill="${main}" opacity=".8"/>`)}
  <path d="M400 188v-76" stroke="${dark}" stroke-width="6"/><path d="M402 112h58v18h-58z" fill="#e2574c"/><path d="M402 130h58v18h-58z" fill="#fff"/>
  <g transform="translate(96 352)"><rect width="88" height="18" rx="4" fill="${second}"/><rect x="8" y="20" width="84" height="20" rx="4" fill="${main}"/><rect x="-6" y="-18" width="78" height="16" rx="4" fill="${warm}"/></g>`;

/**
 * The towers, 44 wide, start at 164 and 592, so both stand 192 away from the centre line. Of the
 * five arches, index 2 is centred on 400 and becomes the solid, dark door. The crescent is two
 * arcs between the same points, with radii 19 and 15.
 */
const mosque: Motif = ({ main, second, warm, light, dark }) => `
  <rect x="250" y="270" width="300" height="124" fill="${light}"/><path d="M292 272q-8-92 108-136 116 44 108 136z" fill="${main}"/><path d="M400 138v-30" stroke="${warm}" stroke-width="7"/><path d="M414 84a19 19 0 1 0 0 30 15 15 0 1 1 0-30z" fill="${warm}"/>
  ${each(2, (i) => `<g transform="translate(${i ? 592 : 164} 0)"><rect y="190" width="44" height="204" fill="${light}"/><path d="M-6 192q28-70 56 0z" fill="${second}"/><rect x="-7" y="236" width="58" height="10" rx="4" fill="${warm}"/></g>`)}
  ${each(5, (i) => `<path d="M${268 + i * 56} 394v-62q20-34 40 0v62z" fill="${i === 2 ? dark : main}" opacity="${i === 2 ? 1 : 0.55}"/>`)}`;

/**
 * The order builds the parcel: box, lid over its upper edge, ribbon across both, bow on top.
 * `scene` also uses this motif for a subject it does not know.
 */
const gift: Motif = ({ main, second, warm, light, dark }) => `
  <path d="M300 394V262h200v132z" fill="${warm}"/><rect x="284" y="236" width="232" height="40" rx="8" fill="${main}"/><path d="M384 236h32v158h-32z" fill="${light}"/><path d="M400 234q-76-12-62-58 38-22 62 58zM400 234q76-12 62-58-38-22-62 58z" fill="${second}"/>
  <path d="M180 394v-84q0-20 20-20h52v104z" fill="${light}"/><path d="M216 336q-26-22-8-38 12-6 20 6 10-12 22-4 14 16-12 38l-11 9z" fill="#e2574c"/><path d="M548 394v-70h74v70z" fill="${second}"/><circle cx="585" cy="312" r="24" fill="${warm}"/><path d="M566 350h38" stroke="${dark}" stroke-width="8" stroke-linecap="round"/>`;

/**
 * The six bricks are laid out in three columns and two rows, like the windows in `building`. They
 * come after the wall they decorate and before the posts and roof.
 */
const water: Motif = ({ main, second, warm, light, dark }) => `
  <g transform="translate(560 384)"><path d="M0 0v-72" stroke="${dark}" stroke-width="12"/><path d="M-96-60l34-92H104L70-60z" fill="${main}"/><path d="M-84-90H82M-73-122H94M-44-60l34-92M14-60l34-92" stroke="${light}" stroke-width="5"/></g>
  <path d="M196 394v-74h172v74z" fill="${light}"/>${each(6, (i) => `<rect x="${200 + (i % 3) * 56}" y="${328 + Math.floor(i / 3) * 32}" width="50" height="26" rx="4" fill="${warm}" opacity=".65"/>`)}<path d="M210 322V190m144 132V190" stroke="${dark}" stroke-width="11"/><path d="M180 200l102-62 102 62z" fill="${second}"/><path d="M282 196v72" stroke="${dark}" stroke-width="5"/><path d="M258 266h48l-7 40h-34z" fill="${warm}"/>
  <path d="M438 168q46 60 0 82-46-22 0-82z" fill="${main}"/><path d="M426 214q-2 16 10 22" stroke="#fff" stroke-width="6" fill="none" stroke-linecap="round"/>`;

/**
 * Looked up by plain text. The keys have to equal the names in `sectors` of reference/lists.ts,
 * while 'Masjid' is chosen in routes.ts from a campaign's title or for some partners. A renamed
 * sector raises no error; its pictures just fall back to 'Sosial', so that key has to stay.
 */
export const motifs: Record<string, Motif> = {
  Pertanian: farm,
  Peternakan: cattle,
  Perikanan: sea,
  Perdagangan: shop,
  Kuliner: meal,
  Fesyen: clothes,
  Kerajinan: crafts,
  Konstruksi: building,
  Kesehatan: clinic,
  Pendidikan: school,
  Sosial: gift,
  'Energi & Air': water,
  Masjid: mosque,
};
