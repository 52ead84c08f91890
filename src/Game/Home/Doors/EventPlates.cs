namespace Quorvin.Scene.MyPage;

/// What is on for a while: first what has something to take, then what ends first, and what never ends comes last. More than three plates would hide
/// the girls below, so the others wait behind "…".
public sealed class EventPlates : Component
{
    const int InSight = 3;

    /// Enough for two plates, if neither has a second line.
    const float RoomAboveWords = 110;

    /// Each mode switches its own on and off.
    [Layout] readonly List<SceneObject> plates = [];
    [Layout] readonly SceneObject lastRow = null!, others = null!, badge = null!;
    [Layout] readonly float width, widthInLastRow;

    /// So far down that words over the heads of the girls would lie below them.
    public bool HangLow { get; private set; }

    // When a plate ends changes only together with what it shows.
    protected override void OnCreated()
    {
        WatchObjects(() => plates.Aggregate(0, (set, plate) => HashCode.Combine(set, plate.Active, EndOf(plate))), _ => Arrange());
        WatchObjects(() => plates.Exists(plate => plate.Parent == others && plate.Active && HasBadge(plate)), waits => badge.Active = waits);
        WatchObjects(() => plates.Sum(plate => plate.Active && plate.Parent != others ? plate.Rect.Height : 0) > RoomAboveWords, low => HangLow = low);
    }

    static bool HasBadge(SceneObject plate) => plate.Find("badge")!.Active;

    static DateTime EndOf(SceneObject plate) =>
        plate.Get<IEndingPlate>() is not { } ending ? DateTime.MaxValue : HasBadge(plate) ? DateTime.MinValue : ending.EndAt;

    void Arrange()
    {
        var on = plates.Where(plate => plate.Active).OrderBy(EndOf).ToList();
        lastRow.Active = on.Count > InSight;
        foreach (var (i, plate) in on.Index())
        {
            bool besideMore = lastRow.Active && i == InSight - 1;
            plate.MoveTo(besideMore ? lastRow : i < InSight ? Object : others);
            plate.Rect.Width = besideMore ? widthInLastRow : width;
            if (besideMore) plate.SiblingIndex = 0;
        }
        lastRow.MoveTo(Object);
    }
}
