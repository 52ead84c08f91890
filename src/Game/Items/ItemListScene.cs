namespace Quorvin.Scene;

/// Everything that the player has.
[TipsTag("common")]
[SceneManifest("ItemList", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class ItemListScene : SceneBase<ItemListScene>
{
    [Layout] readonly ItemListViewFiltered listView = null!;

    protected override void SceneStart() =>
        NetworkManager.I.Connect(new(new ItemsTask()) { OnSuccess = () => listView.ItemsRequest(ItemListViewFiltered.TabMode.All) });
}
