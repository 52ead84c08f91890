using Quorvin.Match.Data;

namespace Quorvin.Scene.TacticsTree;

/// The starter who benefits most from a tactic, and the ability that matters for it.
/// <param name="Ability">The text key of its name.</param>
/// <param name="Helps">The tactic raises this ability. Other tactics depend on it.</param>
public sealed record TacticFit(Character Girl, string Ability, int Value, bool Helps)
{
    /// Without her grade, which skills and her form change in a match.
    public string Words => Localize.I.Format(Helps ? "TacticsHelps" : "TacticsSuits", Girl.ProfileMaster?.firstName,
        Localize.I.Get(Ability).ToLowerInvariant());

    /// Null for a tactic that helps every team equally.
    public static TacticFit? Of(Model.Master.Tactic tactic) => tactic.groupId switch
    {
        TacticGroup.SwingForContact or TacticGroup.HitAndRun => Best("Meet", girl => girl.FielderStatus?.meet),
        TacticGroup.SwingForPower or TacticGroup.LiftDeep => Best("Power", girl => girl.FielderStatus?.power),
        TacticGroup.Steal or TacticGroup.RunHard => Best("Agility", girl => girl.FielderStatus?.agility),
        TacticGroup.DoublePlayDepth or TacticGroup.InfieldIn => Best("Defence", girl => girl.FielderStatus?.defence, Position.Group.Infielder),
        TacticGroup.PlayDeep => Best("Defence", girl => girl.FielderStatus?.defence, Position.Group.Outfielder),
        TacticGroup.PitchToContact => Best("Accuracy", girl => girl.PitcherStatus?.accuracy, Position.Group.Pitcher),
        TacticGroup.WatchRunners => Best("Accuracy", girl => girl.PitcherStatus?.accuracy, Position.Group.Pitcher, helps: true),
        _ => null,
    };

    static TacticFit? Best(string ability, Func<Character, int?> valueOf, Position.Group? group = null, bool helps = false) => Player.Team.GetTeamCharacters()
        .Where(cell => cell is { IsStartingMember: true, Character: not null } && (group == null || Position.GetGroup(cell.Position) == group))
        .Select(cell => new TacticFit(cell.Character!, ability, valueOf(cell.Character!) ?? 0, helps)).MaxBy(fit => fit.Value);
}
