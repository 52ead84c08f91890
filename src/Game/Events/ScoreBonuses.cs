namespace Quorvin;

/// The factors by which a ranking multiplies the score of a match, in tenths of a percent.
public static class ScoreBonuses
{
    /// Keyed by the ids of the members.
    public static Dictionary<ulong, int> Of(uint rankingId, MatchConfirmationUser team) => team.characters.Where(member => member.id != 0).ToDictionary(
        member => member.id,
        member => Player.Character.GetCharacterById(member.id) is { } card
            ? Master.RankingScoreBonus.GetCoefficient(rankingId, card.characterId, card.skills ?? [])
            : 0);

    public static int Total(Dictionary<ulong, int> bonuses, RankingParts.ArgRanking ranking) => bonuses.Values.Sum()
        + (RankingLevels.Find(ranking.difficultyId) is { } level ? RankingLevels.BonusOf(level, ranking.rankingPointScoreBonus) : 0);
}
