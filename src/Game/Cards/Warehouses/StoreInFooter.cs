namespace Quorvin.Scene;

/// Sends members to the reserve.
public sealed class StoreInFooter : WarehousesStoreFooterBase
{
    protected override WarehousesOperateConfirmDialog.OperateMode Mode => WarehousesOperateConfirmDialog.OperateMode.StoreIn;
    protected override string FullKey => "WareHousesStoreInSelectMaxBody";
    protected override int Count => Player.Warehouses.Count;
    protected override int Capacity => Player.User.Data?.user?.warehouseCapacity ?? 0;
}
