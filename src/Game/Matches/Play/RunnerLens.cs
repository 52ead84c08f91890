namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Game.Sequence;

/// Shows the batter in a lower corner of the screen while the camera follows the ball.
public sealed class RunnerLens : Component
{
    const float NearEnough = 2;
    static readonly Vector2 Corner = new(500, -230);

    [Layout] readonly Rect place = null!, glass = null!;
    [Layout] readonly DressedFigure girl = null!;
    [Layout] readonly Visual scenery = null!;
    [Layout] readonly FieldEye eye = null!;

    Engine.Sequence? look;
    Vector2 corner;

    public void Follow(BatterPlace batter, bool isOwn, bool isLeft)
    {
        Close();
        scenery.Color = Ground.LightOn(MatchCommonBg.FieldNow.Field);
        girl.Motion = FigureMotion.Of("RunnerRight", batter.Member!.PlayerCharacter!);
        girl.SetPlayer(batter.Member.PlayerCharacter, isOwn);
        var drawn = girl.Prepare();
        corner = isLeft ? Corner with { X = -Corner.X } : Corner;
        look = Run(Steps());

        IEnumerator Steps()
        {
            for (var play = new Beat(); play.Share < Story.BatterIsOff || !drawn.IsCompleted;) yield return null;
            glass.Object.Active = true;
        }
    }

    /// Runs after the camera, which comes first in the layout. Otherwise it would lag behind in slow frames.
    protected override void OnLateFrame()
    {
        if (!glass.Object.Active) return;
        (place.Position, place.Scale) = (new Vector2(Screen.Width, -Screen.Height) / 2 + eye.Place + corner / eye.Zoom, new(1 / eye.Zoom));
        glass.Object.Active = eye.Zoom > NearEnough;
    }

    /// Closes the lens when the next scene begins.
    public void Close()
    {
        look?.Stop();
        glass.Object.Active = false;
    }
}
