namespace Quorvin.Scene;

/// In which of its rankings a round against the scarecrow will count.
public sealed class ScarecrowRegulationPart : Component
{
    [Layout] readonly SceneObject allRegulation = null!, featherRegulation = null!;

    public void Init(int rankingType)
    {
        Object.Active = true;
        allRegulation.Active = rankingType == SharedConstants.I.scarecrow.rankingType.all;
        featherRegulation.Active = rankingType == SharedConstants.I.scarecrow.rankingType.feather;
    }

    public static int RankingTypeOf(MatchConfirmationUser team)
    {
        var members = team.characters.FindAll(member => member.Character != null);
        return new ScarecrowRegulationLogic().GetCurrentRegulation(new(members.Count(member => member.position == (int)Position.Index.Bench),
            LineUpRules.OpenBench(Player.Team.Data?.order?.AvailableBench ?? 0), [.. members.Select(member => member.Character!.Evaluation.EvaluationScore)],
            team.teamGradeScore));
    }
}
