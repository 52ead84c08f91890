/*
 * Feeds a pooled scroll list with schools. Set stores them and refreshes at once if the list is
 * visible, or else leaves that to OnEnabled through RefreshDelay. SetData gives the pool its item
 * count, and the pool calls back to Show to fill each row. MaxCount and Type should be set before,
 * since SetData reads both.
 */
namespace Quorvin.Scene;

/// One of the two lists of schools.
public sealed class SchoolListController : Component
{
    public enum ListType { SisterSchool, ApprovalSchool }

    [Layout] readonly ScrollListPool? scrollListPool;
    [Layout] readonly Text capacityCount = null!;
    [Layout] readonly SceneObject emptyMessage = null!, station = null!;

    List<Friendship> showFriends = [];

    /// Runs when a row has changed something.
    public Action? OnChange { get; set; }

    [Layout] public ListType Type { get; set; }
    public int MaxCount { get; set; }

    /// The data arrived while the list was hidden.
    public bool RefreshDelay { get; private set; }

    protected override void OnCreated() => scrollListPool?.OnShow += Show;

    protected override void OnEnabled()
    {
        if (RefreshDelay) SetData();
    }

    public void Set(List<Friendship> schools)
    {
        showFriends = schools;
        if (Object.ActiveInTree) SetData();
        else RefreshDelay = true;
    }

    public void SetData()
    {
        RefreshDelay = false;
        // A list without a pool counts as empty, whatever it holds.
        emptyMessage.Active = scrollListPool == null || showFriends.Count == 0;
        station.Active = !emptyMessage.Active;
        if (scrollListPool == null) return;
        scrollListPool.SetItemCount(showFriends.Count);
        capacityCount.Object.Active = Type == ListType.SisterSchool;     // requests are counted on their own tab
        capacityCount.Value = Localize.I.Format("SisterSchoolCapacityFormat", showFriends.Count, MaxCount);
    }

    void Show(int index, SceneObject row)
    {
        // Skips an index past the end of the current schools, and a row without a SchoolListItem.
        if (row.Get<SchoolListItem>() is not { } item || index >= showFriends.Count) return;
        // Assigned, not added, so a row that is filled again still has one callback.
        item.OnUpdate = OnChange;
        item.SetData(showFriends[index]);
        // Must follow SetData, because SetType reads the school stored there to choose the trophy
        // room state.
        item.SetType(Type);
    }
}
