/*
 * Sends the selected cards back at once, without a dialog; their destination is the roster, so its
 * size and characterCapacity set the limit, which is 0 without a loaded user.
 */
namespace Quorvin.Scene;

/// Calls members back from the reserve.
public sealed class RestoreFooter : WarehousesStoreFooterBase
{
    protected override string FullKey => "WareHousesRestoreSelectMaxBody";
    protected override int Count => Player.Character.Characters.Count;
    protected override int Capacity => Player.User.Data?.user?.characterCapacity ?? 0;

    protected override void OpenConfirmDialog() =>
        Send(new WarehousesPutOutTask(selector.SelectedItemCharacters.Select(girl => girl.id)), "CharaFetchResultBody");
}
