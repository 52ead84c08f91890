namespace Quorvin.Network;

/// Loads the team of a sister school for a practice match with the player's settings.
public class FriendOrderTask(PracticeMatchTask.Argument argument) : ApiTask<MatchDetail>(Get, "/friendships/friend_order")
{
    public MatchDetail? FriendOrder => Answer;

    protected override void PrepareRequest()
    {
        AddRequestBody("friendId", argument.Friend.id);
        AddRequestBody("teamSkillAvailability", argument.TeamSkillAvailability);
    }

    protected override void UpdateModel()
    {
        if (Answer is not { } match) return;
        (match.weather, match.batFirst, match.calledInning) = (argument.Weather, argument.BatFirst, argument.CalledInning);
        (match.resourceAmount, match.orivelleStairsGameStageRequireResourceId) = (0, 0);
        (match.schoolName, match.schoolSuffix) = (argument.Friend.schoolName, argument.Friend.schoolSuffix);
        match.stadiumId = SharedConstants.I.match.stadiums.ownSchool;
    }
}

/// Loads or changes the sister schools.
public class FriendshipsTask(ulong friendId, FriendshipsTask.Mode mode) : ApiTask<PlayerFriendship>(MethodOf(mode), PathOf(mode))
{
    public enum Mode { Show, Request, Delete, Approve, Decline }

    public FriendshipsTask() : this(0, Mode.Show) { }

    public PlayerFriendship? Result => Answer;

    static RequestMethod MethodOf(Mode mode) => mode switch
    {
        Mode.Show => Get,
        Mode.Request => Post,
        Mode.Delete => Delete,
        Mode.Approve or Mode.Decline => Patch,
        _ => throw new ArgumentOutOfRangeException(nameof(mode)),
    };

    static string PathOf(Mode mode) => mode switch
    {
        Mode.Approve => "/friendships/approve",
        Mode.Decline => "/friendships/decline",
        _ => "/friendships",
    };

    protected override void PrepareRequest()
    {
        if (mode != Mode.Show) AddRequestBody("friendId", friendId);
    }

    protected override void UpdateModel()
    {
        if (mode == Mode.Show) Player.Friendship.Set(Answer);
        else if (mode is Mode.Delete or Mode.Decline) Player.Friendship.Data?.Delete(friendId);
    }
}

/// Loads the schools at which a girl can practice.
public class PracticeCandidatesTask() : ApiTask<Candidates>(Get, "/character/practice/candidates")
{
    public Candidates? Candidates => Answer;
}

/// Ends an away practice and gets its result.
/// <param name="replaceSkillId">The skill that is replaced by the new one.</param>
public class PracticeFinishTask(int? replaceSkillId = null) : ApiTask(Put, "/character/practice/finish")
{
    protected override void PrepareRequest()
    {
        if (Player.Participation.SkillToLearn is not { } skill) return;
        AddRequestBody("learnSkillId", skill.id);
        if (replaceSkillId != null) AddRequestBody("replaceSkillId", replaceSkillId);
    }

    protected override void UpdateModel()
    {
        if (Player.Participation.Data is not { practice: { } practice } held) return;
        foreach (var reward in practice.rewards) Player.Item.AddReward(reward.giftableType, reward.giftableId, reward.quantity);
        if (Player.Participation.SkillToLearn is { RareSkill: true }) MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteRareSkillByPractice);
        held.practice = null;
    }
}

/// Starts a practice match against a sister school. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class PracticeMatchTask(PracticeMatchTask.Argument argument) : ApiTask(Get, "/friendships/practice_matches")
{
    public sealed class Argument
    {
        public required Friendship Friend { get; init; }
        public int Weather { get; init; }

        /// The player's team bats first.
        public bool BatFirst { get; init; }

        /// From this inning on, a big lead ends the match.
        public int CalledInning { get; init; }
        public bool TeamSkillAvailability { get; init; }
        public List<int>? TagIdList { get; init; }
    }

    protected override void PrepareRequest()
    {
        AddRequestBody("friendId", argument.Friend.id);
        AddRequestBody("weather", argument.Weather);
        AddRequestBody("calledInning", argument.CalledInning);
        AddRequestBody("batFirst", argument.BatFirst);
        AddRequestBody("teamSkillAvailability", argument.TeamSkillAvailability);
        AddRequestBody("tagIdList", argument.TagIdList);
    }
}

/// Loads the girl who practices at another school or, with ids, sends her there.
public class PracticeTask(ulong? userCharacterId = null, ulong? targetUserId = null)
    : ApiTask<PlayerParticipation>(userCharacterId == null && targetUserId == null ? Get : Post, "/character/practice")
{
    public bool Dispatch => Method == Post;

    protected override void PrepareRequest()
    {
        if (!Dispatch) return;
        AddRequestBody("userCharacterId", userCharacterId);
        AddRequestBody("targetUserId", targetUserId);
    }

    protected override void UpdateModel()
    {
        Player.Participation.Set(Answer);
        if (Dispatch) MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecutePracticeSend);
    }
}

/// Ends a visitor's stay.
public class VisitorSendOffTask(ulong visitorId, ulong characterId) : ApiTask(Delete, "/user/practice_visitors")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("visitorId", visitorId);
        AddRequestBody("visitorCharacterId", characterId);
    }

    protected override void UpdateModel() => Player.Visitor.Remove(visitorId, characterId);
}

/// Loads the girls of other schools who practice here.
public class VisitorTask() : ApiTask<PlayerVisitor>(Get, "/user/practice_visitors")
{
    protected override void UpdateModel() => Player.Visitor.Set(Answer);
}
