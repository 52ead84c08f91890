/*
 * Requests the items when the scene starts and fills the list only after that succeeds, beginning
 * with the tab that shows everything.
 */
namespace Quorvin.Scene;

/// Lists all items of the player.
[TipsTag("common")]
[SceneManifest("ItemList", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class ItemListScene : SceneBase<ItemListScene>
{
    [Layout] readonly ItemListViewFiltered listView = null!;

    protected override void SceneStart() =>
        NetworkManager.I.Connect(new(new ItemsTask()) { OnSuccess = () => listView.ItemsRequest(ItemListViewFiltered.TabMode.All) });
}
