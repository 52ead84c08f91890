/*
 * Talks to the server about pairs, their achievements, emblems and trophies. A task puts its
 * constructor arguments into the body in PrepareRequest and passes the result on to the shared
 * Player models in UpdateModel. ExhibitionTrophiesTask differs: it leaves Player alone, and its
 * caller reads the answer from the task itself.
 */
namespace Quorvin.Network;

/// Loads the pairs that play well together.
public class BuddiesTask() : ApiTask<PlayerBuddies>(Get, "/buddies")
{
    protected override void UpdateModel() => Player.Buddies.Set(Answer);
}

/// Unlocks the achievements of pairs.
public class BuddyAchievementReleaseTask() : ApiTask<PlayerBuddyAchievement>(Post, "/buddy_achievements/release")
{
    protected override void UpdateModel()
    {
        // The answer holds only achievements, so the time of the release is set on the user here.
        // Without loaded user data this step is skipped, and the achievements are still stored.
        if (Player.User.Data?.user is { } user) user.buddyAchievementReleasedAt = TimeManager.ClientTimeStamp;
        Player.BuddyAchievement.Set(Answer);
    }
}

/// Selects the active achievements.
public class BuddyAchievementSetTask(List<BuddyAchievement> buddyAchievements) : ApiTask(Put, "/buddy_achievements/set")
{
    protected override void PrepareRequest() => AddRequestBody("buddyAchievementIds", buddyAchievements.Select(achievement => achievement.buddyAchievementId));

    /// <summary>
    /// This request has no typed answer, so the list that was sent becomes the local order.
    /// </summary>
    protected override void UpdateModel() => Player.BuddyAchievement.SetBuddyAchievementOrder(buddyAchievements);
}

/// Loads the achievements of the player's pairs.
public class BuddyAchievementTask() : ApiTask<PlayerBuddyAchievement>(Get, "/buddy_achievements")
{
    protected override void UpdateModel() => Player.BuddyAchievement.Set(Answer);
}

public class EmblemReceiveTask(IEnumerable<int> emblemIds, IEnumerable<int> userCharacterIds) : ApiTask<PlayerEmblem>(Post, "/emblems")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("emblemIds", emblemIds);
        AddRequestBody("userCharacterIds", userCharacterIds);
    }

    protected override void UpdateModel()
    {
        // Only the emblems from the answer are added; without an answer the model stays as it is.
        if (Answer != null) Player.Emblem.Add(Answer.emblems);
    }
}

/// Unlocks the emblem board.
public class EmblemReleaseTask() : ApiTask(Post, "/emblems/release")
{
    protected override void UpdateModel()
    {
        if (Player.User.Data?.user is { } user) user.emblemReleasedAt = TimeManager.ClientTimeStamp;
        // There is no typed answer to store, so the model starts from a newly created object.
        Player.Emblem.Set(new());
    }
}

/// Saves the emblems on the board.
public class EmblemSetTask(IEnumerable<EmblemSetTask.Emblem> emblems) : ApiTask<PlayerEmblem>(Put, "/emblems/set")
{
    public sealed class Emblem
    {
        public int emblem_id;
        public string position = "";
    }

    protected override void PrepareRequest() => AddRequestBody("emblems", emblems);

    protected override void UpdateModel()
    {
        // The order on the board comes from the answer, not from the emblems that were sent.
        if (Answer != null) Player.Emblem.SetEmblemOrder(Answer.emblems);
    }
}

public class EmblemTask() : ApiTask<PlayerEmblem>(Get, "/emblems")
{
    protected override void UpdateModel() => Player.Emblem.Set(Answer);
}

/// Loads the trophies that another player displays.
public class ExhibitionTrophiesTask(ulong userId) : ApiTask<Trophies>(Get, "/users/exhibition_trophies")
{
    /// <summary>
    /// Empty while there is no answer, so callers can loop over it without a null check.
    /// </summary>
    public List<Trophy> Trophies => Answer?.trophies ?? [];
    public bool ChampionFlagHolder => Answer is { championFlagHolder: true };

    protected override void PrepareRequest() => AddRequestBody("userId", userId);
}
