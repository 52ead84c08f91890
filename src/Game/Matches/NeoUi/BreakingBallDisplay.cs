namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;

/// Which ball the pitcher has thrown, and how fast.
public sealed class BreakingBallDisplay : Component, NeoMatchUiGadget
{
    // As a share of the play. Then its news may come to the same place.
    const float IsRead = 0.8f;

    [Layout] readonly Text ballTitle = null!, ballSpeed = null!;

    Beat? play;

    /// As the ball leaves the plate.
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
