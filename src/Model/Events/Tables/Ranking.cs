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

    public DateTime NoticeStartAt => DataPeriod.Start(noticeStartAt);
    public DateTime GameStartAt => DataPeriod.Start(gameStartAt);
    public DateTime GameEndAt => DataPeriod.End(gameEndAt);
    public DateTime ResultEndAt => DataPeriod.End(resultEndAt);
}
