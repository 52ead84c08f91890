using Quorvin.Match;

namespace Quorvin.Network;

/// How much all players have collected.
public class CollectingMobilisationDetailTask(ulong id) : ApiTask<CollectingMobilisationDetailTask.Response>(Get, $"/collecting_mobilisations/{id}")
{
    public sealed class Response
    {
        public ulong totalAmount;
        public ulong totalAmountUpdatedAt;
        public List<CollectingMobilisation.CollectingMobilisationRewardSet> rewardSets = [];
        public int announcementId;
        public ulong endAt;
    }

    public override bool Available => Player.CollectingMobilisation.Current?.id == id;

    protected override void UpdateModel()
    {
        if (Answer is not { } detail || Player.CollectingMobilisation.Current is not { } current) return;
        (current.totalAmount, current.totalAmountUpdatedAt) = (detail.totalAmount, detail.totalAmountUpdatedAt);
        (current.rewardSets, current.announcementId, current.endAt) = (detail.rewardSets, detail.announcementId, detail.endAt);
        current.ResetCurrentRewards();
    }
}

/// The event in which all players collect together.
public class CollectingMobilisationPreviewTask() : ApiTask<PlayerCollectingMobilisation>(Get, "/collecting_mobilisations")
{
    protected override void UpdateModel() => Player.CollectingMobilisation.Set(Answer);
}

/// Starts a ranking match. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class RankingMatchPlayballTask(uint rankingId, MatchSlot slot, MatchCommon.RankingTicketType ticketType, int difficultyId)
    : ApiTask<RankingMatchPlayballTask.ResponseData>(Post, $"/rankings/{rankingId}/matches/{(int)slot}/playball")
{
    public sealed class ResponseData
    {
        public RankingMatch? rankingMatch;
    }

    public RankingMatch? RankingMatch => Answer?.rankingMatch;

    protected override void PrepareRequest()
    {
        AddRequestBody("ticket_type", (int)ticketType);
        AddRequestBody("difficulty_id", difficultyId);
    }

    protected override void UpdateModel() => MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlayRankingMatch);
}

/// The opponents to choose from.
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

/// The board of a ranking.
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

/// Takes the reward for the final place.
public class RankingRewardTask(uint rankingId) : ApiTask(Post, $"/rankings/{rankingId}/rewards");

public class RankingsTask() : ApiTask<Rankings>(Get, "/rankings")
{
    public Rankings? Rankings => Answer;
}

/// How the player does in a scarecrow event.
public class ScarecrowDetailTask(uint id) : ApiTask<ScarecrowDetail>(Get, $"/scarecrows/{id}")
{
    protected override void UpdateModel() => Player.ScarecrowDetail.Set(Answer);
}

/// The opponent of a scarecrow event.
public sealed class ScarecrowMatch
{
    public MatchDetailOrder? order;
    public string schoolName = "";
    public int schoolSuffix;
    public bool batFirst; // the player's team bats first
    public int stadiumId;
    public int weather;

    public MatchConfirmationUser GetOpponentMatchConfirmationUser() => MatchConfirmationUser.Opponent(schoolName, schoolSuffix, batFirst, order);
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

/// A board of a scarecrow event.
public class ScarecrowRankingTask(uint id, uint rankingType) : ApiTask<RankingRecord>(Get, $"/scarecrows/{id}/rankings/{rankingType}/show")
{
    protected override void UpdateModel()
    {
        if (Answer != null) Player.ScarecrowRanking.Set(new(rankingType, Answer, TimeManager.ClientTimeStamp + SharedConstants.I.scarecrow.clientCacheTime));
    }
}

/// Takes the reward for the final place.
public class ScarecrowRewardTask(uint id) : ApiTask(Post, $"/scarecrows/{id}/rewards");

public class ScarecrowsTask() : ApiTask<Scarecrows>(Get, "/scarecrows")
{
    protected override void UpdateModel() => Player.Scarecrow.Set(Answer);
}

/// The best players of a battle, team by team.
public class TeamContestBattleRankingTask(int contestId, int battleId)
    : ApiTask<TeamContestBattleRankingTask.Response>(Get, $"/team_contests/{contestId}/battles/{battleId}/rankings")
{
    public sealed class Response
    {
        public List<Score> scores = [];
    }

    public sealed class Score
    {
        public int teamId;
        public int borderProgress;
        public List<Ranking> rankings = [];
    }

    public sealed class Ranking : PlayerExtension.IWithSchoolName
    {
        public int rank;
        public int progress;
        public string schoolName = "";
        public int schoolSuffix;
        public string userName = "";
        public int captainCharacterId;
        public Uniform? uniform;

        public string SchoolName => schoolName;
        public int SchoolSuffix => schoolSuffix;
        public string FullSchoolName => this.SchoolNameCompletion();
    }

    public List<Score>? Scores => Answer?.scores;
}

/// The battles of a contest, and how they stand.
public class TeamContestBattleTask(int teamContestId) : ApiTask<TeamContestBattleTask.Response>(Get, $"/team_contests/{teamContestId}")
{
    public sealed class Response
    {
        public int youthRankAtEntry;
        public List<TeamContestBattle> battles = [];
        public ulong totalProgressUpdatedAt;
        public List<TeamContestTotalPoint> totalPoints = [];
    }

    protected override void UpdateModel()
    {
        if (Answer is not { } state) return;
        Player.TeamContest.SetBattles(state.battles);
        Player.TeamContest.SetTotalProgressUpdatedAt(state.totalProgressUpdatedAt);
        Player.TeamContest.SetTotalPoints(state.totalPoints);
        Player.TeamContest.SetRankAtEntry(state.youthRankAtEntry);
    }
}

/// Joins a team of a contest. The server may choose another.
public class TeamContestEntryTask(int teamContestId, int entryTeamId) : ApiTask<TeamContestEntryTask.ApiResponse>(Post, $"/team_contests/{teamContestId}/entry")
{
    public sealed class ApiResponse
    {
        public int teamId;
    }

    public ApiResponse? Response => Answer;
    public int EntryTeamId => Answer?.teamId ?? entryTeamId;

    protected override void PrepareRequest() => AddRequestBody("teamId", entryTeamId);

    protected override void UpdateModel() => Player.TeamContest.Entry(EntryTeamId);
}

public class TeamContestRewardTask(int teamContestId) : ApiTask(Post, $"/team_contests/{teamContestId}/rewards")
{
    protected override void UpdateModel() => Player.TeamContest.ReceiveReward();
}

/// The contest that is on.
public class TeamContestTask() : ApiTask<TeamContestTask.Response>(Get, "/team_contests")
{
    public sealed class Response
    {
        public TeamContest? contest;
    }

    public override bool Available => Player.User.CanPlayTeamContest;

    protected override void UpdateModel() => Player.TeamContest.Set(Answer?.contest);
}

/// The player's place in a ranking.
public class UserRankingTask(uint rankingId) : ApiTask<UserRanking>(Get, $"/rankings/{rankingId}")
{
    public override bool Available => Player.UserRanking.Get(rankingId) is not { IsExpired: false };

    protected override void UpdateModel()
    {
        if (Answer is not { } standing) return;
        standing.expireAt = TimeManager.ClientTimeStamp + SharedConstants.I.ranking.clientCacheTime;
        Player.UserRanking.Set(standing);
        // The board that was fetched with the old place is no longer right.
        Player.RankingRecord.Get(rankingId)?.SetExpired();
    }
}
