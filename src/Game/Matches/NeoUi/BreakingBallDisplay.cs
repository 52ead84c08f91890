namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;

/// Shows the type and speed of the pitch.
public sealed class BreakingBallDisplay : Component, NeoMatchUiGadget
{
    // The part of the animation after which other news may take its place.
    const float IsRead = 0.8f;

    [Layout] readonly Text ballTitle = null!, ballSpeed = null!;

    Beat? play;

    /// Called when the ball leaves the plate.
    public void Tell(IUsableAtBat atBat)
    {
        Object.Active = !Sequence.IsTutorial && !(atBat.InningNumber == 1 && Context.GameData!.IsFirstAlone) && (atBat.IsBat() || atBat.IsNotBat());
        if (!Object.Active) return;
        (ballTitle.Value, ballSpeed.Value) = (atBat.BallTitle, atBat.BallSpeed + Localize.I.Get("KPH"));
        play = new();
    }

    protected override void OnFrame()
    {
        if (play?.Share >= IsRead || Context.Displays.HitBall?.HasWordsBelow(Rect) == true) Object.Active = false;
    }

    public void OnStop() => Object.Active = false;
    public void OnWildView(bool on) => Object.Active = false;
}
