using System.Globalization;

namespace Quorvin.Model;

/// The stamps of an event.
public class SpecialLoginBonus
{
    const string Monthly = "monthly";

    public int loginBonusSheetId;
    public int panelNumber; // today's panel
    public List<LoginBonusContent> contents = [];
    public int startAt; // Unix seconds, like the next one
    public int endAt;

    public bool IsMonthly =>
        Manager.Master.LoginBonusSheet.Get(loginBonusSheetId) is { } sheet && Manager.Master.LoginBonus.Get(sheet.loginBonusId)?.loginBonusType == Monthly;

    public List<Master.LoginBonusPanel> PanelList => Manager.Master.LoginBonusPanel.ObjectList.FindAll(panel => panel.loginBonusSheetId == loginBonusSheetId);

    /// One for each panel.
    public List<Master.LoginBonusContent?> ContentList => PanelList.ConvertAll(panel => GetOneContentByPanelId(panel.id));

    public string StartAt => Shown(startAt);
    public string EndAt => Shown(endAt);

    /// The end is so far away that it isn't shown.
    public bool BeHoldingOverYear => endAt >= TimeUtil.ToUnixTime(TimeManager.Now.AddYears(1));

    public static Master.LoginBonusContent? GetOneContentByPanelId(int panelId) =>
        Manager.Master.LoginBonusContent.ObjectList.Find(content => content.loginBonusPanelId == panelId);

    static string Shown(int time) => TimeUtil.FromUnixTime(time).ToString("MM/dd H:mm", CultureInfo.InvariantCulture);
}
