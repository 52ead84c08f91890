/*
 * Fills three panels from one LoginBonus and waits for a tap. Initialize does the drawing,
 * including the choice of title and background, while the tap handler only raises IsFinished. The
 * panel for regular visits can be taken over by the monthly gift, so the order inside Initialize
 * matters: ShowMonthly has to come last to override what was set for that panel before.
 */
using Quorvin.Dirarorev;

namespace Quorvin.Scene;

/// The daily sheet: the rewards of today and tomorrow, and the one for regular visits. Today's are golden; a tap closes the sheet.
public sealed class NomalLoginBonusView : Component
{
    const float ReadingTime = 1.6f;

    [Layout] readonly Button touchArea = null!;
    [Layout] readonly Text messageText = null!;
    [Layout] readonly SimpleBGController place = null!;
    [Layout] readonly SceneObject titleText = null!, titleTextStartdash = null!;
    [Layout] readonly LoginBonusPanel today = null!, tomorrow = null!, total = null!;

    public bool IsFinished { get; private set; }

    protected override void OnCreated() => touchArea.OnOneClick(() =>
    {
        AudioManager.I.PlaySe(Sound.Press);
        IsFinished = true;
    });

    public void Initialize(LoginBonus bonus)
    {
        var sheet = bonus.normalLoginBonus;
        titleText.Active = sheet is not { IsStartDash: true };
        titleTextStartdash.Active = !titleText.Active;
        // A missing sheet is looked up as id 0. The place stays as it is when no row is found or
        // the row's Background is empty.
        if (Master.LoginBonusSheet.Get(sheet?.loginBonusSheetId ?? 0) is { Background: not "" and var picture }) place.Place = Path.GetFileName(picture);
        Fill(today, sheet?.today);
        Fill(tomorrow, sheet?.tomorrow);
        total.Object.Active = bonus.totalLoginBonus?.NextContent != null;
        if (bonus.totalLoginBonus is { NextContent: { } next, DaysLeft: var days })
        {
            total.Show(next.giftableType, next.giftableId, next.amount);
            // With 1 day left the label says tomorrow, with 2 the day after, and 3 gives the
            // counted text. At 0 the label isn't written.
            if (days > 0) total.Day = days switch
            {
                1 => Localize.I.Get("LoginBonusTomorrow"),
                2 => Localize.I.Get("LoginBonusDayAfter"),
                _ => Localize.I.Format("TotalLoginBonusDaysLeft", days),
            };
        }
        today.Stamped = today.Chosen = true;
        total.Stamped = total.Chosen = bonus.totalLoginBonus is { IsAcquired: true };
        // The regular reward keeps its panel only when it was won today; then the monthly gift
        // covers tomorrow's panel instead.
        if (bonus.Monthly?.contents.FirstOrDefault() is { } gift) ShowMonthly(bonus.totalLoginBonus is { IsAcquired: true } ? tomorrow : total, gift);
        messageText.Value = Localize.I.Get("TodaysLoginBonusReceived");
        // Both messages share one text, so the second waits until the first could be read.
        if (bonus.totalLoginBonus is { IsAcquired: true }) After(ReadingTime, () => messageText.Value = Localize.I.Get("TotalLoginBonusReceived"));
    }

    // A reward for today is more important than future ones.
    static void ShowMonthly(LoginBonusPanel panel, LoginBonusContent gift)
    {
        panel.Object.Active = panel.Stamped = panel.Chosen = true;
        panel.Show(gift.giftableType, gift.giftableId, gift.amount);
        panel.Day = Localize.I.Get("LoginBonusMonthly");
    }

    static void Fill(LoginBonusPanel panel, LoginBonusContents? contents)
    {
        // A panel has room for one reward, so the first content stands for the day; without
        // contents the panel isn't touched.
        if (contents?.contents.FirstOrDefault() is { } content) panel.Show(content.giftableType, content.giftableId, content.amount);
    }
}
