import { superModule } from '../libs/superModule';

/** Nothing asks a server for anything yet. */
export class gameHttpModule extends superModule {
  m_className = 'http网络模块';
}
