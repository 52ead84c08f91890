/*
 * Describes the server requests for tournaments, one task class for each. Constructor arguments go
 * into the path or, through PrepareRequest, into the body, and Answer holds the typed response.
 * Some tasks override UpdateModel to carry the result over into the shared Player model; others
 * only expose the answer through a property for the caller. Loading, replacing and choosing
 * opponents share one base task and differ in request method, path ending and body.
 */
using Quorvin.Match;

namespace Quorvin.Network;

public class CompetitionChampionsTask() : ApiTask<CompetitionChampionsResponse>(Get, "/competition/champions")
{
    /// <summary>
    /// Null without an answer, unlike an empty list, which means that there are no champions.
    /// </summary>
    public List<CompetitionChampionUser>? ChampionUsers => Answer?.champions;
}

/// Claims the rewards for reaching a class.
public class CompetitionClassPromotionTask(int competitionId)
    : ApiTask<CompetitionClassPromotion>(Post, $"/competitions/{competitionId}/rewards/class_promotion")
{
    /// <summary>
    /// Converts the rewards anew at each read, and gives an empty list without an answer.
    /// </summary>
    public List<MatchReward> Rewards => Answer?.classPromotionRewards.ConvertAll(reward => reward.ToMatchReward()) ?? [];

    /// <summary>
    /// The null checks skip the update if the tournament or its status isn't loaded.
    /// </summary>
    protected override void UpdateModel() => Player.Competition.GetCompetitionById(competitionId)?.Status?.UpdateReceivedClassUpReward();
}

/// Enters a tournament for a region.
public class CompetitionEntryTask(int competitionId, int localId) : ApiTask<CompetitionEntrance>(Post, $"/competitions/{competitionId}/entry")
{
    protected override void PrepareRequest() => AddRequestBody("localId", localId);

    protected override void UpdateModel()
    {
        // The region comes from the request and not from the answer, so it is stored before the
        // answer is checked.
        if (Player.User.Data?.user is { } user) user.localId = localId;
        if (Player.Competition.CurrentCompetition is not { } current || Answer is not { } entry) return;
        // The starting points and class are set by the server, so the entry can only be recorded
        // with an answer.
        current.Entry(competitionId, localId, entry.point, entry.competitionClassId);
        Player.Competition.FirstEntry = entry.isFirstEntry;
        Match.Context.DeleteOldRecordWhenEntry();
    }
}

/// Loads the player's best tournament.
public class CompetitionGloriousHistoryTask() : ApiTask<GloriousHistoryResponse>(Get, "/competition/champions/glorious_history")
{
    public CompetitionGloriousHistory? GloriousHistory => Answer?.gloriousHistory;
}

/// Counts the matches left today as played, and gets the rewards for them.
public class CompetitionMatchCountConversionTask(int competitionId)
    : ApiTask<CompetitionMatchCountConversion>(Post, $"/competitions/{competitionId}/rewards/match_times_convert")
{
    /// <summary>
    /// Empty without an answer, so a caller can loop over it unchecked.
    /// </summary>
    public List<MatchReward> Rewards => Answer?.matchTimesRewards ?? [];

    protected override void UpdateModel()
    {
        if (Player.Competition.GetCompetitionById(competitionId) is not { Status: { } status } competition) return;
        // Has to come before the reset below, which clears the number that is added. With 7
        // matches counted and 3 left, the count becomes 10 and the rest 0.
        competition.HomeMatchCountForMatchTimesRewards += status.TodayRemainMatchCount;
        status.TodayRemainMatchCount = 0;
    }
}

/// Chooses an opponent.
public class CompetitionMatchFixTask(int competitionId, ulong opponentId, int classId, bool challenge)
    : CompetitionMatchTask(competitionId, classId, challenge, Patch)
{
    protected override void PrepareRequest()
    {
        // Keeps the class and mode that the base task sends; the opponent is added to them.
        base.PrepareRequest();
        AddRequestBody("opponentUserId", opponentId);
    }
}

/// Loads the opponents to choose from.
public class CompetitionMatchTask(int competitionId, int classId, bool challenge, ApiTask.RequestMethod method = ApiTask.RequestMethod.Get, string detail = "")
    : ApiTask<CompetitionMatchResponse>(method, $"/competitions/{competitionId}/matches{detail}")
{
    /// <summary>
    /// Also serves the rematch and the choice of an opponent, which derive from this task.
    /// </summary>
    public CompetitionMatchResponse? MatchResponse => Answer;

    protected override void PrepareRequest()
    {
        // The derived tasks send these values too, so a change here affects all three requests.
        AddRequestBody("competitionClassId", classId);
        AddRequestBody("isNationalChallenge", challenge);
    }
}

/// Loads how tired the pitchers are.
public class CompetitionPitcherStatusTask() : ApiTask<PlayerCompetitionPitcherStatus>(Get, "/competition/character_pitcher_statuses")
{
    /// <summary>
    /// Passes the answer on as it is, even when it is null.
    /// </summary>
    protected override void UpdateModel() => Player.CompetitionPitcherStatus.Set(Answer);
}

