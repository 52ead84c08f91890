namespace Quorvin.Model;

public class PlayerScarecrowDetailController : PlayerModelController<ScarecrowDetail>
{
    public bool RequireReceiveRewards() => Data is { totalMatchTimes: > 0, rankRewardReceivedAt: 0 };

    public List<int>? GetBestScores() => Data?.GetRankingOf(SharedConstants.I.scarecrow.rankingType.all) is { } ranking ? [.. ranking.highScoreRecords] : null;
}
