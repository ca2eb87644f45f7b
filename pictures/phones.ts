/*
 * Turns the logo's mark into icon and splash drawings for the Android and iOS projects, keyed by
 * their path there. Android's entries are XML of its own kind, though they too are held in the
 * field svg; the vector ones are made by rewriting the mark's paths. Width is 0 for the entries
 * whose path ends in .xml or .svg, and 1024 for the one .png.
 */
import { deep, svg, white } from './kit.ts';
import { icon, mark } from './logo.ts';

const ANDROID = 'android/app/src/main/res';
const IOS = 'ios/App/App/Assets.xcassets';

/** Android's own kind of drawing; `size` is how large the mark stands in the middle. */
const vector = (side: number, size: number, drawing: string) => {
  // Only path elements are carried over; other shapes and transforms are dropped. Each path needs
  // its own fill and d in double quotes. The space before d keeps the search from matching the end
  // of another attribute, such as id.
  const paths = [...drawing.matchAll(/<path [^>]+>/g)].map(([path]) => {
    const [, fill] = /fill="([^"]+)"/.exec(path) ?? [];
    const [, data] = / d="([^"]+)"/.exec(path) ?? [];
    return `        <path android:fillColor="${fill}" android:fillType="evenOdd" android:pathData="${data}" />`;
  });
  // Centres a mark drawn on a 64 grid. With side 108 and size 40 the scale is 0.625 and the offset
  // 34, so it fills 34 to 74.
  const place = (side - size) / 2;
  return `<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="${side}dp"
    android:height="${side}dp"
    android:viewportWidth="${side}"
    android:viewportHeight="${side}">
    <group android:scaleX="${size / 64}" android:scaleY="${size / 64}" android:translateX="${place}" android:translateY="${place}">
${paths.join('\n')}
    </group>
</vector>
`;
};

/**
 * In Android's gradients an angle of 315 runs from the top left to the bottom right.
 */
const ground = `<shape xmlns:android="http://schemas.android.com/apk/res/android">
    <gradient android:angle="315" android:startColor="#1592d0" android:endColor="${deep}" />
</shape>
`;

/**
 * The drawable names must match the file names among the keys below, without their ending.
 */
const launcher = `<adaptive-icon xmlns:android="http://schemas.android.com/apk/res/android">
    <background android:drawable="@drawable/ic_launcher_background" />
    <foreground android:drawable="@drawable/ic_launcher_foreground" />
    <monochrome android:drawable="@drawable/ic_launcher_foreground" />
</adaptive-icon>
`;

/** By their place in the phone projects. */
export const phones = {
  [`${ANDROID}/mipmap-anydpi/ic_launcher.xml`]: { svg: launcher, width: 0 },
  [`${ANDROID}/drawable/ic_launcher_background.xml`]: { svg: ground, width: 0 },
  [`${ANDROID}/drawable/ic_launcher_foreground.xml`]: {
    svg: vector(108, 40, mark(white, '#9be397', '#6fce6a')),
    width: 0,
  },
  [`${ANDROID}/drawable/ic_stat_onesignal_default.xml`]: { svg: vector(24, 22, mark(white, white, white)), width: 0 },
  [`${ANDROID}/drawable/splash.xml`]: { svg: vector(288, 72, mark()), width: 0 },
  [`${IOS}/AppIcon.appiconset/icon.png`]: { svg: icon(0, 14), width: 1024 },
  [`${IOS}/Splash.imageset/splash.svg`]: { svg: svg(64, 64, mark()), width: 0 },
};
