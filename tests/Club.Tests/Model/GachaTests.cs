/*
 * Checks what a scout tells the player: its end, its used-up draws, button texts, the order of its
 * line-up and the points it converts. xunit makes a new instance for each case, so School.Open
 * sets up a new host each time, and the clock, the tables and Player's state come from there.
 * Scouts are built by hand with just the fields a rule needs; whatever isn't set keeps its default
 * and is part of the case.
 */
namespace Quorvin.Model;

public class GachaTests
{
    readonly TestHost host = School.Open();

    /// <summary>
    /// Counted from the host's own clock, so that the distance to the end is exactly the given
    /// hours whatever the time on the computer.
    /// </summary>
    long In(double hours) => host.World.Clock.GetUtcNow().AddHours(hours).ToUnixTimeSeconds();

    /// <summary>
    /// 30 hours give a countdown, 720 hours a date, and more than two years nothing. A StartDash
    /// scout counts down even at 720 hours, and a comeback ticket hides an end that is only 30
    /// hours away.
    /// </summary>
    [Theory]
    [InlineData(30, "", false, "hours")]
    [InlineData(30 * 24, "", false, "date")]
    [InlineData(2 * 366 * 24, "", false, "")]
    [InlineData(30 * 24, "Schedule::Individual::StartDash", false, "hours")]
    [InlineData(30, "", true, "")]
    public void A_scout_tells_when_it_ends(int hours, string individualType, bool comeback, string shown)
    {
        var gacha = new Gacha { endAt = In(hours), individualType = individualType };
        if (comeback) gacha.variations.Add(new() { type = GachaVariation.GachaVariationType.ComebackTicket });
        // Comparing both flags at once also proves that a scout never shows date and countdown
        // together in these cases, and neither for "".
        Assert.Equal((shown == "date", shown == "hours"), (gacha.EnableEndAt(), gacha.EnableCountDown()));
    }

    [Fact]
    public void A_scout_is_used_up_when_every_draw_is()
    {
        // The first draw is used up for good, the second only for today with 3 left in total. As
        // long as the scout goes on for days, that isn't the end of it.
        var gacha = new Gacha { endAt = In(24 * 30),
            variations = [new() { drawLimits = new() { total = 0 } }, new() { drawLimits = new() { total = 3, today = 0 } }] };
        Assert.False(gacha.IsReachedDrawLimit);
        // With the end at the next logical day's start, today's empty allowance is the last one,
        // so the same draws now count as used up.
        gacha.endAt = TimeUtil.ToUnixTime(TimeManager.BeginningOfLogicalDay(TimeManager.Now).AddDays(1));
        Assert.True(gacha.IsReachedDrawLimit);
        // A draw without limits set can still be made, and one such draw keeps the whole scout
        // open.
        gacha.variations.Add(new());
        Assert.False(gacha.IsReachedDrawLimit);
    }

    [Fact]
    public void Draws_tell_their_price_and_what_is_left()
    {
        // Equal prices are no discount, but 150 instead of 300 is one. The daily draw has 3 left
        // in total and none today, as today keeps its default 0, so it can't be made.
        GachaVariation
            loop = new() { resourceAmount = 300, discountedResourceAmount = 300, description = "ten", loopDiscounts = new() { restDrawCount = 2 } },
            daily = new() { type = GachaVariation.GachaVariationType.Daily, packCount = 1, description = "a day", drawLimits = new() { total = 3 } },
            cheap = new() { type = GachaVariation.GachaVariationType.Multiple, packCount = 10, resourceAmount = 300, discountedResourceAmount = 150 };
        Assert.Equal((true, false), (loop.HasRestTimesForFree, loop.IsDiscounting));
        Assert.False(daily.IsDrawPossible);
        Assert.True(cheap.IsDiscounting);
        // The number in the text is packCount, hence 0 for the first draw, which doesn't set it.
        // The descriptions don't appear.
        Assert.Equal([Localize.I.Format("GachaButtonFormat", 0), Localize.I.Format("DailyGachaButtonFormat", 1),
            Localize.I.Format("GachaButtonFormatMultiple", 10)],
            new[] { loop, daily, cheap }.Select(draw => draw.GetButtonText()));

        // Chances that look the same to players count as equal.
        var told = GameJson.Read<GachaVariation>("""{"currentDiscount":30,"resourceAmount":30,"loopDiscounts":null}""")!;
        Assert.False(new Gacha { variations = [told] }.IsFree());
    }

    [Fact]
    public void The_lineup_begins_with_those_whom_it_is_about()
    {
        var cards = Manager.Master.Character.ObjectList.Where(card => !card.IsMaterial()).ToLookup(card => card.CanBeUR);
        // Two cards of one profile that can become UR are needed, and First throws if the tables
        // have none.
        int[] rising = [.. cards[true].GroupBy(card => card.characterProfileId).First(same => same.Count() > 1).Take(2).Select(card => card.id)],
            others = [.. cards[false].Take(1).Select(card => card.id)];
        GachaFixCharacterProbability lineup = new()
        {
            SsRareCharacters = [New(others[0], 9), New(rising[0], 1), New(rising[1], 2), New(others[0], 0.1f, true)],
            RareCharacters = [New(rising[0], 1)],
        };
        // Index 1 belongs to a list that isn't set here; GetLineupList has to pass over it.
        Assert.Null(lineup.GetLineup()[1]);
        // The pickup leads with only 0.1, then come the cards that can become UR by falling chance
        // (2, 1), and only then the other card with 9. The rare group follows as a whole.
        Assert.Equal([others[0], rising[1], rising[0], others[0], rising[0]], lineup.GetLineupList().Select(entry => entry.characterId));

        // Girls with the same rating for the player count as equal.
        int first = Math.Min(rising[0], rising[1]);
        // The chances differ only in the fifth decimal, so the lower id decides, although the
        // other card has the higher number and comes first in the input.
        var close = GachaFixCharacterProbability.Sort([New(Math.Max(rising[0], rising[1]), 1.23464f), New(first, 1.23456f)])!;
        Assert.Equal(first, close[0].characterId);

        static GachaCharacterProbability New(int id, float probability, bool pickup = false) =>
            new() { characterId = id, probability = probability, pickup = pickup };
    }

    [Fact]
    public void Points_are_replaced_and_told()
    {
        Player.Gacha.Set(new() { conversions = [new() { pointId = 7, point = 1 }, new() { pointId = 8 }] });
        var told = new List<uint>();
        // The subscription has to exist before the updates, or their notifications would be
        // missed.
        using var watching = R3.ObservableSubscribeExtensions.Subscribe(Player.Gacha.ConversionUpdateAsObservable(), conversion => told.Add(conversion.point));
        Player.Gacha.UpdateAndNotify(new() { pointId = 7, point = 300, highestPoint = 300 });
        Player.Gacha.UpdateAndNotify(null);
        Assert.Equal([300], told);
        Assert.True(new Gacha { pointId = 7 }.GetConversion()!.CanConversion());
        // The entry for point 7 was replaced, not added, and the null update neither changed the
        // list nor notified anybody.
        Assert.Equal(2, Player.Gacha.Data!.conversions.Count);
    }
}
