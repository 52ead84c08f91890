namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Game.Sequence;

/// Enlarges a catch in the outfield while the whole field stays in sight. It may outlast the play, so that it can be seen in a fast match, too.
public sealed class CatchLens : Component
{
    const float Stays = 0.85f, Fades = 0.15f, Opens = 0.8f, Margin = 16; // seconds; as a share of the ball's flight

    [Layout] readonly Rect glass = null!;
    [Layout] readonly DressedFigure fielder = null!;
    [Layout] readonly Visual scenery = null!;

    Engine.Sequence? look;

    /// Where words about it stand.
    public Vector2 LowerEdge => glass.Position - new Vector2(0, glass.Height / 2);

    public void Follow(FigurePlace place, FigureMotion motion, bool isOwn)
    {
        Close();
        float reach = glass.Width / 2 + Margin;
        glass.Position = place.CloseSpot with { X = Math.Clamp(place.CloseSpot.X, reach, Screen.Width - reach) };
        scenery.Colour = Ground.LightOn(MatchCommonBg.FieldNow.Field);
        fielder.Motion = motion;
        fielder.SetPlayer(place.Member?.PlayerCharacter, isOwn);
        fielder.Prepare();
        look = Run(Steps());
    }

    /// Something else has begun, where others stand in the field.
    public void Close()
    {
        look?.Stop();
        glass.Object.Active = false;
    }

    IEnumerator Steps()
    {
        for (var play = new Beat(); play.Share < Story.BallArrives * Opens;) yield return null;
        glass.Object.Get<Group>()!.Alpha = 1;
        glass.Object.Active = true;
        yield return Wait.Seconds(Stays);
        yield return glass.Object.Get<Group>()!.FadeTo(0, Fades);
        glass.Object.Active = false;
    }
}
