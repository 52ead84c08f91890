namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Game.Sequence;

/// Enlarges who has the ball in the outfield while the whole field stays in sight. It may outlast the play, so that it can be seen in a fast match, too.
/// While the eye is out there itself, it shows whoever has hit the ball.
public sealed class CatchLens : Component
{
    const float Stays = 0.7f, Fades = 0.15f; // seconds
    const float Lift = 46; // for a glove that is at her feet
    const float NearEnough = 2;
    static readonly Vector2 Corner = new(500, -230);

    [Layout] readonly Rect place = null!, glass = null!;
    [Layout] readonly DressedFigure girl = null!;
    [Layout] readonly Visual scenery = null!;

    Engine.Sequence? look;
    Vector2 usual;

    protected override void OnCreated() => usual = girl.Rect.Position;

    /// Where words about it stand.
    public Vector2 LowerEdge => place.Position - new Vector2(0, glass.Height / 2);

    /// <param name="spot">Where it opens.</param>
    public void Follow(FigurePlace fielder, FigureMotion motion, bool isOwn, Vector2 spot)
    {
        (place.Position, place.Scale) = (spot, Vector2.One);
        look = Run(Steps(Dress(fielder, motion, isOwn)));
    }

    /// In a lower corner.
    public void FollowRunner(FigurePlace batter, bool isOwn, FieldEye eye, bool isLeft)
    {
        var drawn = Dress(batter, FigureMotion.Of("RunnerRight", batter.Member!.PlayerCharacter!), isOwn);
        var corner = isLeft ? Corner with { X = -Corner.X } : Corner;
        look = Run(Steps());

        IEnumerator Steps()
        {
            for (var play = new Beat(); play.Share < Story.BatterIsOff || !drawn.IsCompleted;) yield return null;
            glass.Object.Get<Group>()!.Alpha = 1;
            for (glass.Object.Active = true; eye.Zoom > NearEnough;)
            {
                (place.Position, place.Scale) = (new Vector2(Screen.Width, -Screen.Height) / 2 + eye.Place + corner / eye.Zoom, new(1 / eye.Zoom));
                yield return null;
            }
            glass.Object.Active = false;
        }
    }

    Task Dress(FigurePlace of, FigureMotion motion, bool isOwn)
    {
        Close();
        scenery.Colour = Ground.LightOn(MatchCommonBg.FieldNow.Field);
        girl.Motion = motion;
        girl.Rect.Position = usual + new Vector2(0, motion.IsLow ? Lift : 0);
        girl.SetPlayer(of.Member?.PlayerCharacter, isOwn);
        return girl.Prepare();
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
