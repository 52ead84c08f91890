/*
 * Checks what the login bonuses derive from their saved values and the master tables: the next
 * reward, the end of a card and the stamps of a sheet. The field opens the school before each
 * test, which fills the tables and gives the clock.
 */
namespace Quorvin.Model;

public class LoginBonusTests
{
    readonly TestHost host = School.Open();

    [Theory]
    [InlineData(30, 30, 0)]
    [InlineData(11, 30, 19)]
    [InlineData(51, 0, -1)]
    public void The_next_reward_for_days_in_all(int days, int next, int left)
    {
        // The rows are unsorted, so the smallest count not below the days must be found: 11 gives
        // 30 with 19 left, and 51 finds none and gives -1.
        using var rows = School.With(Manager.Master.TotalLoginBonus, new() { id = 1, loginDaysCount = 50 }, new() { id = 2, loginDaysCount = 10 },
            new() { id = 3, loginDaysCount = 30 });
        var total = new TotalLoginBonus { loginDaysCount = days };
        Assert.Equal((next, left), (total.Next?.loginDaysCount ?? 0, total.DaysLeft));
    }

    [Fact]
    public void Only_a_card_that_ends_within_a_year_tells_when()
    {
        // Uses the host's clock, so the result doesn't depend on the real date.
        int In(int days) => (int)host.World.Clock.GetUtcNow().AddDays(days).ToUnixTimeSeconds();
        Assert.Equal((true, false), (new SpecialLoginBonus { endAt = In(370) }.BeHoldingOverYear, new SpecialLoginBonus { endAt = In(330) }.BeHoldingOverYear));
        Assert.Equal((false, true), (new LoginBonus { totalLoginBonus = new() }.HasBonuses, new LoginBonus { specialLoginBonuses = [new()] }.HasBonuses));
    }

    /// Every panel of every stamp sheet has a reward.
    [Fact]
    public void No_stamp_is_empty()
    {
        var sheets = Manager.Master.LoginBonusSheet.ObjectList.ConvertAll(sheet => new SpecialLoginBonus { loginBonusSheetId = sheet.id });
        Assert.NotEmpty(sheets);
        Assert.All(sheets, sheet => Assert.NotEmpty(sheet.PanelList));
        Assert.All(sheets, sheet => Assert.DoesNotContain(null, sheet.ContentList));
        Assert.Contains(Manager.Master.LoginBonusSheet.ObjectList, sheet => new NormalLoginBonus { loginBonusSheetId = sheet.id }.IsStartDash);
    }
}
