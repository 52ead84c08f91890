namespace Quorvin.Scene.MyPage;

/// What is on for a while. More than three plates would hide the girls below, so the others wait behind "…".
public sealed class EventPlates : Component
{
    const int InSight = 3;

    /// Enough for two plates, if neither has a second line.
    const float RoomAboveWords = 110;

    /// The first ones stay in sight. Each mode switches its own on and off.
    [Layout] readonly List<SceneObject> plates = [];
    [Layout] readonly SceneObject lastRow = null!, others = null!, badge = null!;
    [Layout] readonly float width, widthInLastRow;

    /// So far down that words over the heads of the girls would lie below them.
    public bool HangLow => plates.Sum(plate => plate.Active && plate.Parent != others ? plate.Rect.Height : 0) > RoomAboveWords;

    protected override void OnCreated()
    {
        Watch(() => plates.Aggregate(0, (set, plate) => 2 * set + (plate.Active ? 1 : 0)), _ => Arrange());
        Watch(() => plates.Exists(plate => plate.Parent == others && plate is { Active: true } && plate.Find("badge")!.Active), waits => badge.Active = waits);
    }

    void Arrange()
    {
        var on = plates.FindAll(plate => plate.Active);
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
