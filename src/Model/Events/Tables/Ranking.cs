/*
 * Maps a row of the rankings table: its limits, the ids of related data and its schedule. The four
 * dates are stored as text and parsed at each read.
 */
namespace Quorvin.Model.Master;

[MasterTable("rankings")]
public class Ranking : MasterRecord
{
    public string title = "";
    public string howToGetTickets = "";
    public int rankingImageId;
    public int contentId;
    public int ruleId;
    public int limitPerDay;
    public int freeChallengePerDay;
    public int highRecordNumber;
    public int matchGradeEvaluateGroupId;
    public int matchGradeExpConversionRate;
    public int matchGradeClubBudgetConversionRate;
    public int stadiumId;
    public int rankingTicketId;
    public int rankingRuleId;
    public string noticeStartAt = "";
    public string gameStartAt = "";
    public string gameEndAt = "";
    public string resultEndAt = "";

    // An unreadable start never comes, and an unreadable end is in the past.
    public DateTime NoticeStartAt => TimeUtil.FromData(noticeStartAt) ?? DateTime.MaxValue;
    /// <summary>
    /// If both dates of the game are unreadable, it lasts from MaxValue to MinValue, so no moment
    /// lies within it.
    /// </summary>
    public DateTime GameStartAt => TimeUtil.FromData(gameStartAt) ?? DateTime.MaxValue;
    public DateTime GameEndAt => TimeUtil.FromData(gameEndAt) ?? DateTime.MinValue;
    public DateTime ResultEndAt => TimeUtil.FromData(resultEndAt) ?? DateTime.MinValue;
}
