using Quorvin.Scene.CharacterList;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

// The cards, and who of them is shown.
public sealed partial class CharacterListScene
{
    const int InSight = 21;

    List<Character> characterList = [];
    readonly StackedCards stacks = new();
    ulong trustedCharacterid;       // as of the last list

    [Layout] readonly GridViewControllerForCharaList gridViewController = null!;
    [Layout] readonly Text characterNumText = null!, characterMaxText = null!;
    [Layout] readonly SceneObject emptyAlertText = null!;
    [Layout] readonly CharacterNurtureStatus characterNurtureStatus = null!;
    [Layout] readonly CharacterFilterSetting filter = null!;
    [Layout] readonly ListItemRectangularDecorationController listItemDecoration = null!;

    static ulong Favourite => Player.Mypage.Data?.mypage?.playerTrustedCharacterId ?? 0;

    public GridViewControllerForCharaList GetGridViewController() => gridViewController;

    /// A footer may take some out before the cards are made.
    public List<Character> GetCharacterList() => characterList;

    void BindList()
    {
        emptyAlertText.Active = characterNumText.Object.Active = characterMaxText.Object.Active = false;
        gridViewController.OnNodeButtonClicked = OnItemSelected;
        stacks.CountIn(gridViewController);
        filter.OnHeaderOperated += ShowNewOrder;
    }

    /// It is read from its beginning, wherever the chosen one has come to stand.
    void ShowNewOrder()
    {
        RefreshCharacterList();
        gridViewController.ScrollToCharacterId = 0;
    }

    public void RefreshCharacterList() => SetCharacterList(Stacked(
        listItemDecoration.InsufficientAbility
            ? filter.FilterByCurrentConditionsIncludeInsufficientAbility(Player.Character.Characters, Position.Index.None, null)
            : filter.FilterByCurrentConditions(Player.Character.Characters, Position.Index.None)));

    /// Cards that differ in nothing lie on each other, unless the player is choosing single ones.
    List<Character> Stacked(List<Character> cards)
    {
        if (viewmode == CharacterListViewMode.Default)
            return stacks.Stack(cards, card => card.CharacterMaster?.groupId, Player.Character.DoublesAmong(cards));
        stacks.Clear();
        return cards;
    }

    void SetCharacterList(List<Character> list)
    {
        characterList = list;
        gridViewController.Clear();
        CurrentFooter.OnCharacterListChangeStarted();
        emptyAlertText.Active = list.Count == 0;

        ulong target = CurrentFooter.TargetCharacterId;
        if (!list.Exists(character => character.id == target)) target = 0;
        gridViewController.ScrollToCharacterId = target;
        gridViewController.OnInitActionInNodeSet = target == 0 ? null : cell =>
        {
            if (cell.Model?.Id == target) OnItemSelected(cell);
        };
        gridViewController.SetCharacterList([.. list]);
        CurrentFooter.OnCharacterListChangeEnded();
        trustedCharacterid = Favourite;
        UpdateCharacterNum();
    }

    void ForgetWhoLeft()
    {
        characterNurtureStatus.Init();
        RefreshCharacterList();
    }

    public void UpdateCharacterNum()
    {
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
        if (viewmode == CharacterListViewMode.Default || !character.IsInPractice()) CurrentFooter.OnItemSelected(cell);
    }

    /// What the player did above this screen may have changed any card, or who is the favourite.
    void RefreshCards()
    {
        gridViewController.GetAllCharacterListItems().ForEach(cell => cell.RefreshCharacter());
        listItemDecoration.Refresh();
        if (trustedCharacterid != Favourite) RefreshCharacterList();
    }

    /// The details of a card have locked it or let it free.
    void TakeOverFavourite()
    {
        if (CharacterDetailDialog.ChangedCard is not { } changed) return;
        if (gridViewController.FindCharacterListStatus(changed.Id)?.Chara is { } shown && IsOpen(shown))
        {
            shown.favorite = changed.Favorite;
            lockModeFooter.UpdateFavoriteState(changed.Id, changed.Favorite);
            CurrentFooter.OnUpdateLockFlag();
        }
        CharacterDetailDialog.ChangedCard = null;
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
