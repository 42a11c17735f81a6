/*
 * Draws every picture named on the command line into one contact sheet, nine to a row, and writes
 * it as a PNG.
 */
import { Resvg } from '@resvg/resvg-js';
import { writeFileSync } from 'node:fs';
import { draw } from './art/pictures/draw';
const names = process.argv.slice(2);
const size = 170, cols = 9;
/**
 * A name that fails is logged and leaves its cell empty, because places follow the index.
 */
const body = names.map((n, i) => { let d; try { d = draw(n) } catch { console.log('no', n); return '' } return `<svg x="${(i%cols)*size}" y="${Math.floor(i/cols)*(size+20)}" width="${size}" height="${size}" viewBox="0 0 ${d.width} ${d.height}">${d.svg}</svg>`}).join('');
const h = Math.ceil(names.length/cols)*(size+20);
writeFileSync('/tmp/icons.png', new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" width="${cols*size}" height="${h}"><rect width="100%" height="100%" fill="#8ab"/>${body}</svg>`).render().asPng());
