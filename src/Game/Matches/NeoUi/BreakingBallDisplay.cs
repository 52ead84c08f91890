namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// Which ball the pitcher has thrown, and how fast.
public sealed class BreakingBallDisplay : Component, NeoMatchUiGadget
{
    [Layout] readonly Text ballTitle = null!, ballSpeed = null!;

    /// The step tells of the pitch before it is thrown.
    public ReloadType ReloadType => ReloadType.Delay;

    public void Reload()
    {
        var atBat = Context.AtBat;
        Object.Active = !Sequence.Sequence.IsTutorial && !(atBat.InningNumber == 1 && Context.GameData!.IsFirstAlone) && atBat.Result > 0 && (atBat.IsBat() || atBat.IsNotBat());
        if (Object.Active) (ballTitle.Value, ballSpeed.Value) = (atBat.BallTitle, atBat.BallSpeed + Localize.I.Get("KPH"));
    }

    public void OnStop() => Object.Active = false;
    public void OnWildView(bool on) => Object.Active = false;
}
