/*
 * Builds a card of numbered panels and stamps the one of today. Init fills the view and schedules
 * Stamp for the end of the opening; an earlier tap stamps at once. Both ways set the shared
 * stamped flag, which decides whether a tap stamps or finishes. The timer isn't stopped by a tap,
 * so Stamp has to bear a second call, and it merely sets the same values again.
 */
using Quorvin.Characters;
using Quorvin.Scene.Stair;

namespace Quorvin.Scene;

/// A stamp card beside the daily sheet. It opens and is stamped automatically, or at once after a tap; the next tap closes it.
public sealed class SpecialLoginBonusView : Component
{
    const int ColumnLimit = 7;
    const string OpeningState = "In";
    const float Opening = 0.8f;

    [Layout] readonly Image bgImage = null!;
    [Layout] readonly SmallFigure girl = null!;
    [Layout] readonly Text titleText = null!, messageText = null!, dialogMessage = null!;
    [Layout] readonly SceneObject upperList = null!, lowerList = null!, cardPanel = null!, dialog = null!;
    [Layout] readonly GiftableObjectIcon dialogItemIcon = null!;
    [Layout] readonly Button touchArea = null!;

    LoginBonusPanel? today;
    bool stamped;

    public bool IsFinished { get; private set; }

    protected override void OnCreated() => touchArea.OnOneClick(() =>
    {
        AudioManager.I.PlaySe(Sound.Press);
        IsFinished = stamped;
        if (stamped) return;
        Get<Animator>()!.Play(OpeningState, 1);
        Stamp();
    });

    /// <param name="person">The girl who welcomes the player.</param>
    public void Init(SpecialLoginBonus bonus, string person)
    {
        girl.Person = person;
        // Scheduled before the sheet is looked up, so that a view without a sheet is stamped too
        // and can be closed by a tap.
        After(Opening, Stamp);
        if (Master.LoginBonusSheet.Get(bonus.loginBonusSheetId) is not { } sheet)
        {
            Log.Warning($"[LoginBonus] There is no sheet {bonus.loginBonusSheetId}");
            return;
        }
        // If no picture is found for the place, the present one stays.
        if (sheet.Background is not "" and var place) bgImage.Picture = BackgroundTransition.ByHour(place) ?? bgImage.Picture;
        titleText.Value = Master.LoginBonus.Get(sheet.loginBonusId)?.title ?? "";
        messageText.Value = bonus.BeHoldingOverYear ? "" : Localize.I.Format("LoginBonusCampaignPeriod", bonus.StartAt, bonus.EndAt);
        MakeBonusGifts(bonus);
        if (bonus.contents.FirstOrDefault() is { } reward) Announce(reward);
    }

    void MakeBonusGifts(SpecialLoginBonus bonus)
    {
        var (panels, contents) = (bonus.PanelList, bonus.ContentList);
        lowerList.Active = panels.Count > ColumnLimit;
        // The upper row takes the odd panel: 9 panels become 5 and 4, 10 become 5 and 5, and 7
        // stay in a single row.
        int upper = lowerList.Active ? (panels.Count + 1) / 2 : panels.Count;
        foreach (var (i, row) in panels.Index())
        {
            var panel = cardPanel.Copy<LoginBonusPanel>(i < upper ? upperList : lowerList);
            panel.Day = $"{i + 1}";
            // Contents and panels are matched by index, so there must be an entry for each panel;
            // a null entry leaves its panel without a reward.
            if (contents[i] is { } content) panel.Show(content.giftableType, content.giftableId, content.amount);
            panel.SetHighlightFlashAndBalloon(row.useFlash, row.balloonSprite);
            // The index starts at 0 but panelNumber at 1. With panelNumber 3, panels 1 and 2
            // appear stamped already, and panel 3 is kept for Stamp.
            if (i + 1 < bonus.panelNumber) panel.ShowStamped();
            if (i + 1 == bonus.panelNumber) today = panel;
        }
        today?.Chosen = true;
    }

    void Announce(LoginBonusContent reward)
    {
        // The icon gets 0, as the message states the amount.
        dialogItemIcon.SetGiftItem(reward.giftableType, reward.giftableId, 0);
        dialogMessage.Value = Localize.I.Format("SpecialLoginBonusreceived", GiftableTypeHelper.GetTitleOfMaster(reward.giftableType, reward.giftableId),
            GiftableTypeHelper.AmountOf(reward.giftableType, reward.amount));
    }

    void Stamp()
    {
        stamped = true;
        today?.Stamped = true;
        dialog.Active = dialogMessage.Value != "";
    }
}
