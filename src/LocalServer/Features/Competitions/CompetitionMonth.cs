namespace Quorvin.LocalServer;

/// The schedule of a monthly tournament: its start, the stages for areas and the country, and its end.
/// <param name="Number">The number of months since the year 0.</param>
sealed record CompetitionMonth(int Number, long Start, long AreaStart, long CountryStart, long End, long Counted)
{
    const int Months = 12, Noon = 12, Night = 21;

    /// The same as in the previous year, because the tables have one row per month.
    public int Id => IdOf(Number);

    public static int IdOf(int month) => month % Months + 1;

    public static CompetitionMonth Now(Call c)
    {
        var today = DateOnly.FromDayNumber(c.Today);
        return Of(c, today.Year * Months + today.Month - 1);
    }

    public static CompetitionMonth Of(Call c, int number)
    {
        int dawn = c.Constants.startTimeOfDay;
        return new(number, At(1, dawn), At(9, Noon), At(19, Noon), At(27, Night), At(28, dawn));

        long At(int day, int hour) => c.StartOf(new DateOnly(number / Months, number % Months + 1, day).DayNumber) + (hour - dawn) * TimeSpan.SecondsPerHour;
    }

    public CompetitionRankingType PhaseAt(long time) =>
        time >= CountryStart ? CompetitionRankingType.National : time >= AreaStart ? CompetitionRankingType.Area : CompetitionRankingType.Local;

    /// Full hours since the start, limited to the end.
    public int HoursUntil(long time) => (int)((Math.Clamp(time, Start, End) - Start) / TimeSpan.SecondsPerHour);
}
