namespace Quorvin.Model;

public class LeagueMatchStatusController : PlayerModelController<LeagueMatchStatus>
{
    const string LastSavedSeasonKey = "LeagueMatchLastSavedSeasonKey";

    readonly PerWorld<DateTime?> nextSeasonResetDay = new(() => null);

    /// Null until the league was opened.
    public DateTime? NextSeasonResetDay => nextSeasonResetDay.Value;

    public override bool IsValid() => Data?.set != null;

    public void IncrementDrawCount()
    {
        if (Data?.set is { } set) set.drawCount++;
    }

    public void UpdateStatus(bool victory)
    {
        if (Data?.set is not { } set) return;
        set.matchCount++;
        if (victory) set.winCount++;
    }

    public void UpdateAsSetRetire(LeagueMatchSet? updatedSet, ContinuousClearSetBonus? updatedSetBonus)
    {
        if (IsValid() && updatedSet != null && updatedSetBonus != null) (Data!.set, Data.continuousClearSetBonus) = (updatedSet, updatedSetBonus);
    }

    public void SetNextSeasonResetDay()
    {
        var today = TimeManager.BeginningOfLogicalDay(TimeManager.Now);
        nextSeasonResetDay.Value = new DateTime(today.Year, today.Month, 1).AddMonths(1) + TimeManager.StartTimeOfLogicalDay;
    }

    /// A season is a month, by the days of the game.
    public static string GetCurrentSeasonId() => GetSeasonId(TimeManager.BeginningOfLogicalDay(TimeManager.Now));

    public static string GetSeasonId(DateTime dateTime) => $"{dateTime.Year}{dateTime.Month:D2}";

    public static bool IsSeasonSwitched(string seasonBorder) => seasonBorder != GetCurrentSeasonId();

    public static void SaveLastSwitchedSeasonId()
    {
        Preferences.SetString(LastSavedSeasonKey, GetCurrentSeasonId());
        Preferences.Save();
    }

    /// The player hasn't been informed about this season yet. An earlier season, after the clock was set back, doesn't count.
    public bool IsSeasonSwitchedFromLastSaved() => InSeason && string.CompareOrdinal(Preferences.GetString(LastSavedSeasonKey), GetCurrentSeasonId()) < 0;

    /// The season has ended while the league was open.
    public bool IsSeasonSwitchedFromSeasonEnd() => InSeason && NextSeasonResetDay is { } reset
        && IsSeasonSwitched(GetSeasonId(TimeManager.BeginningOfLogicalDay(reset.AddSeconds(-1))));

    // Only the upper levels have seasons.
    bool InSeason => IsValid() && Data!.IsVip;
}
