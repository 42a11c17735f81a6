/*
 * Gives each clip name of the level a noise; nothing is spoken here.
 */
import { noise } from '../../kit/sounds';

export const sounds = {
  zjBroke: noise('explosion'),
  broke2: noise('sad-trombone'),
  change: noise('magic'),
  clickNao: noise('knock'),
  clickDian: noise('zap'),
  broke: noise('glass'),
  kaijiYx: noise('typing'),
  kaiji: noise('computer-start'),
};
