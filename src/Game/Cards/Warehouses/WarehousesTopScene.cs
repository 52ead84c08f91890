/*
 * Leads to storing cards, bringing them back and extending the reserve. SceneStart loads the count
 * and the success order, and only after that succeeds does it watch count and capacity, so that
 * ShowRoom updates the text and the gauge when either changes.
 */
using Quorvin.Scene.CharacterList;

namespace Quorvin.Scene;

/// The reserve room with the girls who are not on the roster.
[TipsTag("common")]
[SceneManifest("WarehousesTop", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class WarehousesTopScene : SceneBase<WarehousesTopScene>
{
    [Layout] readonly Button putIn = null!, putOut = null!, warehouseCapacityExtension = null!;
    [Layout] readonly Text warehousesCount = null!;
    [Layout] readonly Gauge room = null!;

    protected override void OnCreated()
    {
        putIn.OnOneClick(() => CharacterListScene.ChangeScene(CharacterListViewMode.StoreIn, 0, SceneOption.None));
        putOut.OnOneClick(() => WarehousesListScene.ChangeScene());
        warehouseCapacityExtension.OnOneClick(WarehouseCapacityExtensionConfirmDialog.OpenExtension);
    }

    protected override void SceneStart() => NetworkManager.I.Connect(new(new WarehousesCountTask(), new SuccessOrderTask())
    {
        OnSuccess = () => Watch(() => (Player.Warehouses.Count, Player.User.User?.warehouseCapacity), ShowRoom),
    });

    void ShowRoom((int Count, int? Capacity) taken)
    {
        // Without a loaded user there is no capacity, and the display stays as it is.
        if (taken.Capacity is not { } capacity) return;
        warehousesCount.Value = $"{taken.Count}/{capacity}";
        // The cast prevents integer division: 30 of 120 gives 0.25 instead of 0.
        room.Value = (float)taken.Count / capacity;
    }

    public override void SceneBackKeyDelegate() => SceneManager.I.GoBack(() => CharacterMenuScene.ChangeScene());
}
