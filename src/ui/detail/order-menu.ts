// Not built yet.

/** 修改, 插入订单, 删除. */
export {}
