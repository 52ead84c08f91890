namespace Quorvin.Scene;

/// Shows in which ranking a round against the scarecrow will count.
public sealed class ScarecrowRegulationPart : Component
{
    [Layout] readonly SceneObject allRegulation = null!, featherRegulation = null!;

    public void Init(int rankingType)
    {
        Object.Active = true;
        allRegulation.Active = rankingType == SharedConstants.I.scarecrow.rankingType.all;
        featherRegulation.Active = rankingType == SharedConstants.I.scarecrow.rankingType.feather;
    }

    public static int RankingTypeOf(MatchConfirmationUser team) => new ScarecrowRegulationLogic().GetCurrentRegulation(Measure(team));

    static ScarecrowRegulationLogic.Team Measure(MatchConfirmationUser team)
    {
        var members = team.characters.FindAll(member => member.Character != null);
        return new(members.Count(member => member.position == (int)Position.Index.Bench), LineUpRules.OpenBench(Player.Team.Data?.order?.AvailableBench ?? 0),
            [.. members.Select(member => member.Character!.Evaluation.EvaluationScore)], team.teamGradeScore);
    }

    /// A rule of the feather class, with a check mark if the player's team meets it, or else with the excess.
    public static string Mark(string rule, string words) => ScarecrowRegulationLogic.Excess(rule, Measure(ScarecrowMode.OwnTeam())) is { } excess
        ? $"<color=danger.text>× {words}{Localize.I.Format("ScarecrowRuleMissed", excess)}</color>" : $"<color=success.text>✓</color> {words}";
}
