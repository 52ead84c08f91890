/*
 * Builds the rows of possible captains and remembers the marked member. Mark updates the rows that
 * exist, and InitItem gives the same mark to rows that are filled later. Clicks reach the owner
 * through the two callbacks.
 */
namespace Quorvin.Scene.OrderFormation.UI;

/// All possible captains. The list opens at the current one.
public sealed class CaptainSettingList : PooledList<TeamCharacter>
{
    [Layout] readonly ScrollView scrollRect = null!;

    TeamCharacter? marked;

    public Action<TeamCharacter>? Selected { get; set; }
    public Action<TeamCharacter>? Appointed { get; set; }

    /// <summary>
    /// The handler removes itself on its first run, so later reloads leave the scroll position
    /// alone until the list is enabled again.
    /// </summary>
    protected override void OnEnabled() => OnGenerated = items =>
    {
        OnGenerated = null;
        if (items.Find(item => item.ItemData.id == this.Draft.EditingCaptainId) is { } captain) scrollRect.BringIntoSight(captain.Rect);
    };

    /// The girl whose skills are shown.
    public void Mark(TeamCharacter? member)
    {
        marked = member;
        foreach (var item in Object.AllInChildren<CaptainSettingListItem>()) item.Marked = item.ItemData?.id == member?.id;
    }

    protected override void InitItem(PoolItem<TeamCharacter> item, TeamCharacter data)
    {
        base.InitItem(item, data);
        ((CaptainSettingListItem)item).Marked = data.id == marked?.id;
    }
}
