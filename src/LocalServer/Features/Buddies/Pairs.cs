/*
 * Friendships are kept in the save as one entry per pair, with a level and the points collected
 * since that level. Grow creates the entry when it is first needed, and the lookups work with the
 * girls in either order.
 */
namespace Quorvin.LocalServer;

/// Two girls who practice together become friends.
sealed class Pairs : Feature
{
    public Pairs()
    {
        Get("/buddies", c => new PlayerBuddies { buddies = Of(c.Save) });
    }

    public static List<PlayerBuddy> Of(Save save) => save.Pairs.buddies ??= [];

    public static int LevelOf(Save save, int girl, int other) => Find(save, girl, other)?.level ?? 0;

    /// One of the levels brings their title. The game unlocks their story itself.
    public static PlayerBuddy Grow(Call c, int girl, int other, int points)
    {
        // The smaller profile id comes first, whichever girl is named first.
        if (Find(c.Save, girl, other) is not { } pair)
            Of(c.Save).Add(pair = new() { primaryProfileId = Math.Min(girl, other), secondaryProfileId = Math.Max(girl, other) });
        pair.point += points;
        // Points are spent on each level, and one call can bring several. If the levels cost 10
        // and 20, a new pair with 35 points rises twice and keeps 5.
        while (pair.level < c.Constants.buddy.levelMax && Master.BuddyLevel.GetByLevel(pair.level) is { } next && pair.point >= next.point)
        {
            pair.point -= next.point;
            if (++pair.level == 1) Missions.Count(c, MissionType.PairJoin);
            if (Master.BuddyLevelEpithet.GetByProfileId(pair.primaryProfileId, pair.secondaryProfileId, pair.level) is { } title)
                c.Save.Epithets.Add(title.epithetId);
        }
        if (pair.level == c.Constants.buddy.levelMax) pair.point = 0;
        return pair;
    }

    static PlayerBuddy? Find(Save save, int girl, int other) => Of(save).Find(pair => pair.GetBuddyFor(girl) == other);
}
