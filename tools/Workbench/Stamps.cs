using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Workbench;

/// The stamp card on which a panel is due, by the panel's id.
static class Stamps
{
    public static void Enter(int panelId)
    {
        Club.Found();
        var panel = Manager.Master.LoginBonusPanel.Get(panelId)!;
        var content = SpecialLoginBonus.GetOneContentByPanelId(panelId)!;
        int now = (int)World.Current.Clock.GetUtcNow().ToUnixTimeSeconds();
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
