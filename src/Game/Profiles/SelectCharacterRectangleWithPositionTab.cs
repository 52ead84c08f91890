/*
 * Shows the cards that pass the filter and hands the clicked one to the caller. Show keeps the
 * list and the callbacks in fields, because RefreshList runs again from them at every change in
 * the header. The header's controls are switched on by Show and off when the view is disabled.
 */
namespace Quorvin.Scene;

/// Lets the player choose a card, with sorting and filters in the header.
public sealed class SelectCharacterRectangleWithPositionTab : Component
{
    List<Character> characters = [];
    Action<ICharacter>? close;
    Func<Character, bool>? first;

    [Layout] readonly Text informationText = null!;
    [Layout] readonly SceneObject emptyNotice = null!;
    [Layout] readonly GridViewControllerForCharaList gridViewControllerForCharaList = null!;
    [Layout] readonly CharacterFilterSetting filter = null!;
    [Layout] readonly CommonHeader commonHeader = null!;

    protected override void OnCreated()
    {
        filter.OnHeaderOperated += RefreshList;
        gridViewControllerForCharaList.OnNodeButtonClicked = cell =>
        {
            // A locked cell or one without a card does nothing. The callback has to leave this
            // view, since nothing here does.
            if (!cell.IsLock && cell.Model is { } chosen) close?.Invoke(chosen);
        };
    }

    /// <summary>
    /// Runs however the view is left, by a choice or by the back key, so the header's controls
    /// don't linger in the next view.
    /// </summary>
    protected override void OnDisabled() => SetCommonHeaderVisible(false);

    /// <param name="close">Receives the chosen card and closes this view.</param>
    /// <param name="first">The card that always comes first, regardless of the sort order.</param>
    public void Show(List<Character> characters, string informationKey, Action<ICharacter> close, Func<Character, bool>? first = null)
    {
        (this.characters, this.close, this.first) = (characters, close, first);
        informationText.Value = Localize.I.Get(informationKey);
        SetCommonHeaderVisible(true);
        RefreshList();
    }

    void RefreshList()
    {
        var shown = filter.FilterByCurrentConditions(characters, Position.Index.None);
        // Descending order puts true before false, and the sort is stable, so the others keep
        // their order: A, B, C becomes C, A, B if C is to come first.
        if (first != null) shown = [.. shown.OrderByDescending(first)];
        emptyNotice.Active = shown.Count == 0;
        gridViewControllerForCharaList.Clear();
        gridViewControllerForCharaList.SetCharacterList([.. shown]);
    }

    void SetCommonHeaderVisible(bool visible)
    {
        filter.SetActive(visible);
        commonHeader.SwitchButton.Object.Active = commonHeader.ThumbnailAttentionButton.Object.Active = visible;
    }
}
