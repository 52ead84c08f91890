namespace Quorvin.Scene;

/// The rewards for the places from UpperRank to LowerRank, or for all from UpperRank on if LowerRank is 0.
public sealed record RankReward(int UpperRank, int LowerRank, IReadOnlyList<GiftableReward> Rewards)
{
    public bool Includes(int rank) => rank >= UpperRank && (LowerRank == 0 || rank <= LowerRank);

    /// Shows the rewards for these places, which the server has sent as presents.
    public static void Tell(IEnumerable<(IReadOnlyList<RankReward> Rewards, int Place)> places)
    {
        var won = places.SelectMany(own => own.Rewards.Where(reward => reward.Includes(own.Place))).SelectMany(reward => reward.Rewards).ToList();
        if (won.Count > 0) MissionRewardDialog.Open(won)?.Quote([Localize.I.Get("TeamContestRewardReceivedMessage")]);
    }

    public static IReadOnlyList<RankReward> OfRanking(int rankingId) =>
        Of(Master.RankingRankRewardSheet.GetByRankingId(rankingId).Select(sheet => (sheet.rankingNumber,
            Master.RankingRankRewardContent.GetBySheetId(sheet.id).Select(row => new GiftableReward(row)))));

    public static IReadOnlyList<RankReward> OfScarecrow(int scarecrowId, int rankingType) =>
        Of(Master.ScarecrowRankRewardSheet.GetByIdAndType(scarecrowId, rankingType).Select(sheet => (sheet.rankingNumber,
            Master.ScarecrowRankRewardContent.GetBySheetId(sheet.id).Select(row => new GiftableReward(row)))));

    // The tables name only the first place of each range, which ends where the next begins.
    static List<RankReward> Of(IEnumerable<(int First, IEnumerable<GiftableReward> Rewards)> sheets)
    {
        var rows = sheets.ToList();
        return [.. rows.Select((row, i) => new RankReward(row.First, i + 1 < rows.Count ? rows[i + 1].First - 1 : 0, [.. row.Rewards]))];
    }
}
