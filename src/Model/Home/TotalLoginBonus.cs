namespace Quorvin.Model;

/// Rewards for so many days in all.
public class TotalLoginBonus
{
    public int loginDaysCount;
    public List<LoginBonusContent> contents = []; // reached today

    public bool IsAcquired => contents.Count > 0;

    /// The next reward to come; today's on its day.
    public Master.TotalLoginBonus? Next =>
        Manager.Master.TotalLoginBonus.ObjectList.Where(bonus => bonus.loginDaysCount >= loginDaysCount).MinBy(bonus => bonus.loginDaysCount);

    public Master.TotalLoginBonusContent? NextContent =>
        Next is { } next ? Manager.Master.TotalLoginBonusContent.ObjectList.Find(content => content.totalLoginBonusId == next.id) : null;

    /// -1 when all were reached.
    public int DaysLeft => Next is { } next ? next.loginDaysCount - loginDaysCount : -1;
}
