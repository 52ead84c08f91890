namespace Quorvin.Model.Master;

[MasterTable("ranking_score_bonuses")]
public class RankingScoreBonus : MasterRecord
{
    public int rankingId;
    public string targetType = "";
    public int targetId;
    public int coefficient;
}

public class MasterRankingScoreBonusController : Table<RankingScoreBonus>
{
    RowIndex<uint, RankingScoreBonus> Rankings => field ??= new(this, row => (uint)row.rankingId);

    /// The bonus of a card in a ranking: for the card itself, and for each skill with a bonus.
    public int GetCoefficient(uint rankingId, int characterId, List<Model.Skill> skills)
    {
        var bonuses = Rankings.All(rankingId);
        return (bonuses.FirstOrDefault(bonus => bonus.targetType == "Character" && bonus.targetId == characterId)?.coefficient ?? 0)
            + bonuses.Where(bonus => bonus.targetType == "Skill" && skills.Exists(skill => skill.skillId == bonus.targetId)).DistinctBy(bonus => bonus.targetId)
                .Sum(bonus => bonus.coefficient);
    }
}
