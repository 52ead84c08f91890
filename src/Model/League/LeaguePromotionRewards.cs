namespace Quorvin.Model;

/// The rewards for a promotion.
public sealed class LeaguePromotionRewards
{
    public int passedLevels; // skipped levels
    public List<GiftResponse> leagueMatchLevelPromoteRewards = []; // including those for skipped levels
    public List<ulong> presents = []; // the part that is still in the present box
}
