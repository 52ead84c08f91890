namespace Quorvin.Model;

/// What rising to a level brings.
public sealed class LeaguePromotionRewards
{
    public List<GiftResponse> leagueMatchLevelPromoteRewards = [];
}
