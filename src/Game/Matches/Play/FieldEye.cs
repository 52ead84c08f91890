namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Game.Sequence;

/// Looks from nearer at a close play, or goes to whoever deals with a ball in the outfield, past all who stand before her. Then it
/// comes back for the runners. While somebody could score it stays a little nearer. In a fast match the whole field stays in sight.
public sealed class FieldEye : Component
{
    /// The sizes in which pictures are drawn anew on the way. Large ones had better be there.
    public static readonly float[] Steps = [MathF.Sqrt(2), 2];

    const int SlowEnough = 35, SlowEnoughForAll = 55; // as the match's units of time
    /// In the outfield, where she would be small even so.
    public const float CloseUp = 1.15f;

    const float AboveFeet = 34, Nearest = 1.6f, AboveOutfielder = 58, NearestOutfielder = 2.8f, WayBack = 0.24f, WipesBoard = 6, Tense = 1.08f, SecondsToTense = 0.9f;

    Beat? coming, leaving;
    Vector2 spot;
    FigurePlace? seen;
    float nearest, comes, arrives, leaves, tension;

    /// How much larger the field is seen now.
    public float Zoom { get; private set; } = 1;

    /// Where it looks, from the middle of the field.
    public Vector2 Place { get; private set; }

    /// There is no time for it.
    public static bool StaysAway => Sequence.SpeedXTimeUnit < SlowEnough;

    /// <param name="arrives">As a share of the wait that follows.</param>
    /// <param name="outfielder">She has to be seen, whoever stands before her.</param>
    public void Approach(Vector2 feet, float comes, float arrives, FigurePlace? outfielder = null)
    {
        // A scene beside the play would hide what there is to see.
        if (StaysAway || Context.Displays.Figures?.IsPlaySe == false) return;
        nearest = outfielder != null ? NearestOutfielder : float.Lerp(1, Nearest, Math.Min(1, (float)Sequence.SpeedXTimeUnit / SlowEnoughForAll)); // calm also where there is less time
        var reach = Screen.Size / 2 * (1 - 1 / nearest) - new Vector2(2); // what lies beside the field stays out of sight
        spot = Vector2.Clamp(feet + new Vector2(-Screen.Width / 2, Screen.Height / 2 + (outfielder != null ? AboveOutfielder : AboveFeet)), -reach, reach);
        if (seen != null) Context.Displays.Figures?.MakeWayFor(seen, 0);
        (coming, leaving, this.comes, this.arrives, seen) = (new(), null, comes, arrives, outfielder);
    }

    public void Leave(float at) => (leaving, leaves) = (new(), at);

    static bool IsTense => Sequence.SpeedXTimeUnit >= SlowEnough && !Sequence.IsStop && !Sequence.IsTutorial
        && Context.Sequence?.DramaViewEnable == false && Context.Displays.Figures?.HasRunnerNearHome == true;

    protected override void OnLateFrame()
    {
        float before = tension;
        tension = Math.Clamp(tension + (IsTense ? World.Delta : -World.Delta) / SecondsToTense, 0, 1);
        if (coming == null && tension == before) return;
        float near = Smooth(coming?.Within(comes, arrives) ?? 0) * (1 - Smooth(leaving?.Within(leaves, leaves + WayBack) ?? 0));
        float calm = float.Lerp(1, Tense, Smooth(tension));
        Zoom = float.Lerp(calm, nearest, near);
        var below = new Vector2(0, Screen.Height / 2 * (1 - 1 / calm)); // the board stays where it is
        Place = Vector2.Lerp(below, spot, near);
        Context.Cameras?.Look(Zoom, Place);
        if (seen != null) Context.Displays.Figures?.MakeWayFor(seen, near);
        float share = Math.Min(1, (Zoom - calm) * WipesBoard);
        Context.Displays.Scoreboard?.Wipe(share);
        Context.Displays.TeamMember?.Fade(share);
        Context.Displays.Announcer?.Fade(share);
        Context.Displays.PlayerCards?.Sink(share);
        if (leaving?.Share >= leaves + WayBack) coming = null;
    }

    static float Smooth(float share) => share * share * (3 - 2 * share);
}
