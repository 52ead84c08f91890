namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

/// On the pitcher's card once she is tired or hit hard, also while the match plays: it then stops for the change.
public sealed class TiredPitcherButton : Component, NeoMatchUiGadget
{
    const int HitHard = 4; // runs

    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        var orders = NeoMatchGadgetController.Get<TacticsDisplay>()[0];
        if (Speed.IsWaiting) orders.Relieve();
        else
        {
            orders.IsToRelieve = true;
            Speed.Call();
        }
    });

    public void Reload() => Object.Active = IsDue;
    public void OnStop() => Reload();
    public void OnPlay() => Reload();
    public void OnWildView(bool on) => Object.Active = !on && IsDue;
    public void OnDramaMode(bool on) => Object.Active = !on && IsDue;

    static bool IsDue => Context.Sequence is { DramaViewEnable: false } && !Sequence.Sequence.IsTutorial && !Context.AtBat.IsPlayerTurn
        && Context.LogicCore.CurrentInning().defenceTeam.order.Pitcher() is { } pitcher && (pitcher.PercentageOfStamina() < OrderOffer.Tired || pitcher.runsAllowed >= HitHard)
        && SubstitutionCandidates.NextPitcher != null;
}
