namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Game.Sequence;
using Quorvin.Match.Game.Ui;

/// Moves the camera over the field.
/// - It moves closer to a ball in the infield and follows the throw, or goes to the outfielder who deals with the ball. Then it
/// returns for the runners.
/// - While a batter waits, it is as close as possible if there are runners or she is a strong hitter.
/// - In a fast match it moves less far, but no faster.
public sealed class FieldEye : Component
{
    /// The zoom steps for which pictures are redrawn. The large ones should be drawn in advance.
    public static readonly float[] Steps = [MathF.Sqrt(2), 2];

    /// The layout Match/Place draws no figure larger than this.
    public const float Sharpest = 3.3f;

    const int SlowEnough = 35, SlowEnoughForAll = 55; // in the match's units of time
    /// In the outfield, because she would still be small there.
    public const float CloseUp = 1.15f;

    /// The height on the screen of the cards below the field.
    public const float CardsHeight = 150;

    const float BetweenCards = 630;

    const float AboveFeet = 34, BesideFeet = 90, Nearest = 1.6f, AboveOutfielder = 58, ClearsView = 6;

    // Slightly below a size for which pictures are redrawn. Otherwise a figure that breathes would need the next one.
    const float NearestOutfielder = 2.8f, BrieflyNear = 1.97f;

    const float Calmly = 0.9f, Soon = 0.4f; // in seconds
    const float ShareOfWay = 0.25f, ShortestWay = 0.28f; // as a share of the wait, and in seconds

    Beat? coming, leaving;
    Vector2 spot, next;
    FielderPlace? seen;
    (float Begins, float Ends) turn;
    bool clearsView, isFar;
    float nearest, comes, leaves, near, way = 1;
    Frame from = Frame.Whole, calm = Frame.Whole, to = Frame.Whole;

    /// The current zoom.
    public float Zoom { get; private set; } = 1;

    /// The point it looks at, measured from the middle of the field.
    public Vector2 Place { get; private set; }

    /// Plays take no time, so the camera doesn't move.
    public static bool StaysAway => Sequence.SpeedXTimeUnit == 0;

    /// There is little time, so only the way of the ball is shown.
    public static bool IsBrief => Sequence.SpeedXTimeUnit < SlowEnough;

    static float ToOutfielder => IsBrief ? BrieflyNear : NearestOutfielder;

    /// The zoom for which figures are drawn. The sharpest pictures also serve for figures a little farther away.
    public static float ClosenessToOutfielder => IsBrief ? Steps[^1] : Sharpest;

    public static float ClosenessToInfielder => Array.Find(Steps, step => step >= ToInfield);

    protected override void OnCreated() => Context.Displays.Eye = this;

    /// <param name="comes">When it begins to move, as a share of the next wait.</param>
    /// <param name="outfielder">She mustn't be hidden by others.</param>
    /// <param name="fliesOver">Nobody can reach the ball.</param>
    /// <returns>False if the camera doesn't move.</returns>
    public bool Approach(Vector2 feet, float comes, FielderPlace? outfielder = null, bool fliesOver = false)
    {
        // A close view would be covered by the scene beside the play.
        if (StaysAway || Context.Displays.Figures?.IsPlaySe == false) return false;
        nearest = outfielder == null ? ToInfield : ToOutfielder;
        spot = next = InReach(feet, outfielder != null ? AboveOutfielder : AboveFeet);
        (coming, leaving, this.comes, seen, isFar, near, clearsView) = (new(), null, comes, fliesOver ? null : outfielder, outfielder != null, 0, !IsBrief);
        turn = (Story.BallIsThrown, Story.ThrowArrives);
        Context.Displays.Figures?.Closeness = outfielder != null ? ClosenessToOutfielder : ClosenessToInfielder;
        return true;
    }

    /// Shows the infielder with the ball and the one who waits for her throw. If they don't fit on the screen together, it
    /// follows the ball.
    public void Follow(Vector2 fielder, Vector2 receiver, float comes)
    {
        if (!Approach(fielder, comes)) return;
        clearsView = false;     // the cards are below this view
        if (fielder == receiver) return;
        float far = receiver.X - fielder.X, apart = MathF.Abs(far) + 2 * BesideFeet, side = MathF.Sign(far);
        // There is no time for a long way.
        if (Sequence.SpeedXTimeUnit < SlowEnoughForAll) nearest = Math.Clamp(Screen.Width / apart, 1, nearest);
        float aside = Math.Min(MathF.Abs(far), Screen.Width / nearest - 2 * BesideFeet) / 2;
        spot = InReach(fielder + new Vector2(side * aside, (receiver.Y - fielder.Y) / 2), AboveFeet);
        next = InReach(receiver - new Vector2(side * aside, (receiver.Y - fielder.Y) / 2), AboveFeet);
    }

