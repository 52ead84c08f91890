namespace Quorvin.LocalServer;

/// The current stamp sheets, with one panel per day: first those for new players, then the normal ones in turn.
public sealed class LoginBonusPlan
{
    public Sheets normal = new();
    public Sheets startDash = new();
    public Sheets comeback = new();

    /// By season, starting with spring.
    public Sheets monthly = new();
    public int longTimeNoSeeDays;

    public sealed class Sheets
    {
        public int[] sheets = [];
        public int days;
    }

    /// The sheet and its panel for a day, starting at 1.
    public (int Sheet, int Panel) At(int day, int panels)
    {
        if (day <= startDash.days) return (startDash.sheets[0], day);
        var (round, panel) = Math.DivRem(day - startDash.days - 1, panels);
        return (normal.sheets[round % normal.sheets.Length], panel + 1);
    }
}