/// Starts a match of a tournament. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class CompetitionPlayballTask(int competitionId, ulong opponentUserId, int[] competitionChallengeTagIds)
    : ApiTask<ResWithMatchDetailOrder>(Post, $"/competitions/{competitionId}/matches/{opponentUserId}/playball")
{
    /// Without this order the match must not start.
    public MatchDetailOrder? DetailOrder => Answer?.order;

    protected override void PrepareRequest() => AddRequestBody("competition_challenge_tag_ids", competitionChallengeTagIds);

    protected override void UpdateModel()
    {
        // Sets the match type on the order itself, so whoever reads DetailOrder afterwards gets it
        // as a tournament match.
        if (DetailOrder != null) DetailOrder.matchType = MatchCommon.MatchType.Competition;
    }

    /// Reads the stored answer when an interrupted match is resumed.
    public static bool TryParseOrderForMatchRestore(string response, out MatchDetailOrder? order)
    {
        // Text that can't be read and text without an order both end in null and false, so the
        // caller needs no exception handling of its own.
        try { order = GameJson.Read<ResWithMatchDetailOrder>(response)?.order; }
        catch (Exception) { order = null; }
        return order != null;
    }
}

/// Loads a table of a tournament.
public class CompetitionRankingTask(int competitionId, CompetitionRankingType rankingType, int detailId)
    : ApiTask<CompetitionRankingResponse>(Get, $"/competitions/{competitionId}/rankings")
{
    public CompetitionRankingResponse? RankingResponse => Answer;

    protected override void PrepareRequest()
    {
        // Sent as the number of the enum value, so renumbering CompetitionRankingType would change
        // the request.
        AddRequestBody("rankingType", (int)rankingType);
        AddRequestBody("detailId", detailId);
    }
}

/// Requests other opponents, for club budget.
public class CompetitionRematchTask(int competitionId, int classId, bool challenge) : CompetitionMatchTask(competitionId, classId, challenge, Put, "/rematch");

/// Claims the reward for the final place.
public class CompetitionResultRewardTask(int competitionId) : ApiTask(Post, $"/competitions/{competitionId}/rewards/result")
{
    /// <summary>
    /// Asks about the tournaments in general and not about competitionId, so it can be true because
    /// of another one.
    /// </summary>
    public override bool Available => Player.Competition.CheckResultRewardReceivableCompetitionExist();

    protected override void UpdateModel()
    {
        // Recorded locally, so the model knows of the claim without loading the tournaments again.
        if (Player.Competition.GetCompetitionById(competitionId) is { } competition) competition.IsReceivedResultReward = true;
    }
}

/// Loads the tournaments.
public class CompetitionTask() : ApiTask<PlayerCompetition>(Get, "/competitions")
{
    /// <summary>
    /// Unavailable while the loaded tournaments still count as current.
    /// </summary>
    public override bool Available => !Player.Competition.CacheExpActive;

    protected override void UpdateModel()
    {
        if (Answer != null) Player.Competition.Update(Answer);
        // Reads CurrentCompetition after the update above. If there is none, the flag is false and
        // the task stays available, so the tournaments can be requested again.
        Player.Competition.CacheExpActive = Player.Competition.CurrentCompetition != null;
    }
}

/// Loads the matches that others have played against the player's team.
public class CompetitionVisitorHistoryTask(int competitionId)
    : ApiTask<VisitorHistories>(Get, $"/competitions/{competitionId}/matches/visitor_histories")
{
    /// <summary>
    /// An empty list stands both for no answer and for no visitors.
    /// </summary>
    public List<VisitorHistory> VisitorHistories => Answer?.visitorMatchHistories ?? [];
}

/// Loads the matches that the player hasn't seen yet, and marks them as read.
public class CompetitionVisitorUnreadTask(int competitionId)
    : ApiTask<VisitorGameConclusion>(Put, $"/competitions/{competitionId}/matches/visitor_histories/check_unread")
{
    public VisitorGameConclusion? VisitorGameConclusion => Answer;

    protected override void UpdateModel()
    {
        // Clears the local mark to match the server, which marks the matches as read with this
        // same request.
        if (Player.Competition.GetCompetitionById(competitionId)?.Status is { } status) status.HasUnreadVisitorMatchHistory = false;
    }
}

/// Loads the player's place in a tournament.
public class CurrentCompetitionTask(int competitionId) : ApiTask<CompetitionStatus>(Get, $"/competitions/{competitionId}")
{
    /// <summary>
    /// Decided for this tournament alone, unlike the check for the whole list in CompetitionTask.
    /// </summary>
    public override bool Available => Player.Competition.CheckStatueUpdatable(competitionId);

    protected override void UpdateModel()
    {
        // Without an answer the status loaded earlier is kept.
        if (Answer != null) Player.Competition.UpdateCompetitionStatus(competitionId, Answer);
    }
}
