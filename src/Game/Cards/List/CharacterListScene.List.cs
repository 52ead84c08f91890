/*
 * Fills the grid of cards and keeps the counter, detail panel and footer in step with it.
 * RefreshCharacterList takes the player's cards through filtering, sorting and stacking, and
 * SetCharacterList puts the result into the grid. Smaller changes, such as a new lock, only update
 * what is shown. The footer of the current mode is told before and after the list changes, and its
 * target card is selected again.
 */
using Quorvin.Scene.CharacterList;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

// Which cards the list shows.
public sealed partial class CharacterListScene
{
    /// <summary>
    /// With 21 cards ExplainOnce stays silent; from 22 on it can open.
    /// </summary>
    const int InSight = 21;

    List<Character> characterList = [];
    readonly StackedCards stacks = new();
    ulong trustedCharacterid;       // the value for the current list

    [Layout] readonly GridViewControllerForCharaList gridViewController = null!;
    [Layout] readonly Text characterNumText = null!, characterMaxText = null!;
    [Layout] readonly SceneObject emptyAlertText = null!;
    [Layout] readonly CharacterNurtureStatus characterNurtureStatus = null!;
    [Layout] readonly CharacterFilterSetting filter = null!;
    [Layout] readonly ListItemRectangularDecorationController listItemDecoration = null!;

    static ulong Favorite => Player.Mypage.Data?.mypage?.playerTrustedCharacterId ?? 0;

    public GridViewControllerForCharaList GetGridViewController() => gridViewController;

    /// The footer may remove cards before the list is created.
    public List<Character> GetCharacterList() => characterList;

    void BindList()
    {
        emptyAlertText.Active = characterNumText.Object.Active = characterMaxText.Object.Active = false;
        gridViewController.OnNodeButtonClicked = OnItemSelected;
        stacks.CountIn(gridViewController);
        filter.OnHeaderOperated += ShowNewOrder;
    }

    /// After sorting, the list starts at the top, even if the chosen card is further down.
    void ShowNewOrder()
    {
        // SetCharacterList points the scroll target at the footer's card, so clearing it has to
        // come second. The card is still selected when its cell is set up.
        RefreshCharacterList();
        gridViewController.ScrollToCharacterId = 0;
    }

    public void RefreshCharacterList() => SetCharacterList(Stacked(
        listItemDecoration.InsufficientAbility
            ? filter.FilterByCurrentConditionsIncludeInsufficientAbility(Player.Character.Characters, Position.Index.None, null)
            : filter.FilterByCurrentConditions(Player.Character.Characters, Position.Index.None)));

    /// Stacks identical cards, unless the player is choosing single ones.
    List<Character> Stacked(List<Character> cards)
    {
        if (viewmode == CharacterListViewMode.Default)
            return stacks.Stack(cards, card => card.CharacterMaster?.groupId, Player.Character.DoublesAmong(cards));
        // UpdateCharacterNum adds stacks.Below, so what the default mode has stacked must not
        // linger in the other modes.
        stacks.Clear();
        return cards;
    }

    void SetCharacterList(List<Character> list)
    {
        // Stored before the footer is called, because the footer may remove cards from this same
        // list. The checks for an empty list and for the target card therefore come afterwards.
        characterList = list;
        gridViewController.Clear();
        CurrentFooter.OnCharacterListChangeStarted();
        emptyAlertText.Active = list.Count == 0;

        ulong target = CurrentFooter.TargetCharacterId;
        if (!list.Exists(character => character.id == target)) target = 0;
        gridViewController.ScrollToCharacterId = target;
        // Runs the tap handler for the target's cell, so that the selection survives a new list.
        // An id of 0 means that there is no target.
        gridViewController.OnInitActionInNodeSet = target == 0 ? null : cell =>
        {
            if (cell.Model?.Id == target) OnItemSelected(cell);
        };
        gridViewController.SetCharacterList([.. list]);
        CurrentFooter.OnCharacterListChangeEnded();
        // Remembered so that RefreshCards can tell a new favorite, which needs a new list, from
        // changes that only need refreshed cells.
        trustedCharacterid = Favorite;
        UpdateCharacterNum();
    }

    void ForgetWhoLeft()
    {
        characterNurtureStatus.Init();
        RefreshCharacterList();
    }

    public void UpdateCharacterNum()
    {
        // A grid count of 95 with 5 below makes 100, which is already coloured at a capacity of
        // 100. Without user data the capacity is 0, so the number is coloured too.
        int count = gridViewController.GetCharacterCount() + stacks.Below, capacity = Player.User.User?.characterCapacity ?? 0;
        characterNumText.Object.Active = characterMaxText.Object.Active = true;
        characterNumText.Value = count >= capacity ? $"<color=#FF9AA4>{count}</color>" : $"{count}";
        characterMaxText.Value = $"/ {capacity}";
        addCharacterCapacityButton.SetActive(CanManage && capacity < SharedConstants.I.user.characterCapacity.max);
    }

    void OnItemSelected(CharacterListItemRectangular cell)
    {
        if (cell.CharacterListStatus?.Chara is not { } character) return;
        characterNurtureStatus.SetCharacterinfo(character);
        // Outside the default mode, a tap on a girl in practice shows her details but doesn't
        // reach the footer.
        if (viewmode == CharacterListViewMode.Default || !character.IsInPractice()) CurrentFooter.OnItemSelected(cell);
    }

    /// The screen on top may have changed any card, or the favorites.
    void RefreshCards()
    {
        gridViewController.GetAllCharacterListItems().ForEach(cell => cell.RefreshCharacter());
        listItemDecoration.Refresh();
        if (trustedCharacterid != Favorite) RefreshCharacterList();
    }

    void TakeOverLock(ICharacter changed)
    {
        // Skips cards that aren't in the grid or that the current mode keeps closed. For the
        // others the lock footer is told in any mode, not just in its own.
        if (gridViewController.FindCharacterListStatus(changed.Id)?.Chara is not { } shown || !IsOpen(shown)) return;
        shown.favorite = changed.Favorite;
        lockModeFooter.UpdateFavoriteState(changed.Id, changed.Favorite);
        CurrentFooter.OnUpdateLockFlag(changed);
    }

    /// Girls with a place in the team can only be looked at or locked.
    bool IsOpen(Character card) => viewmode is CharacterListViewMode.Default or CharacterListViewMode.Lock
        || !card.IsInTeamOrder() && (!card.IsInSuccessOrder() || listItemDecoration.SelectableCharacterInSuccessOrder);

    /// Explains sorting and filters, but not on the first day, nor while all cards are in sight.
    void ExplainOnce()
    {
        if (!FromSecondDay.HasCome || TutorialData.GetTipsDisplayed(TutorialTipsType.CharacterListExplanation)
            || Player.Character.Characters.Count <= InSight) return;
        TutorialCommentaryDialog.Open(
        [
            CommentaryData.Parts(commonHeader.SortDropDown.Object, commonHeader.SortButton.Object, commonHeader.FilteringButton.Object, moreMenu.Object),
            CommentaryData.Words("characterList1"),
        ]);
        TutorialData.SetTipsDisplayed(TutorialTipsType.CharacterListExplanation, true);
    }
}
