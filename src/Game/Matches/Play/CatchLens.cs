namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Game.Sequence;

/// Enlarges a catch in the outfield while the whole field stays in sight. It may outlast the play, so that it can be seen in a fast match, too.
public sealed class CatchLens : Component
{
    const float Stays = 0.7f, Fades = 0.15f; // seconds
    const float Lift = 46; // for a glove that is at her feet

    [Layout] readonly Rect glass = null!;
    [Layout] readonly DressedFigure fielder = null!;
    [Layout] readonly Visual scenery = null!;

    Engine.Sequence? look;
    Vector2 usual;

    protected override void OnCreated() => usual = fielder.Rect.Position;

    /// Where words about it stand.
    public Vector2 LowerEdge => glass.Position - new Vector2(0, glass.Height / 2);

    /// <param name="spot">Where it opens.</param>
    public void Follow(FigurePlace place, FigureMotion motion, bool isOwn, Vector2 spot)
    {
        Close();
        glass.Position = spot;
        scenery.Colour = Ground.LightOn(MatchCommonBg.FieldNow.Field);
        fielder.Motion = motion;
        fielder.Rect.Position = usual + new Vector2(0, motion.IsLow ? Lift : 0);
        fielder.SetPlayer(place.Member?.PlayerCharacter, isOwn);
        look = Run(Steps(fielder.Prepare()));
    }

    /// Something else has begun, where others stand in the field.
    public void Close()
    {
        look?.Stop();
        glass.Object.Active = false;
    }

    /// Opens when she has the ball.
    IEnumerator Steps(Task drawn)
    {
        for (var play = new Beat(); play.Share < Story.BallArrives || !drawn.IsCompleted;) yield return null;
        glass.Object.Get<Group>()!.Alpha = 1;
        glass.Object.Active = true;
        yield return Wait.Seconds(Stays);
        yield return glass.Object.Get<Group>()!.FadeTo(0, Fades);
        glass.Object.Active = false;
    }
}
