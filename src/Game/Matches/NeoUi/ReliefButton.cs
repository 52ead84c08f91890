namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// Beside the line-ups, since the skipper may change her pitcher whenever she likes. Among the orders it only lies when it would help.
public sealed class ReliefButton : Component, NeoMatchUiGadget
{
    [Layout] readonly TacticsDisplay orders = null!;

    Tactics? relief;

    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        var change = relief!;
        NeoMatchGadgetController.WildView(false);
        orders.SubmitSubstitution(change);
    });

    public void OnPlay() => Object.Active = false;

    public void OnWildView(bool on)
    {
        relief = on ? LogicCore.GetValidTactics().Find(order => order.Substitution && order.ToPitcher()) : null;
        Object.Active = relief != null && SubstitutionCandidates.ComingIn(relief).Count > 0;
    }
}
