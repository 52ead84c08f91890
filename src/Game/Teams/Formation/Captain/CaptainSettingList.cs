namespace Quorvin.Scene.OrderFormation.UI;

/// Everybody who could lead the team. It opens where the captain stands.
public sealed class CaptainSettingList : PooledList<TeamCharacter>
{
    [Layout] readonly ScrollView scrollRect = null!;

    TeamCharacter? marked;

    public Action<TeamCharacter>? Selected { get; set; }
    public Action<TeamCharacter>? Appointed { get; set; }

    protected override void OnEnabled() => OnGenerated = items =>
    {
        OnGenerated = null;
        if (items.Find(item => item.ItemData.id == this.Draft.EditingCaptainId) is { } captain) scrollRect.BringIntoSight(captain.Rect);
    };

    /// Whose skills are shown.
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
