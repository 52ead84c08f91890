using Quorvin.Model;

namespace Quorvin.Scene.Stair;

/// Where skipping a stage several times leads. The dialog shows it, and the server goes by it.
/// <param name="SkipCount">How often it is possible.</param>
public sealed record SkipInformation(int SkipCount, int Act, int UseDrinkCount, int YouthRank)
{
    /// <param name="act">The stamina that the player has by now.</param>
    /// <param name="price">Stamina for each time.</param>
    /// <param name="youthPoint">What each time brings.</param>
    /// <param name="most">As often as it is wanted, and as tickets and the chapter allow.</param>
    /// <param name="drinks">Each refills the stamina once.</param>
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
