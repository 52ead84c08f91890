namespace Quorvin.Match.Game.Play;

using System.Collections;
using Quorvin.Characters;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;

/// The umpire behind first base, who signals the result of a close play there.
public sealed class BaseUmpire : Component
{
    const float Shows = 1.2f; // seconds at any speed

    [Layout] readonly SmallFigure figure = null!;

    Engine.Sequence? calling;

    protected override void OnCreated() => figure.Shot = FieldLight.On(figure.Shot);

    public void Watch(IUsableAtBat atBat)
    {
        figure.Shot = FieldLight.On(figure.Shot);
        if (!atBat.IsBat() || Call(atBat) is not { } call) return;
        calling?.Stop();        // otherwise the end of the last signal would cut this one short
        calling = Run(Steps());

        IEnumerator Steps()
        {
            for (var play = new Beat(); play.Share < Story.TellingOf(atBat);) yield return null;
            figure.Motion = call;
            yield return Wait.Seconds(Shows);
            figure.Motion = "stand";
        }
    }

    /// Null if the play isn't decided at first base.
    static string? Call(IUsableAtBat atBat) =>
        atBat.IsInfieldHit() ? "call-safe"
        : atBat.IsCaughtBattingOut() && atBat.Ballistic?.Angle == Ballistic.AngleEnum.Grounder && (atBat.IsDoublePlay() || !atBat.IsForceOut()) ? "call-out"
        : null;
}
