namespace Quorvin.Model;

/// What rising to a level brings.
public sealed class LeaguePromotionRewards
{
    public int passedLevels; // over which the school has leapt
    public List<GiftResponse> leagueMatchLevelPromoteRewards = []; // also for those
    public List<ulong> presents = []; // what of it still waits in the present box
}
