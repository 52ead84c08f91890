namespace Quorvin.Model;

/// The days on which the player has come, and what today's number brings.
public class TotalLoginBonus
{
    public int loginDaysCount;
    public List<LoginBonusContent> contents = [];

    public bool IsAcquired => contents.Count > 0;

    /// The step that was reached today, or the next one.
    Master.TotalLoginBonus? Next => Manager.Master.TotalLoginBonus.ObjectList.Where(row => row.loginDaysCount >= loginDaysCount).MinBy(row => row.loginDaysCount);

    public Master.TotalLoginBonusContent? NextContent => Next is { } next ? Manager.Master.TotalLoginBonusContent.ObjectList.Find(row => row.totalLoginBonusId == next.id) : null;

    /// -1 when all steps are passed.
    public int DaysLeft => Next is { } next ? next.loginDaysCount - loginDaysCount : -1;
}
