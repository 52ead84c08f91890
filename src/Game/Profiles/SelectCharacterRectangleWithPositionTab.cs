namespace Quorvin.Scene;

/// Lets the player pick one of some cards, which she can sort and filter in the header.
public sealed class SelectCharacterRectangleWithPositionTab : Component
{
    List<Character> characters = [];
    Action<ICharacter>? close;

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
            if (!cell.IsLock && cell.Model is { } chosen) close?.Invoke(chosen);
        };
    }

    protected override void OnDisabled() => SetCommonHeaderVisible(false);

    /// <param name="close">Gets the chosen one and closes this view.</param>
    public void Show(List<Character> characters, string informationKey, Action<ICharacter> close)
    {
        (this.characters, this.close) = (characters, close);
        informationText.Value = Localize.I.Get(informationKey);
        SetCommonHeaderVisible(true);
        RefreshList();
    }

    void RefreshList()
    {
        var shown = filter.FilterByCurrentConditions(characters, Position.Index.None);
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
