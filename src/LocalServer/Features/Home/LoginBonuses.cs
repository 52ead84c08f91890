using LoginBonus = Quorvin.Model.LoginBonus;
using LoginBonusContent = Quorvin.Model.LoginBonusContent;

namespace Quorvin.LocalServer;

/// A stamp for each day on which the player comes. The rewards are added at once.
sealed class LoginBonuses : Feature
{
    const int Panels = 7;

    public LoginBonuses()
    {
        Patch("/login_bonuses", Stamp);
    }

    static LoginBonus Stamp(Call c)
    {
        if (BeginDay(c) is not { } away) return new();
        var plan = c.Content.Record<LoginBonusPlan>();
        Missions.Count(c, MissionType.Login);
        int days = ++c.Save.User.loginDaysCount;
        var bonus = BonusOf(plan, days, isLongTimeNoSee: days > 1 && away >= plan.longTimeNoSeeDays);
        // The first evening has no stamps, and on the second day only one sheet is shown.
        if (days > 2 || bonus.isLongTimeNoSee) bonus.specialLoginBonuses = new StampCards(c, plan).Stamp(bonus.isLongTimeNoSee);
        if (bonus.isLongTimeNoSee) Presents.Send(c, "back", c.Save.Mypage.playerTrustedCharacterProfileId);
        if (days == 1) return bonus;        // a new player already has this reward, because no stamp is shown for it
        foreach (var reward in bonus.normalLoginBonus!.today!.contents.Concat(bonus.totalLoginBonus!.contents)
            .Concat(bonus.specialLoginBonuses.SelectMany(card => card.contents)))
            Rewards.Give(c, reward.giftableType, reward.giftableId, reward.amount);
        return bonus;
    }

    /// Returns how many days the player was away; null when there is no stamp today.
    static int? BeginDay(Call c)
    {
        var (user, stamps) = (c.Save.User, c.Save.Stamps);
        int last = user.loginBonusReceivedAt == 0 ? 0 : c.DayOf(user.loginBonusReceivedAt);
        if (last == c.Today) return null;
        if (last != 0)
        {
            GoodMoods.Turn(c);
            stamps.days.Add(last);
        }
        // The date can also be earlier after traveling west.
        if (last > c.Today && user.loginBonusReceivedAt > c.Now) stamps.clockSetBackAt = c.Now;
        user.loginBonusReceivedAt = c.Now;
        int away = c.Today - stamps.days.Max;
        // After the clock was set back there are no stamps, but the count continues from that day.
        return last > c.Today || !stamps.days.Add(c.Today) ? null : away;
    }

    /// The reward of the next stamp.
    public static List<LoginBonusContent> Next(Call c)
    {
        var (sheet, panel) = c.Content.Record<LoginBonusPlan>().At(c.Save.User.loginDaysCount + 1, Panels);
        return ContentsOf(sheet, panel);
    }

    static LoginBonus BonusOf(LoginBonusPlan plan, int days, bool isLongTimeNoSee)
    {
        var (sheet, panel) = plan.At(days, Panels);
        var next = plan.At(days + 1, Panels);
        return new()
        {
            normalLoginBonus = new()
            {
                loginBonusSheetId = sheet,
                backgroundImageNumber = Master.LoginBonusSheet.Get(sheet)?.sheetNumber ?? 0,
                today = new() { contents = ContentsOf(sheet, panel) },
                tomorrow = new() { contents = ContentsOf(next.Sheet, next.Panel) },
            },
            totalLoginBonus = new()
            {
                loginDaysCount = days,
                contents = [.. from total in Master.TotalLoginBonus.Where(row => row.loginDaysCount == days).Take(1)
                    from row in Master.TotalLoginBonusContent where row.totalLoginBonusId == total.id
                    select Reward(row.giftableType, row.giftableId, row.amount)],
            },
            isLongTimeNoSee = isLongTimeNoSee,
        };
    }

    static LoginBonusContent Reward(string type, int id, int amount) => new() { giftableType = type, giftableId = id, amount = amount };

    /// Null for a panel that doesn't exist.
    internal static List<LoginBonusContent> ContentsOf(int sheet, int number)
    {
        var panel = Master.LoginBonusPanel.FirstOrDefault(row => row.loginBonusSheetId == sheet && row.panelNumber == number);
        return panel == null ? []
            : [.. Master.LoginBonusContent.Where(row => row.loginBonusPanelId == panel.id).Select(row => Reward(row.giftableType, row.giftableId, row.amount))];
    }
}
