namespace Quorvin.Network;

/// The pairs that play well together.
public class BuddiesTask() : ApiTask<PlayerBuddies>(Get, "/buddies")
{
    protected override void UpdateModel() => Player.Buddies.Set(Answer);
}

/// Opens the achievements of pairs to the player.
public class BuddyAchievementReleaseTask() : ApiTask<PlayerBuddyAchievement>(Post, "/buddy_achievements/release")
{
    protected override void UpdateModel()
    {
        if (Player.User.Data?.user is { } user) user.buddyAchievementReleasedAt = TimeManager.ClientTimeStamp;
        Player.BuddyAchievement.Set(Answer);
    }
}

/// Chooses the achievements that count.
public class BuddyAchievementSetTask(List<BuddyAchievement> buddyAchievements) : ApiTask(Put, "/buddy_achievements/set")
{
    protected override void PrepareRequest() => AddRequestBody("buddyAchievementIds", buddyAchievements.Select(achievement => achievement.buddyAchievementId));

    protected override void UpdateModel() => Player.BuddyAchievement.SetBuddyAchievementOrder(buddyAchievements);
}

/// What the player's pairs have achieved.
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
        if (Answer != null) Player.Emblem.Add(Answer.emblems);
    }
}

/// Opens the emblem board to the player.
public class EmblemReleaseTask() : ApiTask(Post, "/emblems/release")
{
    protected override void UpdateModel()
    {
        if (Player.User.Data?.user is { } user) user.emblemReleasedAt = TimeManager.ClientTimeStamp;
        Player.Emblem.Set(new());
    }
}

/// Puts emblems onto the board.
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
        if (Answer != null) Player.Emblem.SetEmblemOrder(Answer.emblems);
    }
}

public class EmblemTask() : ApiTask<PlayerEmblem>(Get, "/emblems")
{
    protected override void UpdateModel() => Player.Emblem.Set(Answer);
}

/// The trophies that another player shows.
public class ExhibitionTrophiesTask(ulong userId) : ApiTask<Trophies>(Get, "/users/exhibition_trophies")
{
    public List<Trophy> Trophies => Answer?.trophies ?? [];
    public bool ChampionFlagHolder => Answer is { championFlagHolder: true };

    protected override void PrepareRequest() => AddRequestBody("userId", userId);
}
