using System.Runtime.InteropServices;
using SpecialLoginBonus = Quorvin.Model.SpecialLoginBonus;

namespace Quorvin.LocalServer;

/// The stamp cards beside the daily sheet: one for players who return after a long time, one at the
/// beginning of each month. Each visit stamps the next panel, even if days were missed.
sealed class StampCards(Call c, LoginBonusPlan plan)
{
    readonly StampState state = c.Save.Stamps;

    public List<SpecialLoginBonus> Stamp(bool comesBack) => [.. new[] { Comeback(comesBack), Monthly() }.OfType<SpecialLoginBonus>()];

    SpecialLoginBonus? Comeback(bool comesBack)
    {
        if (comesBack) state.comeback = 0;
        else if (state.comeback == 0) return null;
        return Next(plan.comeback.sheets[0], ref state.comeback, c.Now, int.MaxValue);
    }

    SpecialLoginBonus? Monthly()
    {
        var today = DateOnly.FromDayNumber(c.Today);
        if (today.Day > plan.monthly.days) return null;
        int month = today.Year * 12 + today.Month;
        if (state.month != 0) state.months.TryAdd(state.month, state.monthly);
        int first = c.Today - today.Day + 1, spring = 3, season = (today.Month + 12 - spring) % 12 / 3;
        ref int stamped = ref CollectionsMarshal.GetValueRefOrAddDefault(state.months, month, out _);
        return Next(plan.monthly.sheets[season], ref stamped, c.StartOf(first), c.StartOf(first + plan.monthly.days) - 1);
    }

    // Null when the card is full.
    static SpecialLoginBonus? Next(int sheet, ref int stamped, long from, long until)
    {
        var contents = LoginBonuses.ContentsOf(sheet, stamped + 1);
        return contents.Count == 0 ? null : new()
        {
            loginBonusSheetId = sheet, panelNumber = ++stamped, contents = contents, startAt = (int)from, endAt = (int)until,
        };
    }
}
