namespace Quorvin.Model;

/// The rewards for a total number of days.
public class TotalLoginBonus
{
    public int loginDaysCount;
    public List<LoginBonusContent> contents = []; // today's rewards

    public bool IsAcquired => contents.Count > 0;

    /// The next reward, including today's.
    public Master.TotalLoginBonus? Next =>
        Manager.Master.TotalLoginBonus.ObjectList.Where(bonus => bonus.loginDaysCount >= loginDaysCount).MinBy(bonus => bonus.loginDaysCount);

    public Master.TotalLoginBonusContent? NextContent =>
        Next is { } next ? Manager.Master.TotalLoginBonusContent.ObjectList.Find(content => content.totalLoginBonusId == next.id) : null;

    /// -1 when all were reached.
    public int DaysLeft => Next is { } next ? next.loginDaysCount - loginDaysCount : -1;
}
