using Quorvin.Match;

namespace Quorvin.Network;

/// Loads how much all players have collected.
public class CollectingMobilisationDetailTask(ulong id) : ApiTask<CollectingMobilisation>(Get, $"/collecting_mobilisations/{id}")
{
    public override bool Available => Player.CollectingMobilisation.Current?.id == id;

    protected override void UpdateModel()
    {
        if (Answer is not { } detail || Player.CollectingMobilisation.Current is not { } current) return;
        (current.totalAmount, current.totalAmountUpdatedAt) = (detail.totalAmount, detail.totalAmountUpdatedAt);
        (current.rewardSets, current.announcementId, current.endAt) = (detail.rewardSets, detail.announcementId, detail.endAt);
    }
}

/// Loads the event in which all players collect items together.
public class CollectingMobilisationPreviewTask() : ApiTask<PlayerCollectingMobilisation>(Get, "/collecting_mobilisations")
{
    protected override void UpdateModel() => Player.CollectingMobilisation.Set(Answer);
}

/// Starts a ranking match. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class RankingMatchPlayballTask(uint rankingId, MatchSlot slot, MatchCommon.RankingTicketType ticketType, int difficultyId)
    : ApiTask<RankingMatchStart>(Post, $"/rankings/{rankingId}/matches/{(int)slot}/playball")
{
    public RankingMatch? RankingMatch => Answer?.rankingMatch;

    protected override void PrepareRequest()
    {
        AddRequestBody("ticket_type", (int)ticketType);
        AddRequestBody("difficulty_id", difficultyId);
    }

    protected override void UpdateModel() => MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlayRankingMatch);
}

/// Loads the opponents to choose from.
public class RankingMatchTask(uint rankingId, bool isRematchMaking) : ApiTask<RankingMatches>(Get, $"/rankings/{rankingId}/matches")
{
    public RankingMatches? RankingMatches => Answer;

    protected override void PrepareRequest() => AddRequestBody("isRematchMaking", isRematchMaking);

    protected override void UpdateModel()
    {
        foreach (var match in Answer?.rankingMatches ?? [])
            if (match.order != null) match.order.matchType = MatchCommon.MatchType.RankingMatch;
    }
}

/// Loads the board of a ranking.
public class RankingRecordsTask(uint rankingId) : ApiTask<RankingRecord>(Get, $"/rankings/{rankingId}/records")
{
    public override bool Available => Player.RankingRecord.Get(rankingId) is not { IsExpired: false };

    protected override void UpdateModel()
    {
        if (Answer is not { } board) return;
        (board.rankingId, board.expireAt) = (rankingId, TimeManager.ClientTimeStamp + SharedConstants.I.ranking.clientCacheTime);
        Player.RankingRecord.Set(board);
        if (Player.UserRanking.Get(rankingId) is { } standing && board.userInfo is { } info) standing.ranked = info.ranked;
    }
}

/// Claims the reward for the final place.
public class RankingRewardTask(uint rankingId) : ApiTask(Post, $"/rankings/{rankingId}/rewards");

public class RankingsTask() : ApiTask<Rankings>(Get, "/rankings")
{
    public Rankings? Rankings => Answer;
}

/// Loads the player's progress in a scarecrow event.
public class ScarecrowDetailTask(uint id) : ApiTask<ScarecrowDetail>(Get, $"/scarecrows/{id}")
{
    protected override void UpdateModel() => Player.ScarecrowDetail.Set(Answer);
}

public class ScarecrowMatchTask(uint id) : ApiTask<ScarecrowMatch>(Get, $"/scarecrows/{id}/matches")
{
    public ScarecrowMatch? ScarecrowMatch => Answer;
}

/// Starts a scarecrow match. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class ScarecrowPlayballTask(uint scarecrowId, bool isRegulationValid, int teamGradeScore) : ApiTask(Post, $"/scarecrows/{scarecrowId}/matches/playball")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("isRegulationValid", isRegulationValid);
        AddRequestBody("teamGradeScore", teamGradeScore);
    }
}

/// Loads a board of a scarecrow event.
public class ScarecrowRankingTask(uint id, uint rankingType) : ApiTask<RankingRecord>(Get, $"/scarecrows/{id}/rankings/{rankingType}/show")
{
    protected override void UpdateModel()
    {
        if (Answer != null) Player.ScarecrowRanking.Set(new(rankingType, Answer, TimeManager.ClientTimeStamp + SharedConstants.I.scarecrow.clientCacheTime));
    }
}

/// Claims the reward for the final place.
public class ScarecrowRewardTask(uint id) : ApiTask(Post, $"/scarecrows/{id}/rewards");

public class ScarecrowsTask() : ApiTask<Scarecrows>(Get, "/scarecrows")
{
    protected override void UpdateModel() => Player.Scarecrow.Set(Answer);
}

/// Loads the best players of a battle, for both sides.
public class TeamContestBattleRankingTask(int contestId, int battleId)
    : ApiTask<TeamContestScores>(Get, $"/team_contests/{contestId}/battles/{battleId}/rankings")
{
    public List<TeamContestScore>? Scores => Answer?.scores;
}

/// Loads the battles of a contest with their scores.
public class TeamContestBattleTask(int teamContestId) : ApiTask<TeamContestBattles>(Get, $"/team_contests/{teamContestId}")
{
    protected override void UpdateModel()
    {
        if (Answer is not { } state) return;
        Player.TeamContest.SetBattles(state.battles);
        Player.TeamContest.SetTotalProgressUpdatedAt(state.totalProgressUpdatedAt);
        Player.TeamContest.SetTotalPoints(state.totalPoints);
        Player.TeamContest.SetRankAtEntry(state.youthRankAtEntry);
    }
}

/// Joins a side in a contest. The server may assign the other one.
public class TeamContestEntryTask(int teamContestId, int entryTeamId) : ApiTask<TeamContestEntry>(Post, $"/team_contests/{teamContestId}/entry")
{
    public int EntryTeamId => Answer?.teamId ?? entryTeamId;

    protected override void PrepareRequest() => AddRequestBody("teamId", entryTeamId);

    protected override void UpdateModel() => Player.TeamContest.Entry(EntryTeamId);
}

public class TeamContestRewardTask(int teamContestId) : ApiTask(Post, $"/team_contests/{teamContestId}/rewards")
{
    protected override void UpdateModel() => Player.TeamContest.ReceiveReward();
}

/// Loads the current contest.
public class TeamContestTask() : ApiTask<CurrentTeamContest>(Get, "/team_contests")
{
    public override bool Available => Player.User.CanPlayTeamContest;

    protected override void UpdateModel() => Player.TeamContest.Set(Answer?.contest);
}

/// Loads the player's place in a ranking.
public class UserRankingTask(uint rankingId) : ApiTask<UserRanking>(Get, $"/rankings/{rankingId}")
{
    public override bool Available => Player.UserRanking.Get(rankingId) is not { IsExpired: false };

    protected override void UpdateModel()
    {
        if (Answer is not { } standing) return;
        standing.expireAt = TimeManager.ClientTimeStamp + SharedConstants.I.ranking.clientCacheTime;
        Player.UserRanking.Set(standing);
        // The cached board still has the old place.
        Player.RankingRecord.Get(rankingId)?.SetExpired();
    }
}
