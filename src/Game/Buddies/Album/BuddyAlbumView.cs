/*
 * Shows one page of a list of profiles in one of two grids, with the first chosen girl beside it.
 * SetCharacterProfileList picks the grid and has to run before SetFirstCharacterProfile and
 * CanPageIndex, which both use that grid. Presses in either grid and on the chosen girl's portrait
 * leave through the same OnSelect.
 */
using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene.BuddyAlbum;

/// Two facing pages of the album.
public sealed class BuddyAlbumView : Component
{
    List<CharacterProfile> currentProfileList = [];
    BuddyAlbumPageGrid grid = null!;

    [Layout] readonly Button nextButton = null!, backButton = null!;
    [Layout] readonly BuddyAlbumPageGrid threePage = null!, fivePage = null!;
    [Layout] readonly SceneObject nonSelectText = null!;
    [Layout] readonly Text firstSelectText = null!;

    /// The first chosen girl, shown beside the pages. A press deselects her.
    [Layout] readonly BuddyAlbumCharacterItem selectBuddyItem = null!;

    public Button NextButton => nextButton;
    public Button BackButton => backButton;
    public Action<CharacterProfile>? OnSelect { get; set; }

    /// <summary>
    /// The lambda reads OnSelect at each press, so a handler that is set later still gets the call.
    /// </summary>
    protected override void OnCreated() => threePage.OnSelect = fivePage.OnSelect = selectBuddyItem.OnClick = profile => OnSelect?.Invoke(profile);

    public void SetCharacterProfileList(BuddyAlbumLayoutType layout, List<CharacterProfile> profiles, int page)
    {
        currentProfileList = profiles;
        // Must be set before the paging buttons, since CanPageIndex counts with the size of the
        // current grid.
        grid = layout == BuddyAlbumLayoutType.Five ? fivePage : threePage;
        (threePage.Object.Active, fivePage.Object.Active) = (grid == threePage, grid == fivePage);
        (nextButton.Object.Active, backButton.Object.Active) = (CanPageIndex(page + 1), CanPageIndex(page - 1));
        grid.SetCharacterProfileList([.. profiles.Skip(page * grid.ItemCount).Take(grid.ItemCount)]);
    }

    /// Null deselects her.
    public void SetFirstCharacterProfile(CharacterProfile? profile)
    {
        (nonSelectText.Active, firstSelectText.Object.Active) = (profile == null, profile != null);
        firstSelectText.Value = Localize.I.Format("BuddyAlbumSelectMessage", profile?.FullName);
        grid.SetFirstCharacterProfile(profile);
        selectBuddyItem.SetCharacterProfile(profile);
        selectBuddyItem.SetFirstSelectCharacter(profile);
    }

    /// <summary>
    /// A page exists if its first profile does. With 12 to a page and 24 profiles, page 1 starts at
    /// 12 and exists, while page 2 would start at 24 and doesn't. An empty list has no page, not
    /// even page 0.
    /// </summary>
    public bool CanPageIndex(int page) => page >= 0 && page * grid.ItemCount < currentProfileList.Count;
}
