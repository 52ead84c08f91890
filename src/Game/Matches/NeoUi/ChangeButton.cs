namespace Quorvin.Match.Game.NeoUi;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Model;

/// The button beside the line-ups for a substitution. It brings in the player who was picked on the bench, or says why this isn't
/// possible now. If nobody was picked, it changes the pitcher or the batter. This is always possible here, while the cards only
/// offer it if it helps.
public sealed class ChangeButton : Component, NeoMatchUiGadget
{
    [Layout] readonly TacticsDisplay orders = null!;
    [Layout] readonly Text label = null!;

    bool isBesideLineUps;
    Tactics? change;
    PlayerBase? picked;

    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        var (order, wanted) = (change!, picked?.memberId);      // closing the line-ups resets both
        NeoMatchGadgetController.WildView(false);
        orders.SubmitSubstitution(order, wanted);
    });

    public void OnPlay() => Object.Active = false;

    public void OnWildView(bool on)
    {
        isBesideLineUps = on;
        Reload();
    }

    public void Reload()
    {
        Object.Active = false;
        if (!isBesideLineUps) return;
        picked = OrderListDisplay.SelectedCharacter(ViewMode.Player) is { Position: Position.Index.Bench } girl ? girl : null;
        var changes = LogicCore.GetValidTactics().FindAll(order => order.Substitution && SuitsPicked(order));
        change = picked == null ? changes.Find(order => (order.ToPitcher() || order.ToHitter()) && SubstitutionCandidates.ComingIn(order).Count > 0)
            : changes.Find(order => SubstitutionCandidates.ComingIn(order).Exists(member => member.memberId == picked.memberId));
        bool hasToBat = change == null && SubstitutionCandidates.HasPitcherToBat;
        Object.Active = picked != null || change != null || hasToBat;
        label.Key = picked != null ? "MatchBenchPutIn" : hasToBat || change?.ToHitter() == true ? "MatchBenchPinchHit" : "MatchBenchRelieve";
        string? whyNot = picked is { LuaModel.appearance: true } ? "MatchBenchHasPlayed"
            : hasToBat ? "MatchBenchPitcherBats"
            : change == null ? "MatchBenchNotNow"
            : change.EnoughCost ? null : "MatchTacticsShort";
        Get<Button>()!.OpenUnless(whyNot, change?.Cost, Context.LogicCore.RemainCost);
        if (Object.Active && !Get<Button>()!.Interactable) Get<Hint>()!.Show();
    }

    /// The picked player can only replace the batter or the pitcher. Pinch runners are only offered on a card, and a pitcher
    /// doesn't play in the field.
    bool SuitsPicked(Tactics order) => !order.ToAllRunner() && !(order.ToDefence() && picked?.PlayerCharacter?.IsPitcher() == true);
}
