/*
 * Checks the arithmetic behind a character's values: growth, sums, limit breaks, suitability and
 * potential. Status operators and IncrByStatusType leave their operands as they are, while the
 * suitability methods change the object they are called on, so the steps of that test build on
 * each other. Only the limit breaks need the school, for the limits and the numbers of the status
 * types.
 */
namespace Quorvin.Model;

public class StatusTests
{
    /// <summary>
    /// Levels 1 to 50 go evenly from 100 to 198: level 25 gives 100 + 98 * 24 / 49 = 148. Beyond 50
    /// each level adds 1.5, and 205.5 is cut to 205.
    /// </summary>
    [Theory]
    [InlineData(1, false, 100)]
    [InlineData(25, false, 148)]
    [InlineData(50, false, 198)]
    [InlineData(50, true, 198)]
    [InlineData(55, true, 205)]
    public void Growth_with_the_level(int level, bool hallOfFame, int expected) =>
        Assert.Equal(expected, StatusGrowth.CalcCommonStatus(level, 50, hallOfFame, 100, 198, 1.5f));

    [Fact]
    public void Only_a_sum_keeps_the_suitability()
    {
        var a = new FielderStatus { meet = 7, power = -7, suitability = { catcher = 2, first = 3 } };
        var b = new FielderStatus { meet = 1, suitability = { catcher = 4 } };
        var sum = a + b;
        // Values are added, but suitability takes the higher of the two: 2 and 4 give 4, not 6.
        Assert.Equal((8, 4, 3), (sum.meet, sum.suitability.catcher, sum.suitability.first));
        // Results are rounded down, not towards zero: 5.95 becomes 5, and -5.95 becomes -6.
        Assert.Equal((5, -6), ((a * 0.85f).meet, (a * 0.85f).power));
        Assert.Equal(0, (a / 0).meet);
        Assert.All([a - b, a * b, a * 1.5f, a / 2], status => Assert.True(status.suitability == FielderSuitability.Zero));
    }

    [Fact]
    public void Limit_breaks_stop_at_both_limits()
    {
        School.Open(); // 5 for a value, 10 for a card.
        var types = SharedConstants.I.statusType;
        var excesses = new Excesses { meet = 5, power = 4 };
        // If nothing can rise, the same object comes back: meet is at its limit, and 99 is no
        // status type. A real step returns a new object.
        Assert.Same(excesses, excesses.IncrByStatusType(types.meet));
        Assert.Same(excesses, excesses.IncrByStatusType(99));
        var full = excesses.IncrByStatusType(types.power);
        Assert.Equal((4, 5, true), (excesses.power, full.power, full.IsMax()));
        Assert.Same(full, full.IncrByStatusType(types.stamina));
        // Only what this one has more of counts, so the other's meet takes nothing away.
        Assert.Equal(3, new Excesses { power = 3 }.GetDifference(new() { meet = 2 }));
    }

    [Fact]
    public void Suitability_from_a_partner()
    {
        var partner = new FielderSuitability { first = 3, left = 1, right = 4 };
        var own = new FielderSuitability { first = 1, left = 2, right = 4 };
        own.InheritAll(partner, 2);
        // The partner's 3 is capped at 2, and own values that are higher or equal stay, even above
        // the cap.
        Assert.Equal((2, 2, 4), (own.first, own.left, own.right));
        own.InheritPrimary(Position.Index.Catcher, 3);
        // A pitcher's position is accepted without an exception, unlike the unknown 14 below.
        own.InheritPrimary(Position.Index.Starting, 3);
        Assert.Equal(3, own.catcher);
        own.LimitBreak(partner, 3, 9);
        Assert.Equal((3, 2, 9), (own.catcher, own.first, own.right));
        Assert.Throws<ArgumentOutOfRangeException>(() => own.InheritPrimary((Position.Index)14, 1));
        Assert.Equal(Position.Index.First, new FielderSuitability { first = 2, left = 2 }.GetMaximumSuitabilityPosition());
    }

    [Fact]
    public void Potential_stays_between_G_and_S()
    {
        var read = GameJson.Read<Potential>("""{"lucky": 9, "quick": -1, "throwing": 3}""")!;
        // Values outside the scale are moved to its nearest end, and a missing one is G.
        Assert.Equal("SGDG", $"{read.Lucky}{read.Quick}{read.Throwing}{read.Leadership}");
        Assert.Equal(PotentialRank.C, PotentialRank.F + 3);
        Assert.Equal(PotentialRank.S, PotentialRank.A + 10);
        // Quick rises from G to F, but that counts only for a pitcher.
        Assert.True(read.ContainsLevelup(new() { Quick = PotentialRank.F }, isPitcher: true));
        Assert.False(read.ContainsLevelup(new() { Quick = PotentialRank.F }, isPitcher: false));
    }
}
