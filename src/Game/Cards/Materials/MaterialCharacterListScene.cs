/*
 * Shows the club's stacks of materials in two modes, between which SetState switches the footer,
 * the title and the list. SetMaterialList rebuilds the list from the player's data and thereby
 * drops the selection. Each item reports a changed amount to OnChangeNode, which keeps the
 * selection in order and updates the sell footer. Sorting and filtering go through Arrange, which
 * works on the existing items. Every way out leads through ReturnTo.
 */
using Quorvin.Scene.CharacterList;
using R3;

namespace Quorvin.Scene;

/// The club's materials, to look at or to sell.
[TipsTag("common")]
[SceneManifest("MaterialCharacterList", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class MaterialCharacterListScene : SceneBase<MaterialCharacterListScene, MaterialCharacterListScene.Argument>
{
    public enum ViewMode { List, SellSelect }

    /// <param name="OnReturn">Gets the mode that the player has chosen for the list of members, which is the screen below this one.</param>
    public sealed record Argument(ViewMode Mode, Action<CharacterListViewMode> OnReturn);

    /// <summary>
    /// Counts stacks, not cards: 30 cards chosen from one stack take up one of the 10 places.
    /// </summary>
    const int MaxSelectCount = 10;

    static readonly Dictionary<ViewMode, string> Titles = new()
    {
        [ViewMode.List] = "MaterialListTitle",
        [ViewMode.SellSelect] = "MaterialSellTitle",
    };

    readonly MaterialItemListOrder listOrder = new();

    /// In the order in which they were chosen.
    readonly List<MaterialListItem> selectedItems = [];

    ViewMode mode;
    Argument? argument;

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly MaterialSelectGridViewController gridView = null!;
    [Layout] readonly SceneObject emptyMessage = null!, material = null!;
    [Layout] readonly MaterialSellModeFooter sellFooter = null!;
    [Layout] readonly MaterialListModeFooter listFooter = null!;

    public static void Open(ViewMode mode, Action<CharacterListViewMode> onReturn) => ChangeScene(new Argument(mode, onReturn), SceneOption.Additive);

    protected override void OnCreated()
    {
        commonHeader.SortButton.OnOneClick(() =>
        {
            MaterialItemListOrder.Descending = !MaterialItemListOrder.Descending;
            Arrange();
        });
        commonHeader.FilteringButton.Button.OnOneClick(() => MaterialCharacterSortDialog.OpenAsObservable(listOrder).Subscribe(_ => Arrange()));
        listFooter.OnSell += () => SetState(ViewMode.SellSelect);
        listFooter.OnMembers += () => ReturnTo(CharacterListViewMode.Default);
        sellFooter.OnLook += () => SetState(ViewMode.List);
        sellFooter.OnMembers += () => ReturnTo(CharacterListViewMode.Sell);
        // A sale changes the amounts, so the items are built anew and the selection starts empty.
        sellFooter.OnSold += SetMaterialList;
        sellFooter.OnClear += ClearSelectItems;
    }

    protected override void SceneStart(Argument? argument)
    {
        this.argument = argument;
        listOrder.LoadPrefs();
        // The list needs the player's materials. If they aren't valid, Begin runs only as the
        // callback of the update.
        if (Player.MaterialCharacter.IsValid()) Begin();
        else LevelupSetupView.UpdatePossessionMaterials(Begin);

        void Begin() => SetState(argument?.Mode ?? ViewMode.List);
    }

    void SetState(ViewMode next)
    {
        // Must be set before SetMaterialList, which reads it to decide whether the items can be
        // selected.
        mode = next;
        (listFooter.Object.Active, sellFooter.Object.Active) = (next == ViewMode.List, next == ViewMode.SellSelect);
        commonHeader.SetTitle(Titles[next]);
        SetMaterialList();
        if (next == ViewMode.SellSelect) OfferKeepsakes();
    }

    /// Offers to sell all cards that have no use except to be sold.
    void OfferKeepsakes()
    {
        var forSale = Player.MaterialCharacter.Materials.FindAll(stack => stack is { amount: > 0, CharacterMaster.sellStuffCharacter: true });
        // After this sale only the list is rebuilt. Going through SetState instead would make the
        // offer again.
        if (forSale.Count > 0) CharacterAutoSellConfirmDialog.Open(new() { sellMaterials = forSale, submitCallback = SetMaterialList });
    }

    void SetMaterialList()
    {
        // The selection refers to items that are about to be deleted, so it can't outlive them.
        selectedItems.Clear();
        gridView.DeleteAllNode();
        // Stacks that are used up, or have no CharacterMaster, get no item.
        foreach (var stack in Player.MaterialCharacter.Materials.Where(stack => stack is { amount: > 0, CharacterMaster: not null }))
        {
            var item = material.Copy<MaterialListItem>();
            item.SetData(stack, canSelect: mode == ViewMode.SellSelect, OnChangeNode);
            gridView.AddNode(item);
        }
        Arrange();
        ShowChoice();
    }

    void OnChangeNode(MaterialListItem item)
    {
        // An item that is already chosen keeps its place when its amount changes. It loses it only
        // at 0.
        if (item.SelectAmount == 0) selectedItems.Remove(item);
        else if (!selectedItems.Contains(item)) selectedItems.Add(item);
        // Numbers stay without gaps: if the second of three is removed, the third becomes number
        // 2.
        foreach (var (i, selected) in selectedItems.Index()) selected.SetSelectCount(i + 1);
        foreach (var other in gridView.Items)
        {
            // Every item learns whether the limit is reached, the chosen ones included. Dropping
            // from 10 to 9 lifts it for all of them.
            other.IsMaxSelected = selectedItems.Count == MaxSelectCount;
            other.ShowArrows();
        }
        ShowChoice();
    }

    void ShowChoice()
    {
        // In List mode the sell footer is inactive and isn't updated.
        if (mode == ViewMode.SellSelect) sellFooter.Show([.. selectedItems.Select(item => item.MaterialDataSelectAmount)]);
    }

    void ClearSelectItems()
    {
        // Runs over a copy, because OnChangeNode removes items with amount 0 from selectedItems,
        // and a list must not change during its own foreach.
        foreach (var item in selectedItems.ToList()) item.SelectAmount = 0;
    }

    void Arrange()
    {
        commonHeader.SortButton.Get<ToggleActiveObjects>()!.SetActiveState(MaterialItemListOrder.Descending);
        commonHeader.FilteringButton.ShowCount(listOrder.FilterCount);
        gridView.RearrangeList(MaterialItemListOrder.Sort(gridView.Items));
        // Filtered items are only made inactive. They stay in the grid for the next filter, and a
        // chosen one stays in the selection.
        foreach (var item in gridView.Items) item.Object.Active = listOrder.Shows(item.MaterialData);
        emptyMessage.Active = !gridView.RefreshTitles();
    }

    public override void SceneBackKeyDelegate() => ReturnTo(CharacterListViewMode.Default);

    void ReturnTo(CharacterListViewMode mode)
    {
        // The screen below learns its mode before the change back to it begins. The parameter
        // hides the field of the same name, which is the mode of this screen.
        argument?.OnReturn(mode);
        SceneManager.I.ChangePrevious();
    }
}
