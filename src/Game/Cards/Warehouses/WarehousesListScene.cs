/*
 * Lists the reserve and lets one of three footers at a time work on the grid: restoring, which is
 * the default, selling or locking. Clicks on a cell go to currentFooter, and the two switches
 * exchange it through ChangeFooter. SceneStart requests the cards, then enters restore mode and
 * fills the grid with Refresh, which also runs after a filter change and after cards have left.
 */
using R3;

namespace Quorvin.Scene;

/// The cards in the reserve. Here the player brings them back, or removes them from the school.
[TipsTag("common")]
[SceneManifest("WarehousesList", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class WarehousesListScene : SceneBase<WarehousesListScene>
{
    [Layout] readonly GridViewControllerForCharaList gridViewController = null!;
    [Layout] readonly CharacterFilterSetting filter = null!;
    [Layout] readonly SceneObject emptyAlertText = null!;
    [Layout] readonly Text warehousesCount = null!;
    [Layout] readonly ToggleButton sellModeSwitch = null!, lockModeSwitch = null!;
    [Layout] readonly SellModeFooter sellFooter = null!;
    [Layout] readonly LockModeFooter lockFooter = null!;
    [Layout] readonly RestoreFooter restoreFooter = null!;
    [Layout] readonly CharacterNurtureStatus characterNurtureStatus = null!;

    CharacterListViewFooter currentFooter = null!;

    protected override void OnCreated()
    {
        // ChangeFooter calls OnModeExit on the current footer, so there has to be one before the
        // first change.
        currentFooter = restoreFooter;
        sellModeSwitch.Set(on => ChangeFooter(on ? sellFooter : restoreFooter));
        lockModeSwitch.Set(on => ChangeFooter(on ? lockFooter : restoreFooter));
        sellFooter.OnSellDone += ForgetWhoLeft;
        restoreFooter.OnTaskDone += ForgetWhoLeft;

        gridViewController.OnNodeButtonClicked = cell =>
        {
            if (cell.CharacterListStatus?.Chara is { } character) characterNurtureStatus.SetCharacterinfo(character);
            currentFooter.OnItemSelected(cell);
        };
        filter.OnHeaderOperated += Refresh;
    }

    protected override void SceneStart()
    {
        Own(CharacterDetailDialog.CardChanges.Subscribe(TakeOverLock));
        NetworkManager.I.Connect(new(new WarehousesTask())
        {
            OnSuccess = () =>
            {
                foreach (var cell in gridViewController.GetAllCharacterListItems())
                    (cell.DetailDisplayMode, cell.UpdateCharacterAssetOnJumpDetail) = (CharacterDetailDialog.DisplayMode.WareHouses, true);
                ChangeFooter(restoreFooter);
                Refresh();
            },
        });
    }

    void ForgetWhoLeft()
    {
        // The panel may still show a card that has just left, so it is reset before the list is
        // rebuilt.
        characterNurtureStatus.Init();
        Refresh();
    }

    void Refresh()
    {
        var characters = filter.FilterByCurrentConditions(Player.Warehouses.Characters, Position.Index.None);
        emptyAlertText.Active = characters.Count == 0;
        // Tells an empty reserve from a filter that matches nobody: with 12 cards and no match the
        // text is MemberNobody. The search includes inactive objects because the alert may have
        // just been hidden.
        emptyAlertText.InChildren<Text>(inactive: true)!.Value = Localize.I.Get(Player.Warehouses.Characters.Count == 0 ? "ReserveRoomNobody" : "MemberNobody");
        gridViewController.Clear();
        gridViewController.SetCharacterList([.. characters]);
        // The footer is told only after the grid has received the new cards.
        currentFooter.OnCharacterListChangeEnded();
        // The first number follows the filter: 5 matches among 30 cards with room for 100 show
        // 5/100.
        warehousesCount.Value = $"{characters.Count}/{Player.User.User?.warehouseCapacity}";
    }

    void ChangeFooter(CharacterListViewFooter footer)
    {
        // The old footer leaves before the new one enters. Both can be the same, as in SceneStart,
        // where restoreFooter leaves and enters again.
        currentFooter.OnModeExit();
        currentFooter = footer;
        sellModeSwitch.SetState(footer == sellFooter);
        lockModeSwitch.SetState(footer == lockFooter);
        footer.OnModeEnter();
    }

    void TakeOverLock(ICharacter changed)
    {
        // A change to a card that this grid doesn't list is ignored.
        if (gridViewController.FindCharacterListStatus(changed.Id) == null) return;
        lockFooter.UpdateFavoriteState(changed.Id, changed.Favorite);
        currentFooter.OnUpdateLockFlag(changed);
    }

    public override void SceneBackKeyDelegate() => WarehousesTopScene.ChangeScene();
}
