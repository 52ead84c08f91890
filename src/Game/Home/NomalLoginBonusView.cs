using Quorvin.Dirarorev;

namespace Quorvin.Scene;

/// The sheet of the day: today's reward, tomorrow's, and that for coming so often. It tells of them by itself; a tap closes it.
public sealed class NomalLoginBonusView : Component
{
    enum Sequence { Today, Tomorrow, Total }

    const float ReadingTime = 1.6f;

    [Layout] readonly Button touchArea = null!;
    [Layout] readonly Text messageText = null!;
    [Layout] readonly SimpleBGController place = null!;
    [Layout] readonly SceneObject titleText = null!, titleTextStartdash = null!;
    [Layout] readonly LoginBonusPanel today = null!, tomorrow = null!, total = null!;

    LoginBonus loginBonus = new();

    public bool IsFinished { get; private set; }

    Sequence Last => loginBonus.totalLoginBonus is { IsAcquired: true } ? Sequence.Total : Sequence.Tomorrow;

    protected override void OnCreated() => touchArea.OnOneClick(() =>
    {
        AudioManager.I.PlaySe(Sound.Press);
        IsFinished = true;
    });

    public void Initialize(LoginBonus bonus)
    {
        loginBonus = bonus;
        var sheet = bonus.normalLoginBonus;
        titleText.Active = sheet is not { IsStartDash: true };
        titleTextStartdash.Active = !titleText.Active;
        if (Master.LoginBonusSheet.Get(sheet?.loginBonusSheetId ?? 0) is { Background: not "" and var picture }) place.Place = Path.GetFileName(picture);
        Fill(today, sheet?.today);
        Fill(tomorrow, sheet?.tomorrow);
        total.Object.Active = bonus.totalLoginBonus?.NextContent != null;
        if (bonus.totalLoginBonus is { NextContent: { } next, DaysLeft: var days })
        {
            total.Show(next.giftableType, next.giftableId, next.amount);
            if (days > 0) total.Day = days switch
            {
                1 => Localize.I.Get("LoginBonusTomorrow"),
                2 => Localize.I.Get("LoginBonusDayAfter"),
                _ => Localize.I.Format("TotalLoginBonusDaysLeft", days),
            };
        }
        today.Stamped = today.Chosen = true;
        total.Stamped = total.Chosen = Last == Sequence.Total;
        Tell(Sequence.Today);
    }

    static void Fill(LoginBonusPanel panel, LoginBonusContents? contents)
    {
        if (contents?.contents.FirstOrDefault() is { } content) panel.Show(content.giftableType, content.giftableId, content.amount);
    }

    void Tell(Sequence next)
    {
        messageText.Value = Localize.I.Get(next switch
        {
            Sequence.Today => "TodaysLoginBonusReceived",
            Sequence.Tomorrow => "TomorrowsLoginBonus",
            _ => "TotalLoginBonusReceived",
        });
        if (next < Last) After(ReadingTime, () => Tell(next + 1));
    }
}
