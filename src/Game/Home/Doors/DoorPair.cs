using System.Numerics;

namespace Quorvin.Scene.MyPage;

/// Two buttons in a column. While the upper one is locked, the lower one takes its space, with a
/// small sign above it. The sign is shown only if the upper one unlocks soon.
public sealed class DoorPair : Component
{
    const float Gap = 22, SignHeight = 62;

    [Layout] readonly Button upper = null!, lower = null!;

    /// The footer has a button for the same place, which tells when it unlocks.
    [Layout] readonly bool needsNoSign;

    /// How much the picture on the lower button grows with it.
    [Layout] readonly float growth = 1;

    // Ranks can rise while the button is visible.
    protected override void OnCreated()
    {
        Watch(() => Player.User.User?.youthRank, _ => Arrange());
        Watch(() => SharedConstants.I, _ => Arrange());
    }

    void Arrange()
    {
        var closed = Places.WhyClosed(upper.Get<Door>()!.Place);
        var (isClosed, isHidden) = (closed != null, closed != null && (closed.IsFar || needsNoSign));
        upper.Object.Active = !isHidden;
        var (first, second) = isClosed ? (lower, upper) : (upper, lower);
        float whole = Object.Rect.Height, low = isClosed ? SignHeight : (whole - Gap) / 2, rest = whole - Gap - low;
        Place(first.Object.Rect, isHidden ? whole : rest, new(0.5f, 1));
        Place(second.Object.Rect, low, new(0.5f, 0));
        var painted = lower.Object.Find("content")!.Rect;
        (painted.Pivot, painted.Scale) = (new(0.5f, 1), new(isHidden ? growth * whole / rest : isClosed ? growth : 1));
        upper.Object.Find("soon")!.Rect.Scale = isClosed ? Vector2.Zero : Vector2.One;      // the sign already says so
    }

    static void Place(Rect door, float height, Vector2 edge)
    {
        door.AnchorAt(edge);
        (door.Height, door.Position) = (height, Vector2.Zero);
    }
}
