/*
 * Lists the waiting girls who aren't excluded, four to a row, and closes with the id of the one
 * clicked. Show fills profiles before setting the row count, because the rows are drawn from it.
 */
namespace Quorvin.Scene.Drill;

/// Chooses the girl who is to practice. Answers with her profile id, or 0.
public sealed class DrillMemberProfileSelector : DrillPanel<int>
{
    [Layout] readonly ScrollListPool listPool = null!;
    [Layout] readonly Button closeButton = null!;

    List<int> profiles = [];

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Back);
        listPool.OnShow += (row, place) => place.ShowRow<DrillMemberProfileItem, int>(row, profiles, (item, profile) =>
        {
            item.SetProfile(profile);
            item.OnSelect = Close;
        });
    }

    /// <summary>
    /// DrillMemberItemList takes only ids above 0 as a choice.
    /// </summary>
    public override void Back() => Close(0);

    public void Show(List<int> exclusionProfileIds, bool isConstancy, Action<int> then)
    {
        Open(then);
        // Except also drops repeated ids.
        profiles = [.. Player.Drill.WaitingCharacterProfileIdList(isConstancy).Except(exclusionProfileIds)
            .OrderByDescending(id => Master.CharacterProfile.Get(id)?.priority)];
        listPool.SetItemCount(profiles.RowCount());
    }
}
