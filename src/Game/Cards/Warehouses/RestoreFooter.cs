namespace Quorvin.Scene;

/// Calls members back from the reserve.
public sealed class RestoreFooter : WarehousesStoreFooterBase
{
    protected override WarehousesOperateConfirmDialog.OperateMode Mode => WarehousesOperateConfirmDialog.OperateMode.Restore;
    protected override string FullKey => "WareHousesRestoreSelectMaxBody";
    protected override int Count => Player.Character.Characters.Count;
    protected override int Capacity => Player.User.Data?.user?.characterCapacity ?? 0;
}
