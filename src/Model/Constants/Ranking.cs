/*
 * Holds the ranking settings: limits, cache and rematch times, opponent bonuses and the list of
 * difficulties.
 */
namespace Quorvin.Model.Constants;

public class Ranking
{
    public int endlessChallengeLimit;
    public int clientCacheTime; // seconds
    public int rematchMakingTtl;
    public int[] opponentScoreBonuses = [];
    public int strongOpponentSlot;
    public RankingDifficulty[] difficulties = [];
}
