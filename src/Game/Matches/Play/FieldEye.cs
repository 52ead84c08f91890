namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Game.Sequence;
using Quorvin.Match.Game.Ui;

/// Looks from nearer at a close play, or goes to whoever deals with a ball in the outfield, past all who stand before her. Then it
/// comes back for the runners. While somebody could score it stays a little nearer. In a fast match it goes less far, but no faster.
public sealed class FieldEye : Component
{
    /// The sizes in which pictures are drawn anew on the way. Large ones had better be there.
    public static readonly float[] Steps = [MathF.Sqrt(2), 2];

    const int SlowEnough = 35, SlowEnoughForAll = 55; // as the match's units of time
    /// In the outfield, where she would be small even so.
    public const float CloseUp = 1.15f;

    /// Of those below the field, on the screen.
    public const float CardsHeight = 150;

    const float AboveFeet = 34, Nearest = 1.6f, AboveOutfielder = 58, NearestOutfielder = 2.8f, WipesBoard = 6, Tense = 1.08f, SecondsToTense = 0.9f;
    const float Wide = 0.88f, SecondsToWide = 0.4f; // all who play stand above the cards then
    const float ShareOfWay = 0.25f, ShortestWay = 0.28f; // of the wait, and in seconds

    Beat? coming, leaving;
    Vector2 spot;
    FielderPlace? seen;
    bool clearsView;
    float nearest, comes, leaves, near, tension, width;

    /// How much larger the field is seen now.
    public float Zoom { get; private set; } = 1;

    /// Where it looks, from the middle of the field.
    public Vector2 Place { get; private set; }

    /// Nothing takes time.
    public static bool StaysAway => Sequence.SpeedXTimeUnit == 0;

    /// There is little time, so one sees no more than where the ball goes.
    public static bool IsBrief => Sequence.SpeedXTimeUnit < SlowEnough;

    /// <param name="comes">As a share of the wait that follows.</param>
    /// <param name="outfielder">She has to be seen, whoever stands before her.</param>
    public void Approach(Vector2 feet, float comes, FielderPlace? outfielder = null)
    {
        // A scene beside the play would hide what there is to see.
        if (StaysAway || Context.Displays.Figures?.IsPlaySe == false) return;
        // Calm also where there is less time. In a size that is there already, the field costs least.
        nearest = outfielder == null ? float.Lerp(1, Nearest, Math.Min(1, (float)Sequence.SpeedXTimeUnit / SlowEnoughForAll)) : IsBrief ? Steps[^1] : NearestOutfielder;
        var reach = Screen.Size / 2 * (1 - 1 / nearest) - new Vector2(2); // what lies beside the field stays out of sight
        spot = Vector2.Round(Vector2.Clamp(feet + new Vector2(-Screen.Width / 2, Screen.Height / 2 + (outfielder != null ? AboveOutfielder : AboveFeet)), -reach, reach));
        (coming, leaving, this.comes, seen, near, clearsView) = (new(), null, comes, outfielder, 0, !IsBrief);
    }

    public void Leave(float at) => (leaving, leaves) = (new(), at);

    /// Where the cards begin, if they stay.
    float LowerEdge => Place.Y - Screen.Height / 2 - (Screen.Height / 2 - (IsBrief ? CardsHeight : 0)) / Zoom;

    static bool IsTense => !IsBrief && !Sequence.IsStop && !Sequence.IsTutorial
        && Context.Sequence?.DramaViewEnable == false && Context.Displays.Figures?.HasRunnerNearHome == true;

    protected override void OnLateFrame()
    {
        var before = (tension, width);
        tension = Math.Clamp(tension + (IsTense ? World.Delta : -World.Delta) / SecondsToTense, 0, 1);
        width = Math.Clamp(width + (Speed.IsWaiting ? World.Delta : -World.Delta) / SecondsToWide, 0, 1);
        if (coming == null && (tension, width) == before) return;
        // It has to come back in time, but not so fast that nobody could follow.
        float way = World.Delta / Math.Max(ShortestWay, ShareOfWay * (Context.Sequence?.Moment?.Threshold ?? 0));
        bool isWanted = coming?.Share >= comes && !(leaving?.Share >= leaves);
        near = Math.Clamp(near + (isWanted ? way : -way), 0, 1);
        float closeness = Smooth(near), calm = float.Lerp(1, Tense, Smooth(tension)) * float.Lerp(1, Wide, Smooth(width));
        Zoom = float.Lerp(calm, nearest, closeness);
        var below = new Vector2(0, Screen.Height / 2 * (1 - 1 / calm)); // the board stays where it is
        Place = Vector2.Lerp(below, spot, closeness);
        Context.Cameras?.Look(Zoom, Place);
        if (coming != null) Context.Displays.Figures?.MakeWayFor(seen, closeness, LowerEdge);
        float share = Math.Min(1, (Zoom - calm) * WipesBoard);
        Context.Displays.Scoreboard?.Wipe(share);
        if (clearsView)
        {
            Context.Displays.TeamMember?.Fade(share);
            Context.Displays.Announcer?.Fade(share);
            Context.Displays.PlayerCards?.Sink(share);
        }
        if (leaving?.Share >= leaves && near == 0) coming = null;
    }

    static float Smooth(float share) => share * share * (3 - 2 * share);
}
