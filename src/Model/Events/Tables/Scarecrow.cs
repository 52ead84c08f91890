/*
 * Maps a row of the scarecrows table: the texts, schedule and related ids of an event. The dates
 * stay as text here, so whoever reads them must parse them.
 */
namespace Quorvin.Model.Master;

[MasterTable("scarecrows")]
public class Scarecrow : MasterRecord
{
    public string title = "";
    public int highRecordNumber;
    public int matchId;
    public int matchTimesRewardGroupId;
    public int matchGradeEvaluateGroupId;
    public int itemRankingTicketId;
    public string howToGetTickets = "";
    public string noticeStartAt = "";
    public string gameStartAt = "";
    public string gameEndAt = "";
    public string resultEndAt = "";
    public int contentAnnouncementId;
    public int ruleAnnouncementId;
}
