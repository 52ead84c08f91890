using System.Numerics;

namespace Quorvin.Scene.MyPage;

/// Two doors in a column. As long as the upper one is closed, it is only a low sign under the other one, which gets its room. It comes when
/// it opens before long.
public sealed class DoorPair : Component
{
    const float Gap = 22, SignHeight = 62;

    [Layout] readonly Button upper = null!, lower = null!;

    /// The footer has a door to the same place, which tells when it opens.
    [Layout] readonly bool needsNoSign;

    /// How much what is painted on the lower door grows with it.
    [Layout] readonly float growth = 1;

    // What opens a door: ranks rise while it is in sight, too.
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
        upper.Object.Find("soon")!.Rect.Scale = isClosed ? Vector2.Zero : Vector2.One;      // the sign says it already
    }

    static void Place(Rect door, float height, Vector2 edge)
    {
        door.AnchorAt(edge);
        (door.Height, door.Position) = (height, Vector2.Zero);
    }
}
