/*
 * Ranks of friend circles are worked out from the girls' profiles and pairs and stored in the
 * save. Reading or releasing them runs Raise first, so the answer includes ranks that have just
 * been reached. Choosing the active circles works on the stored list alone.
 */
using Quorvin.Scene.OrderFormation.Logic.BuddyAchievement;
using BuddyAchievement = Quorvin.Model.BuddyAchievement;

namespace Quorvin.LocalServer;

/// Circles of friends, which rise with the trust of their girls, or with their friendships.
sealed class BuddyAchievements : Feature
{
    public BuddyAchievements()
    {
        Get("/buddy_achievements", c => Shown(c.Save));
        Post("/buddy_achievements/release", c =>
        {
            // Zero means not released yet, so a repeated request keeps the first time.
            if (c.Save.User.buddyAchievementReleasedAt == 0) c.Save.User.buddyAchievementReleasedAt = c.Now;
            return Shown(c.Save);
        });
        Put("/buddy_achievements/set", c => Choose(c, c.Read<int[]>("buddyAchievementIds")));
    }

    static PlayerBuddyAchievement Shown(Save save)
    {
        Raise(save);
        return save.Achievements;
    }

    static void Choose(Call c, int[] ids)
    {
        var held = c.Save.Achievements.buddyAchievements;
        // An empty list passes and switches all circles off, because the loop below also clears
        // the circles that aren't named.
        Refusal.Unless(ids.Length <= c.Constants.buddyAchievement.slot && ids.Distinct().Count() == ids.Length
            && ids.All(id => held.Exists(circle => circle.buddyAchievementId == id)), Reason.NotPossible);
        foreach (var circle in held) circle.isActive = ids.Contains(circle.buddyAchievementId);
    }

    /// Raises the ranks of circles. A rank never falls again.
    public static List<BuddyAchievement> Raise(Save save)
    {
        var (raised, held) = (new List<BuddyAchievement>(), save.Achievements.buddyAchievements);
        foreach (var circle in Master.BuddyAchievement)
        {
            int rank = BuddyAchievementGrowthLogic.RankOf(circle, save.Profiles.characterProfiles ?? [], Pairs.Of(save));
            var known = held.Find(achievement => achievement.buddyAchievementId == circle.id);
            // A circle without an entry counts as rank 0, so it is only added once it reaches rank
            // 1. A computed rank of 2 leaves a stored 3 alone.
            if (rank <= (known?.rank ?? 0)) continue;
            if (known == null) held.Add(known = new() { buddyAchievementId = circle.id });
            known.rank = rank;
            raised.Add(known);
        }
        return raised;
    }
}