    /// The ball has passed the fielder, and she runs after it.
    public void GoAlong(Vector2 rest)
    {
        next = InReach(rest, AboveOutfielder);
        turn = (Story.Chases, Story.IsThrownIn);
    }

    // In fast play it stays farther away. A zoom whose pictures are already drawn costs least.
    static float ToInfield => float.Lerp(1, Nearest, Math.Min(1, (float)Sequence.SpeedXTimeUnit / SlowEnoughForAll));

    /// Keeps everything beside the field out of the picture.
    Vector2 InReach(Vector2 feet, float above)
    {
        var reach = Screen.Size / 2 * (1 - 1 / nearest) - new Vector2(2);
        return Vector2.Round(Vector2.Clamp(feet + new Vector2(-Screen.Width / 2, Screen.Height / 2 + above), -reach, reach));
    }

    public void Leave(float at) => (leaving, leaves) = (new(), at);

    /// Returns at once.
    public void Cut()
    {
        leaving ??= new();
        (near, leaves) = (0, 0);
    }

    /// The cards stay visible while it is close.
    public bool KeepsCards => coming == null ? IsBrief : !clearsView;

    /// The upper edge of the cards, if they stay. Between them more of the field is visible.
    float LowerEdgeAt(float x) => Place.Y - Screen.Height / 2
        - (Screen.Height / 2 - (KeepsCards && MathF.Abs(x - Screen.Width / 2 - Place.X) * Zoom > BetweenCards / 2 ? CardsHeight : 0)) / Zoom;

    /// The view while nobody runs.
    Frame Wanted()
    {
        if (Speed.IsWaiting) return Frame.Wide;
        if (Sequence.IsHurried || Sequence.IsStop || Sequence.IsTutorial || Context.Sequence?.DramaViewEnable != false) return Frame.Whole;
        if (Context.Displays.Figures is not { IsBallInPlay: false, IsBatterOnHerWay: false } figures
            || !figures.HasRunner && !(figures.HasBatter && IsFeared)) return Frame.Whole;
        var (left, right) = figures.Contested;
        return Frame.Between(left, right);
    }

    /// She bats in the middle of the order, like the best hitters.
    static bool IsFeared => Context.AtBat.Batter.LuaModel?.battingOrder is 3 or 4 or 5;

    protected override void OnLateFrame()
    {
        bool isStill = !Compose();
        if (coming == null && isStill) return;
        // It has to return in time, but slowly enough to follow.
        float step = World.Delta / Math.Max(ShortestWay, ShareOfWay * (Context.Sequence?.Moment?.Threshold ?? 0));
        bool isWanted = coming?.Share >= comes && !(leaving?.Share >= leaves);
        near = Math.Clamp(near + (isWanted ? step : -step), 0, 1);
        float closeness = Smooth(near);
        var place = coming == null ? spot : Vector2.Lerp(spot, next, Smooth(coming.Within(turn.Begins, turn.Ends)));
        var seenNow = Frame.Lerp(calm, new(nearest, place), closeness);
        (Zoom, Place) = seenNow;
        Context.Cameras?.Look(Zoom, Place);
        if (coming != null) Context.Displays.Figures?.MakeWayFor(seen, isFar, closeness, LowerEdgeAt, leaves: !isWanted);
        float share = Math.Clamp((Zoom - calm.Zoom) * ClearsView, 0, 1);
        Context.Displays.Scoreboard?.Wipe(share);
        Context.Displays.Scoreboard?.Lower(calm.Hidden);
        Context.Displays.TeamMember?.Fade(share);
        Context.Displays.Strips?.Fade(share);
        if (clearsView)
        {
            Context.Displays.Announcer?.Fade(share);
            Context.Displays.PlayerCards?.Sink(share);
        }
        if (leaving?.Share >= leaves && near == 0)
        {
            coming = null;
            Context.Displays.Figures?.Closeness = 1;
        }
    }

    /// Returns whether the view has changed.
    bool Compose()
    {
        if (Wanted() is var wanted && wanted != to) (from, to, way) = (calm, wanted, 0);
        if (way == 1) return false;
        way = Math.Min(1, way + World.Delta / (to.Zoom <= from.Zoom ? Soon : Calmly));
        calm = Frame.Lerp(from, to, Smooth(way));
        return true;
    }

    static float Smooth(float share) => share * share * (3 - 2 * share);
}
