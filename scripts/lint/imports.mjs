import { existsSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';

/** A folder imports from those further down; what isn't listed (platform, i18n, environment) lies below them all. */
const layers = ['app', 'pages', 'components', 'providers', 'models'];

/** Pages that other areas show inside their own: area of the guest, areas of its hosts. */
const embedded = { 'before-login': ['account', 'portfolio'] };

const root = join(import.meta.dirname, '../..');
const importLine = /^(?:import|export)\s+(?!type\s)(?:([^'";]*?)\sfrom\s+)?['"](\.[^'"]+)['"]/gm;
const onlyTypes = (names) => /^\{(\s*type\s[^,]+,?)+\s*\}$/.test(names ?? '');

const resolve = (from, path) => {
  const base = join(dirname(from), path);
  return [base, `${base}.ts`, join(base, 'index.ts')].find((file) => file.endsWith('.ts') && existsSync(file));
};

const known = new Map();
/** An editor's lint server lives on while files change. */
function importsOf(file) {
  const { mtimeMs } = statSync(file);
  if (known.get(file)?.mtimeMs !== mtimeMs) {
    const found = [...readFileSync(file, 'utf8').matchAll(importLine)].filter(([, names]) => !onlyTypes(names));
    known.set(file, { mtimeMs, imports: found.map(([, , path]) => resolve(file, path)).filter(Boolean) });
  }
  return known.get(file).imports;
}

/** The files from `start` to `goal`, both included. */
function way(start, goal) {
  const cameFrom = new Map([[start, undefined]]);
  for (const file of cameFrom.keys()) {
    if (file === goal) {
      const steps = [];
      for (let step = file; step; step = cameFrom.get(step)) steps.unshift(relative(root, step));
      return steps;
    }
    for (const next of importsOf(file)) if (!cameFrom.has(next)) cameFrom.set(next, file);
  }
  return undefined;
}

function refusal(from, to) {
  const [folder, area] = relative(join(root, 'src'), from).split(sep);
  const [otherFolder, otherArea] = relative(join(root, 'src'), to).split(sep);
  if (folder === '..' || folder === 'testing' || folder.endsWith('.ts')) return undefined;
  if (otherFolder === '..') return 'src imports nothing from outside itself.';
  if (otherFolder === 'testing') return from.endsWith('.spec.ts') ? undefined : 'Only tests import src/testing.';
  const [layer, otherLayer] = [layers.indexOf(folder), layers.indexOf(otherFolder)];
  if (otherLayer >= 0 && (layer < 0 || otherLayer < layer)) return `${folder} doesn't import from ${otherFolder}.`;
  if (folder === 'pages' && otherFolder === 'pages' && area !== otherArea && !embedded[otherArea]?.includes(area)) {
    return `Pages of ${area} don't import from ${otherArea}: open the page by name, or move the shared part to components.`;
  }
  return undefined;
}

export default {
  create(context) {
    const file = context.filename;
    const check = (node) => {
      const to = node.source?.value.startsWith('.') && resolve(file, node.source.value);
      if (!to) return;
      const refused = refusal(file, to);
      if (refused) return void context.report({ node, message: refused });
      const types =
        (node.importKind ?? node.exportKind) === 'type' ||
        onlyTypes(context.sourceCode.getText(node).match(/\{.*\}/s)?.[0]);
      const circle = types ? undefined : way(to, file);
      if (circle)
        context.report({ node, message: `Imports run in a circle (import type is free): ${circle.join(' > ')}` });
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check };
  },
};
