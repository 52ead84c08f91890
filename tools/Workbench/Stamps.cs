/*
 * Opens the login bonus scene on top of the current one, showing a single panel's reward. Enter
 * finds the panel, its content and its sheet in the tables, and the sheet's loginBonusId decides
 * whether the reward is passed as a normal bonus or as a special one.
 */
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Workbench;

/// The stamp card with the given panel as today's, by the panel's id.
static class Stamps
{
    const int LastOfDays = 2; // the kinds of sheets with a panel for each day

    public static void Enter(int panelId)
    {
        Club.Found();
        var panel = Manager.Master.LoginBonusPanel.Get(panelId)
            ?? throw new FileNotFoundException($"there is no panel {panelId}, only {string.Join(", ", Manager.Master.LoginBonusPanel.Select(known => known.id))}");
        var content = SpecialLoginBonus.GetOneContentByPanelId(panelId)!;
        // Uses the world's clock, so the period below also fits a start time that was set for the
        // host.
        int now = (int)World.Current.Clock.GetUtcNow().ToUnixTimeSeconds();
        // The ids 1 and 2 take this branch; 3 and above are special.
        if (Manager.Master.LoginBonusSheet.Get(panel.loginBonusSheetId)!.loginBonusId <= LastOfDays)
        {
            // The same reward also stands for tomorrow.
            LoginBonusContents today =
                new() { contents = [new() { giftableType = content.giftableType, giftableId = content.giftableId, amount = content.amount }] };
            LoginBonusScene.ChangeScene(new LoginBonus { normalLoginBonus =
                new() { loginBonusSheetId = panel.loginBonusSheetId, today = today, tomorrow = today } }, SceneOption.Additive);
            return;
        }
        // A special bonus needs the panel's number and a period, which starts now and lasts 14
        // days of 86400 seconds.
        LoginBonusScene.ChangeScene(new LoginBonus
        {
            specialLoginBonuses =
            [
                new()
                {
                    loginBonusSheetId = panel.loginBonusSheetId, panelNumber = panel.panelNumber, startAt = now, endAt = now + 14 * 86400,
                    contents = [new() { giftableType = content.giftableType, giftableId = content.giftableId, amount = content.amount }],
                },
            ],
        }, SceneOption.Additive);
    }
}
