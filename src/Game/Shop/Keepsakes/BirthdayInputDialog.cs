/*
 * Lets the player pick her birth year and month, sends them to the server and closes with the pair
 * once the request has succeeded. The month list depends on the year, so a change of year rebuilds
 * it. Year and Month parse the text of the selected option, so both lists must be filled before
 * they are read.
 */
using R3;

namespace Quorvin.Dialog;

/// Asks for the year and month of the player's birth; null when she cancels.
public sealed class BirthdayInputDialog : DialogBase<BirthdayInputDialog, bool, (int Year, int Month)?>
{
    const int FirstGuess = 1990, Months = 12;

    [Layout] readonly DropDown year = null!, month = null!;
    [Layout] readonly Button cancelButton = null!, okButton = null!;

    int Year => int.Parse(year.Options[year.Value]);
    int Month => int.Parse(month.Options[month.Value]);

    /// <summary>
    /// With an age range of 4 to 99 in 2025, the years run from 1925 to 2021. The extra year is for
    /// those who are still 99 because their birthday comes later in the year.
    /// </summary>
    static int FirstYear => TimeManager.Now.Year - SharedConstants.I.iapRails.ageRange.maximum - 1;
    static int LastYear => TimeManager.Now.Year - SharedConstants.I.iapRails.ageRange.minimum;

    public override void Load()
    {
        cancelButton.OnOneClick(() => Close(null));
        okButton.OnOneClick(() => Register(Year, Month));
        year.Options = [.. Enumerable.Range(FirstYear, LastYear - FirstYear + 1).Select(number => $"{number}")];
        // IndexOf gives -1 when the first guess is out of range; the first year is then selected.
        year.Value = Math.Max(0, year.Options.IndexOf($"{FirstGuess}"));
        month.Options = MonthsOf(Year);
        Own(year.Changes.Subscribe(_ => KeepMonth()));
    }

    protected override void OnBackEvent() => Close(null);

    // The first and the last year are incomplete.
    static List<string> MonthsOf(int year)
    {
        // In May, the first year offers months 5 to 12 and the last year 1 to 5.
        int now = TimeManager.Now.Month, first = year == FirstYear ? now : 1, last = year == LastYear ? now : Months;
        return [.. Enumerable.Range(first, last - first + 1).Select(number => $"{number}")];
    }

    void KeepMonth()
    {
        // Must be read before the options are replaced, because Month looks up its text in them.
        int chosen = Month;
        month.Options = MonthsOf(Year);
        // The index is the distance from the first month on offer: in a list from 5 to 12, month 8
        // has index 3, while month 2 is clamped to index 0, which is May.
        month.Value = Math.Clamp(chosen - int.Parse(month.Options[0]), 0, month.Options.Count - 1);
    }

    void Register(int year, int month)
    {
        long date = TimeUtil.ToUnixTime(new DateTime(year, month, 1));
        NetworkManager.I.Connect(new(new BirthdayTask(date))
        {
            OnSuccess = () =>
            {
                Player.User.User!.birthday = new() { isRegistered = true, date = date };
                Close((year, month));
            },
        });
    }
}
