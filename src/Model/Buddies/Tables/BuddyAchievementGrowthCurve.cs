/*
 * Describes what a circle needs for a rank: a kind of growth and the value to reach. The
 * controller finds the row by group and rank.
 */
namespace Quorvin.Model.Master;

[MasterTable("buddy_achievement_growth_curves")]
public class BuddyAchievementGrowthCurve : MasterRecord
{
    public enum GrowthType { Unknown, TrustRank, BuddyLevel }

    public int groupId;
    public int rank;
    public string type = "";
    public int requireValue;

    public GrowthType Type => Parse(type);

    public static GrowthType Parse(string type)
    {
        // The whole text must match, case included. Other texts give Unknown and a logged error,
        // so callers have to handle Unknown.
        switch (type)
        {
            case "Buddy::Achievement::GrowthCurve::TrustRank": return GrowthType.TrustRank;
            case "Buddy::Achievement::GrowthCurve::BuddyLevel": return GrowthType.BuddyLevel;
        }
        Log.ErrorOnce($"Circles don't grow by '{type}'");
        return GrowthType.Unknown;
    }
}

public class MasterBuddyAchievementGrowthCurveController : Table<BuddyAchievementGrowthCurve>
{
    /// <summary>
    /// One group can serve several achievements, so the key has no achievement id.
    /// </summary>
    RowIndex<(int, int), BuddyAchievementGrowthCurve> Ranks => field ??= new(this, row => (row.groupId, row.rank));

    public BuddyAchievementGrowthCurve? Get(int groupId, int rank) => Ranks.First((groupId, rank));
}
