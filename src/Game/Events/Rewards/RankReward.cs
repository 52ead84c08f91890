namespace Quorvin.Scene;

/// What the schools from one place to another get. 0 as the last one leaves the end open.
public sealed record RankReward(int UpperRank, int LowerRank, IReadOnlyList<GiftableReward> Rewards)
{
    public bool Includes(int rank) => rank >= UpperRank && (LowerRank == 0 || rank <= LowerRank);

    public static IReadOnlyList<RankReward> OfRanking(int rankingId) =>
        Of(Master.RankingRankRewardSheet.GetByRankingId(rankingId).Select(sheet => (sheet.rankingNumber,
            Master.RankingRankRewardContent.GetBySheetId(sheet.id).Select(row => new GiftableReward(row)))));

    public static IReadOnlyList<RankReward> OfScarecrow(int scarecrowId, int rankingType) =>
        Of(Master.ScarecrowRankRewardSheet.GetByIdAndType(scarecrowId, rankingType).Select(sheet => (sheet.rankingNumber,
            Master.ScarecrowRankRewardContent.GetBySheetId(sheet.id).Select(row => new GiftableReward(row)))));

    // Each reaches to the next one.
    static List<RankReward> Of(IEnumerable<(int First, IEnumerable<GiftableReward> Rewards)> sheets)
    {
        var rows = sheets.ToList();
        return [.. rows.Select((row, i) => new RankReward(row.First, i + 1 < rows.Count ? rows[i + 1].First - 1 : 0, [.. row.Rewards]))];
    }
}
