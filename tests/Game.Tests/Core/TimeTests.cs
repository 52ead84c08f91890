/*
 * Checks conversions between server time, local time and game days where time zones, clock changes
 * and extreme values matter. Tests replace the static TimeManager.Clock with a PlaceClock, which
 * fixes both the moment and the zone, so results don't depend on the machine. The constructor
 * makes a new TestHost first, and a test must set its clock before it calls the code under test.
 */
using System.Globalization;
using Quorvin.Scene.MyPage.EasterEgg;

namespace Quorvin;

public class TimeTests
{
    public TimeTests() => _ = new TestHost();

    /// A clock that stands still, in a time zone.
    sealed class PlaceClock(string zone, string now = "2026-07-01T12:00Z") : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.FindSystemTimeZoneById(zone);
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.Parse(now, CultureInfo.InvariantCulture);
    }

    [Theory]
    [InlineData("Asia/Tokyo")]
    [InlineData("Europe/Berlin")]
    [InlineData("Europe/London")]
    [InlineData("America/Los_Angeles")]
    public void Summer_and_winter_come_out_right_everywhere(string zone)
    {
        // The clock stands in July. In Berlin that is two hours ahead of UTC, but the winter day
        // has one, so the offset must be that of the converted moment and not of today.
        TimeManager.Clock = new PlaceClock(zone);
        foreach (long moment in (long[])[0, 1_767_225_600, 1_782_907_200])      // 1970, a winter day and a summer day.
            Assert.Equal(moment, TimeUtil.ToUnixTime(TimeUtil.FromUnixTime(moment)));
        Assert.Equal(TimeManager.ClientTimeStamp, TimeUtil.ToUnixTime(TimeManager.Now));
    }

    [Theory]
    [InlineData("Asia/Tokyo")]
    [InlineData("Europe/Berlin")]
    [InlineData("America/New_York")]
    public void A_birthday_lasts_from_midnight_to_midnight_wherever_one_is(string zone)
    {
        var birthday = new BirthdaySetting { startAt = "2026-04-19T00:00:00", endAt = "2026-04-20T00:00:00" };
        // The start belongs to the birthday and the end doesn't: one minute before is too early,
        // and midnight at the end is too late.
        Assert.Equal([false, true, true, false], new[] { "2026-04-18T23:59", "2026-04-19T00:00", "2026-04-19T23:59", "2026-04-20T00:00" }.Select(wall =>
        {
            var time = DateTime.Parse(wall, CultureInfo.InvariantCulture);
            // Gives the wall time the offset of its own zone, so the clock shows that time there.
            // Midnight in New York in April is 04:00 UTC.
            TimeManager.Clock = new PlaceClock(zone, $"{new DateTimeOffset(time, TimeZoneInfo.FindSystemTimeZoneById(zone).GetUtcOffset(time)):o}");
            return birthday.Available;
        }));
    }

    /// Half past two occurs twice in that night.
    [Fact]
    public void A_countdown_goes_on_while_the_clocks_are_set_back()
    {
        var text = new TestHost().Show("<Text />").Get<Text>()!;
        // It is 02:30 in Berlin, half an hour before the clocks go back. Three hours later they
        // show 04:30, just two hours more, so a countdown based on wall time would be wrong.
        TimeManager.Clock = new PlaceClock("Europe/Berlin", "2026-10-25T00:30Z");
        long before = 0;
        bool first = true;
        CountdownTimer.UpdateRemainTime(text, TimeManager.ClientTimeStamp + 3 * 3600, ref before, ref first, text.Object);
        Assert.Equal(Localize.I.Format("RemainTimeHours", 3), text.Value);
    }

    [Fact]
    public void Odd_times_neither_fail_nor_pass_for_the_past()
    {
        // So many seconds lie far beyond the year 9999, where DateTime ends, so the result has to
        // be limited instead of throwing.
        Assert.True(TimeUtil.FromUnixTime(long.MaxValue) > DateTime.Now.AddYears(1000));
        // 70 years of 365 days are 2,207,520,000 seconds, more than an int can hold, and 25,550
        // days.
        Assert.True(TimeUtil.GetSpanByUnixTime(TimeManager.ClientTimeStamp + 70L * 365 * 86400) > TimeSpan.FromDays(25000));
        Assert.True(TimeUtil.GetSpanByUnixTime(TimeManager.ClientTimeStamp - 5) < TimeSpan.Zero);
        // 5 April 2026 is a Sunday, the last day of a week that began on Monday, 30 March.
        Assert.Equal(new DateTime(2026, 3, 30), TimeUtil.StartOfWeek(new DateTime(2026, 4, 5, 23, 0, 0), DayOfWeek.Monday));
    }

    [Fact]
    public void The_game_day_begins_when_the_server_says()
    {
        SharedConstants.I = new() { startTimeOfDay = 4 };
        // With a start at 4, three in the morning still belongs to the day before, and four sharp
        // begins the new one.
        Assert.Equal(new DateTime(2026, 5, 1, 4, 0, 0), TimeManager.BeginningOfLogicalDay(new(2026, 5, 2, 3, 0, 0)));
        Assert.Equal(new DateTime(2026, 5, 2, 4, 0, 0), TimeManager.BeginningOfLogicalDay(new(2026, 5, 2, 4, 0, 0)));
        Assert.Equal(new DateTime(2026, 5, 1), TimeManager.ToGameDate(new(2026, 5, 2, 3, 59, 0)));
    }

    [Fact]
    public void The_servers_clock_counts_and_not_the_devices()
    {
        var real = TimeManager.Clock.GetUtcNow().AddDays(-1);
        TimeManager.Sync(real);
        Assert.Equal(real.ToUnixTimeSeconds(), TimeManager.ClientTimeStamp);
    }

    /// <summary>
    /// Waits are rounded up: 7201 seconds are told as 3 hours, 7199 as 2, and 661 as 12 minutes.
    /// </summary>
    [Theory, InlineData("RemainTimeHours", 4, 4 * 3600 - 1), InlineData("RemainTimeHours", 3, 2 * 3600 + 1), InlineData("RemainTimeHours", 2, 2 * 3600 - 1),
     InlineData("RemainTimeMinutes", 12, 11 * 60 + 1), InlineData("RemainTimeSeconds", 9, 9)]
    public void Nobody_is_told_to_come_back_too_early(string key, int amount, int seconds) =>
        Assert.Equal(Localize.I.Format(key, amount), Model.TimeLeft.ToWait(TimeSpan.FromSeconds(seconds)));
}
