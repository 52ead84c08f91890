/*
 * Moves the town's clock and checks who is found at a spot and when a limited route is open.
 * SetTime changes the clock of the opened host, and People then reads the occupants of a spot for
 * that moment, so the order of the two calls matters. The seat rule needs no clock and is read
 * straight from the serif lines.
 */
using Quorvin.Scene;
using Quorvin.TownMap;
using Quorvin.TownMap.Data;
using Quorvin.WanderingSpace;

namespace Quorvin.Model;

/// Who is where in town, and which routes are open.
public sealed class TownTests
{
    readonly TestHost host = School.Open();

    /// <summary>
    /// Shifts the start by the gap between the wanted time and Now, so calls don't add up and may
    /// also go backwards.
    /// </summary>
    void SetTime(DateTime time) => host.World.Clock.Start += time - TimeManager.Now;

    static List<int> People(int spot) => [.. TownManager.GetSpotCharacterData(spot).Select(somebody => somebody.ProfileId)];

    [Fact]
    public void At_every_hour_each_girl_is_at_one_place_and_home_is_full()
    {
        Player.Quest.Set(new());
        Player.QuestFlag.Set(new());
        var club = Player.Character.Characters.Select(card => card.CharacterProfileId).ToHashSet();
        foreach (var time in CharacterAllocator.AllTimePeriod)
        {
            // Each period is reached through its number: 2 gives 12:21.
            SetTime(new(2026, 1, 3, 12, (int)time * 10 + 1, 0));
            var people = TownMapSpotLibrary.I!.townMapSpots.SelectMany(spot => People(spot.id)).ToList();
            // Distinct keeps the order, so the lists differ as soon as somebody turns up twice, in
            // one spot or in two.
            Assert.Equal(people.Distinct(), people);
        }
        // The home screen uses the player's clock, whatever the town's clock says.
        for (int hour = 0; hour < 24; hour++)
        {
            SetTime(new(2026, 1, 3, hour, 1, 0));
            var home = TownManager.GetMobSerifs(SpotEachTimePeriodLibrary.GetCurrentSpotId(), CharacterAllocator.TimeAtHome)
                .Select(girl => girl.ProfileId).ToList();
            Assert.Equal(CharacterAllocator.MaxCountInOneSpot, home.Count);
            Assert.All(home, girl => Assert.Contains(girl, club));
        }
    }

    [Fact]
    public void Who_sits_has_a_seat()
    {
        foreach (var line in MobSerifLibrary.I!.mobSerifs)
        {
            Assert.Contains((Motion)line.motion, System.Enum.GetValues<Motion>());
            // Holds both ways: a sitter needs a position, and whoever doesn't sit must have 0.
            Assert.Equal((Motion)line.motion is Motion.Sit or Motion.SitEat or Motion.SitDrink, line.positionId != 0);
        }
    }

    [Fact]
    public void They_stay_for_the_day_and_come_anew_on_the_next()
    {
        SetTime(new(2026, 1, 6, 12, 5, 0));
        var today = People(13);
        SetTime(new(2026, 1, 6, 15, 5, 0));
        Assert.Equal(today, People(13));
        var days = Enumerable.Range(7, 10).Select(day =>
        {
            SetTime(new(2026, 1, day, 12, 5, 0));
            return string.Join(' ', People(13));
        });
        Assert.Equal(10, days.Distinct().Count());
    }

    /// <summary>
    /// 3 January 2026 is a Saturday and the 5th a Monday: closed at 4:00 on Saturday, open from
    /// 4:01 until Monday 3:59.
    /// </summary>
    [Theory]
    [InlineData(3, 4, 0, false)]
    [InlineData(3, 4, 1, true)]
    [InlineData(5, 3, 59, true)]
    [InlineData(5, 4, 0, false)]
    public void The_train_runs_at_the_weekend(int day, int hour, int minute, bool runs)
    {
        SetTime(new(2026, 1, day, hour, minute, 0));
        Assert.Equal(runs, LimitedRelationshipLibrary.LimitedSpotAccessible(6));
        Assert.Equal(runs, RelationshipLibrary.GetDestination(6).Exists(way => way.Id == 21));
        Assert.Equal(runs, People(21).Count > 0);
    }
}
