using Quorvin.Match;

namespace Quorvin.Network;

public class CompetitionChampionsTask() : ApiTask<CompetitionChampionsTask.CompetitionChampionsResponse>(Get, "/competition/champions")
{
    public sealed class CompetitionChampionsResponse
    {
        public List<CompetitionChampionUser> champions = [];
    }

    public List<CompetitionChampionUser>? ChampionUsers => Answer?.champions;
}

/// Takes the rewards for rising to a class.
public class CompetitionClassPromotionTask(int competitionId)
    : ApiTask<CompetitionClassPromotionTask.Response>(Post, $"/competitions/{competitionId}/rewards/class_promotion")
{
    public sealed class Response
    {
        public List<PromotionReward> classPromotionRewards = [];
    }

    public sealed class PromotionReward
    {
        public int competitionClassId;
        public string giftableType = "";
        public int giftableId;
        public int amount;

        public MatchReward ToMatchReward() => new(giftableType, giftableId, amount);
    }

    public List<MatchReward> Rewards => Answer?.classPromotionRewards.ConvertAll(reward => reward.ToMatchReward()) ?? [];

    protected override void UpdateModel() => Player.Competition.GetCompetitionById(competitionId)?.Status?.UpdateReceivedClassUpReward();
}

/// Enters a tournament for a region.
public class CompetitionEntryTask(int competitionId, int localId) : ApiTask<CompetitionEntryTask.Response>(Post, $"/competitions/{competitionId}/entry")
{
    public sealed class Response
    {
        public int point;
        public int competitionClassId;
        public bool isFirstEntry;
    }

    protected override void PrepareRequest() => AddRequestBody("localId", localId);

    protected override void UpdateModel()
    {
        if (Player.User.Data?.user is { } user) user.localId = localId;
        if (Player.Competition.CurrentCompetition is not { } current || Answer is not { } entry) return;
        current.Entry(competitionId, localId, entry.point, entry.competitionClassId);
        Player.Competition.FirstEntry = entry.isFirstEntry;
        Match.Context.DeleteOldRecordWhenEntry();
    }
}

/// The player's best tournament.
public class CompetitionGloriousHistoryTask() : ApiTask<CompetitionGloriousHistoryTask.GloriousHistoryResponse>(Get, "/competition/champions/glorious_history")
{
    public sealed class GloriousHistoryResponse
    {
        public CompetitionGloriousHistory? gloriousHistory;
    }

    public CompetitionGloriousHistory? GloriousHistory => Answer?.gloriousHistory;
}

/// Counts the matches left today as played, for the rewards.
public class CompetitionMatchCountConversionTask(int competitionId)
    : ApiTask<CompetitionMatchCountConversionTask.Response>(Post, $"/competitions/{competitionId}/rewards/match_times_convert")
{
    public sealed class Response
    {
        public List<MatchReward> matchTimesRewards = [];
    }

    public List<MatchReward> Rewards => Answer?.matchTimesRewards ?? [];

    protected override void UpdateModel()
    {
        if (Player.Competition.GetCompetitionById(competitionId) is not { Status: { } status } competition) return;
        competition.HomeMatchCountForMatchTimesRewards += status.TodayRemainMatchCount;
        status.TodayRemainMatchCount = 0;
    }
}

/// Decides on an opponent.
public class CompetitionMatchFixTask(int competitionId, ulong opponentId, int classId, bool challenge)
    : CompetitionMatchTask(competitionId, classId, challenge, Patch)
{
    protected override void PrepareRequest()
    {
        base.PrepareRequest();
        AddRequestBody("opponentUserId", opponentId);
    }
}

/// The opponents to choose from.
public class CompetitionMatchTask(int competitionId, int classId, bool challenge, ApiTask.RequestMethod method = ApiTask.RequestMethod.Get, string detail = "")
    : ApiTask<CompetitionMatchTask.CompetitionMatchResponse>(method, $"/competitions/{competitionId}/matches{detail}")
{
    public sealed class CompetitionMatchResponse
    {
        public int todayRemainRematchCount;
        public ulong requiredRematchClubBudget;
        public List<CompetitionMatch> matches = [];
    }

    public CompetitionMatchResponse? MatchResponse => Answer;

    protected override void PrepareRequest()
    {
        AddRequestBody("competitionClassId", classId);
        AddRequestBody("isNationalChallenge", challenge);
    }
}

/// How tired the pitchers are.
public class CompetitionPitcherStatusTask() : ApiTask<PlayerCompetitionPitcherStatus>(Get, "/competition/character_pitcher_statuses")
{
    protected override void UpdateModel() => Player.CompetitionPitcherStatus.Set(Answer);
}

