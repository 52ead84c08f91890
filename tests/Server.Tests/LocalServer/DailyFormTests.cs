/*
 * Checks how the players' form changes from day to day, first in the bare calculation over many
 * cards and days, then on the server, where the first visit of a day sets the new forms.
 */
using Quorvin.Model;

namespace Quorvin.LocalServer;

public sealed class DailyFormTests : SchoolFixture
{
    const int Steady = 3, Reserve = 15;

    Dictionary<ulong, int> Forms(string path = "/characters") => player.Send("GET", path).Body["characters"]!.AsArray()
        .ToDictionary(card => (ulong)card!["id"]!, card => (int)card!["condition"]!);

    [Fact]
    public void Everybody_goes_a_step_each_night_and_turns_after_three()
    {
        const int Cards = 300, Days = 300;
        double sum = 0;
        for (ulong card = 1; card <= Cards; card++)
        {
            int run = 0;
            for (int day = 738000; day < 738000 + Days; day++)
            {
                int now = DailyForm.StepsOn(card, day), step = DailyForm.StepsOn(card, day + 1) - now;
                Assert.Equal(1, Math.Abs(step));
                // Counts steps in the same direction with their sign: up, up, down gives 1, 2, -1.
                // A fourth step the same way would give 4 or -4 and fail.
                run = Math.Sign(run) == step ? run + step : step;
                Assert.InRange(run, -3, 3);
                Assert.InRange(now, -2, 2);
                sum += now;
            }
        }
        // Ups and downs must cancel out over all 90000 values, or the players would be better or
        // worse on average.
        Assert.Equal(0, sum / Cards / Days, 0.01);
    }

    [Fact]
    public void The_first_day_is_steady_and_nobody_thrives_in_the_reserve()
    {
        player.Send("PATCH", "/login_bonuses");
        Assert.All(Forms().Values, form => Assert.Equal(Steady, form));
        player.TakeOut(Reserve);
        player.Send("PUT", "/characters/warehouses/put_in", new { character_ids = new[] { Reserve } });
        var seen = new HashSet<int>();
        for (int day = 0; day < 12; day++)
        {
            Pass(1);
            player.Send("PATCH", "/login_bonuses");
            var forms = Forms();
            seen.UnionWith(forms.Values);
            Assert.True(forms.Values.Distinct().Count() > 1);
            // In the reserve a form may fall to 1 but not rise above the steady 3.
            Assert.InRange(Forms("/characters/warehouses")[Reserve], 1, Steady);
            player.Send("PATCH", "/login_bonuses");     // the second visit on the same day changes nothing
            Assert.Equal(forms, Forms());
        }
        Assert.Equal([1, 2, 3, 4, 5], seen.Order());
    }
}
