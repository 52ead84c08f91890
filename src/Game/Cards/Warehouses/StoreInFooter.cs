/*
 * Moves selected cards to the reserve, whose count and capacity therefore set the limit. The
 * request is built only after the player agrees in the dialog, and takes the ids from the chosen
 * cards at that moment.
 */
using R3;

namespace Quorvin.Scene;

/// Sends members to the reserve.
public sealed class StoreInFooter : WarehousesStoreFooterBase
{
    protected override string FullKey => "WareHousesStoreInSelectMaxBody";
    protected override int Count => Player.Warehouses.Count;
    protected override int Capacity => Player.User.Data?.user?.warehouseCapacity ?? 0;

    protected override void OpenConfirmDialog()
    {
        var chosen = selector.SelectedItemCharacters;
        WarehousesOperateConfirmDialog.OpenAsObservable(chosen).Where(sure => sure)
            .Subscribe(_ => Send(new WarehousesPutInTask(chosen.Select(girl => girl.id)), "CharaDepositResultBody"));
    }
}
