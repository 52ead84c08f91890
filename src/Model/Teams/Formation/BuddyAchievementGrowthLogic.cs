/*
 * Adds up the progress of a circle's girls and turns it into a rank. RankOf climbs the growth
 * curve step by step and asks GetCurrentValue for the sum that each step's type calls for, either
 * trust ranks or pair levels.
 */
namespace Quorvin.Scene.OrderFormation.Logic.BuddyAchievement;

using Quorvin.Model;
using static Quorvin.Model.Master.BuddyAchievementGrowthCurve;

/// The combined progress of a circle's girls.
public static class BuddyAchievementGrowthLogic
{
    /// The rank of a circle.
    public static int RankOf(Model.Master.BuddyAchievement circle, List<PlayerCharacterProfile> profiles, List<PlayerBuddy> pairs)
    {
        // Stops at the first step that is missing or not reached. If the steps of one type require
        // 5, 10 and 20, a value of 12 gives rank 2.
        int rank = 0;
        while (circle.GrowthCurve(rank + 1) is { } next && GetCurrentValue(next.Type, circle.TargetProfileIds, profiles, pairs) >= next.requireValue) rank++;
        return rank;
    }

    public static int GetCurrentValue(GrowthType type, List<int> targetProfileIds) =>
        GetCurrentValue(type, targetProfileIds, Player.CharacterProfiles.Profiles, Player.Buddies.Buddies);

    public static int GetCurrentValue(GrowthType type, List<int> targetProfileIds, List<PlayerCharacterProfile> profiles, List<PlayerBuddy> pairs)
    {
        switch (type)
        {
            case GrowthType.TrustRank: return GetCurrentTrustRankValue(targetProfileIds, profiles);
            case GrowthType.BuddyLevel: return GetCurrentBuddyLevelValue(targetProfileIds, pairs);
        }
        Log.ErrorOnce("Circles don't grow in this way");
        // An unknown type counts as no progress, which ends the climb at any step that requires
        // more than 0.
        return 0;
    }

    // The lowest rank of trust is 1.
    static int GetCurrentTrustRankValue(List<int> girls, List<PlayerCharacterProfile> profiles) =>
        girls.Sum(girl => profiles.Find(profile => profile.characterProfileId == girl)?.trustRank ?? 1);

    /// <summary>
    /// Both girls of a pair must belong to the circle. For girls 1, 2 and 3, pairs 1-2 at level 4
    /// and 2-3 at level 5 give 9, and a pair 1-7 adds nothing.
    /// </summary>
    static int GetCurrentBuddyLevelValue(List<int> girls, List<PlayerBuddy> pairs) =>
        pairs.Where(pair => girls.Contains(pair.primaryProfileId) && girls.Contains(pair.secondaryProfileId)).Sum(pair => pair.level);
}
