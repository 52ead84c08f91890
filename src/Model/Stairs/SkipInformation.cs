using Quorvin.Model;

namespace Quorvin.Scene.Stair;

/// The effects of skipping a stage several times. The dialog and the server use the same calculation.
/// <param name="SkipCount">How many skips are possible.</param>
public sealed record SkipInformation(int SkipCount, int Act, int UseDrinkCount, int YouthRank)
{
    /// <param name="act">The player's current stamina.</param>
    /// <param name="price">Stamina per skip.</param>
    /// <param name="youthPoint">Rank points per skip.</param>
    /// <param name="most">The requested number, limited by tickets and the chapter.</param>
    /// <param name="drinks">Each one refills the stamina once.</param>
    public static SkipInformation Calculate(User user, int act, int price, int youthPoint, int most, int drinks)
    {
        var ranks = Master.ActGrowthCurve.ToDictionary(row => row.youthRank);
        int rank = user.youthRank, points = user.youthPoint, used = 0, count = 0;
        int extra = Math.Max(0, user.actMax - (ranks.GetValueOrDefault(rank)?.actMax ?? 0));
        int Full() => (ranks.GetValueOrDefault(rank)?.actMax ?? 0) + extra;
        for (; count < most; count++)
        {
            if (act < price)
            {
                if (used == drinks || act + Full() < price) break;
                act += Full();
                used++;
            }
            act -= price;
            points += youthPoint;
            if (!ranks.ContainsKey(rank + 1) || points < ranks[rank].youthPoint) continue;
            points -= ranks[rank++].youthPoint;
            act += Full();
        }
        return new(count, act, used, rank);
    }
}
