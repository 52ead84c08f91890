namespace Quorvin.Scene.MyPage;

/// The plates for temporary events. Those with rewards come first, then those that end first, then those without
/// an end. More than three plates would cover the girls below, so the others are behind "…".
public sealed class EventPlates : Component
{
    const int InSight = 3;

    /// Enough for two plates with a single line each.
    const float RoomAboveWords = 110;

    /// Each mode activates its own plates.
    [Layout] readonly List<SceneObject> plates = [];
    [Layout] readonly SceneObject lastRow = null!, others = null!, badge = null!;
    [Layout] readonly float width, widthInLastRow;

    /// The plates hang so low that the girls' speech balloons need another place.
    public bool HangLow { get; private set; }

    // The end of a plate changes only together with its contents.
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
