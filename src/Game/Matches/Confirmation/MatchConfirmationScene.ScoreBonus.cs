namespace Quorvin.Scene;

// By what a ranking multiplies the score of a match. All in tenths of a percent.
public sealed partial class MatchConfirmationScene
{
    /// By the ids of the members.
    public static Dictionary<ulong, int> GetScoreBonus(uint rankingId, MatchConfirmationUser team) => team.characters.Where(member => member.id != 0).ToDictionary(
        member => member.id,
        member => Player.Character.GetCharacterById(member.id) is { } card ? Master.RankingScoreBonus.GetCoefficient(rankingId, card.characterId, card.skills ?? []) : 0);

    public static int GetTotalScoreBonus(Dictionary<ulong, int> bonuses, Argument.ArgRanking argRanking)
    {
        var difficulty = SharedConstants.I.ranking.difficulties.FirstOrDefault(difficulty => difficulty.id == argRanking.difficultyId);
        return bonuses.Values.Sum() + (difficulty?.scoreBonus ?? 0) + (difficulty?.pointScoreBonusAvailable == true ? argRanking.rankingPointScoreBonus : 0);
    }
}
