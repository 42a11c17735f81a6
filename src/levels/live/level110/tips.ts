// What helps in each half, with the answer behind "#".
export const firstTips =
  '用左右两个按钮，让一样的挨在一起#中间偏右那一列别堆高；先凑出犇猋骉叒羴，再让三个一样的群挨在一起';
export const secondTips =
  '三个一样的群挨在一起，就回家#比如三个犇挨在一起，犇就回家；五种群都回家，就赢了';