/// Starts a match of a tournament. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class CompetitionPlayballTask(int competitionId, ulong opponentUserId, int[] competitionChallengeTagIds)
    : ApiTask<CompetitionPlayballTask.ResWithMatchDetailOrder>(Post, $"/competitions/{competitionId}/matches/{opponentUserId}/playball")
{
    public sealed class ResWithMatchDetailOrder
    {
        public MatchDetailOrder? order;
    }

    /// Without it the match must not start.
    public MatchDetailOrder? DetailOrder => Answer?.order;

    protected override void PrepareRequest() => AddRequestBody("competition_challenge_tag_ids", competitionChallengeTagIds);

    protected override void UpdateModel()
    {
        if (DetailOrder != null) DetailOrder.matchType = MatchCommon.MatchType.Competition;
    }

    /// From the answer that was kept when a match broke off.
    public static bool TryParseOrderForMatchRestore(string response, out MatchDetailOrder? order)
    {
        try { order = GameJson.Read<ResWithMatchDetailOrder>(response)?.order; }
        catch (Exception) { order = null; }
        return order != null;
    }
}

/// A board of a tournament.
public class CompetitionRankingTask(int competitionId, CompetitionRankingType rankingType, int detailId)
    : ApiTask<CompetitionRankingTask.CompetitionRankingResponse>(Get, $"/competitions/{competitionId}/rankings")
{
    public sealed class CompetitionRankingResponse
    {
        List<CompetitionRankUser>? list;

        public List<CompetitionRankUser> topUsers = [];
        public List<CompetitionRankUser> aroundUsers = [];

        /// The top and those around the player, with an empty entry where ranks are left out between them.
        public List<CompetitionRankUser> OneListForRankUser => list ??= Join();

        List<CompetitionRankUser> Join()
        {
            if (aroundUsers.Count == 0) return [.. topUsers];
            if (!topUsers.Exists(top => aroundUsers.Exists(around => around.UserId == top.UserId)))
                return [.. topUsers, CompetitionRankUser.CreateEmpty(), .. aroundUsers];
            if (topUsers[^1].Rank > aroundUsers[^1].Rank) return [.. topUsers];
            return [.. topUsers.Where(top => top.Rank < aroundUsers[0].Rank), .. aroundUsers];
        }
    }

    public CompetitionRankingResponse? RankingResponse => Answer;

    protected override void PrepareRequest()
    {
        AddRequestBody("rankingType", (int)rankingType);
        AddRequestBody("detailId", detailId);
    }
}

/// Asks for other opponents, for club budget.
public class CompetitionRematchTask(int competitionId, int classId, bool challenge) : CompetitionMatchTask(competitionId, classId, challenge, Put, "/rematch");

/// Takes the reward for the final place.
public class CompetitionResultRewardTask(int competitionId) : ApiTask(Post, $"/competitions/{competitionId}/rewards/result")
{
    public override bool Available => Player.Competition.CheckResultRewardReceivableCompetitionExist();

    protected override void UpdateModel()
    {
        if (Player.Competition.GetCompetitionById(competitionId) is { } competition) competition.IsReceivedResultReward = true;
    }
}

/// The tournaments.
public class CompetitionTask() : ApiTask<PlayerCompetition>(Get, "/competitions")
{
    public override bool Available => !Player.Competition.CacheExpActive;

    protected override void UpdateModel()
    {
        if (Answer != null) Player.Competition.Update(Answer);
        Player.Competition.CacheExpActive = Player.Competition.CurrentCompetition != null;
    }
}

/// The matches that others have played against the player's team.
public class CompetitionVisitorHistoryTask(int competitionId)
    : ApiTask<CompetitionVisitorHistoryTask.Response>(Get, $"/competitions/{competitionId}/matches/visitor_histories")
{
    public sealed class Response
    {
        public List<VisitorHistory> visitorMatchHistories = [];
    }

    public List<VisitorHistory> VisitorHistories => Answer?.visitorMatchHistories ?? [];
}

/// The matches that the player has not heard of yet. They count as read then.
public class CompetitionVisitorUnreadTask(int competitionId)
    : ApiTask<VisitorGameConclusion>(Put, $"/competitions/{competitionId}/matches/visitor_histories/check_unread")
{
    public VisitorGameConclusion? VisitorGameConclusion => Answer;

    protected override void UpdateModel()
    {
        if (Player.Competition.GetCompetitionById(competitionId)?.Status is { } status) status.HasUnreadVisitorMatchHistory = false;
    }
}

/// The player's place in a tournament.
public class CurrentCompetitionTask(int competitionId) : ApiTask<CompetitionStatus>(Get, $"/competitions/{competitionId}")
{
    public override bool Available => Player.Competition.CheckStatueUpdatable(competitionId);

    protected override void UpdateModel()
    {
        if (Answer != null) Player.Competition.UpdateCompetitionStatus(competitionId, Answer);
    }
}
