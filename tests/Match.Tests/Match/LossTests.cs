using Quorvin.Match.Data;
using Quorvin.Scene.MatchResult;

namespace Quorvin.Match;

/// What the captain says after a lost match.
public sealed class LossTests : IDisposable
{
    static readonly Loss Usual = new() { Behind = 4, Short = 500, Hits = 7, Strikeouts = 6, LeftOnBase = 6, HitsAllowed = 8 };

    public static readonly TheoryData<Loss, string, object[], string> Cases = new()
    {
        { Usual with { Strikeouts = 12 }, "Strikeouts", [12], "TrainHitters" },
        { Usual with { Strikeouts = 12, Gap = 0.25 }, "Short", [500], "Train" },
        { Usual with { Strikeouts = 12, Gap = 0.25, Short = null }, "Stronger", [25], "Train" },
        { Usual with { Gap = 0.25, RunsOffTired = 6, TiredSince = 7, Promising = [25301] }, "Tired", [7], "Relief" },
        { Usual with { RunsOffTired = 6, TiredSince = 7 }, "Tired", [7], "TrainPitchers" },
        { Usual with { LeftOnBase = 10, Energy = 3 }, "LeftOnBase", [10], "TrainHitters" },
        { Usual with { LeftOnBase = 10, Energy = 14, Declined = 3 }, "Energy", [10, 14], "Energy" },
        { Usual with { LeftOnBase = 10, Energy = 14 }, "LeftOnBase", [10], "TrainHitters" },
        { Usual with { HitsAllowed = 15 }, "Hits", [15], "TrainPitchers" },
        { Usual with { Hits = 0 }, "FewHits", [0], "TrainHitters" },
        { Usual with { Behind = 1 }, "Close", [], "Again" },
        { Usual with { Behind = 1, Strikeouts = 12 }, "Strikeouts", [12], "TrainHitters" },
        { Usual with { Strikeouts = 12, CanTrain = pitchers => pitchers == true }, "Strikeouts", [12], "ScoutHitters" },
        { Usual with { Behind = 1, CanTrain = _ => false }, "Close", [], "Again" },
        { Usual with { Strikeouts = 12, Short = 0 }, "Strikeouts", [12], "Lead" }, // nobody has watched it
    };

    public void Dispose() => Player.Clear();

    [Theory, MemberData(nameof(Cases))]
    public void The_captain_names_what_weighed_most_and_what_to_do(Loss loss, string reason, object[] figures, string way)
    {
        _ = new TestHost();
        Assert.Equal((Localize.I.Format($"MatchResultLost{reason}", figures), Localize.I.Get($"MatchResultNext{way}")), (loss.Fact, loss.Way));
    }

    /// Whoever was strong enough, or drew, doesn't hear that she should train, but what to do in the match.
    [Theory]
    [InlineData(12, 6, 8, 0, "12", 21101)]
    [InlineData(6, 10, 8, 0, "10", 21101)]
    [InlineData(6, 6, 15, 0, "15", 23101)]
    [InlineData(6, 6, 8, 4, "5", 23501)]
    [InlineData(6, 6, 15, 0, "15", 22101)] // nothing else was ever promising
    [InlineData(8, 6, 8, 0, "8", 21101, 1)]
    [InlineData(8, 6, 8, 0, "8", 21101, 0, 500)]
    public void A_strong_team_hears_which_order_would_have_helped(int strikeouts, int left, int hitsAllowed, int byOne, string figure, int order,
        int behind = 4, int missing = -100)
    {
        _ = new TestHost();
        var loss = Usual with { Behind = behind, Short = missing, Strikeouts = strikeouts, LeftOnBase = left, HitsAllowed = hitsAllowed, Best = (5, byOne), Promising = [order] };
        Assert.Contains(figure, loss.Fact);
        Assert.Equal(Localize.I.Format("MatchResultNextOrder", Manager.Master.Tactic.Get(order)!.title), loss.Way);
    }

    [Fact]
    public void Neither_what_was_called_nor_what_never_promised_a_gain_is_advice()
    {
        _ = new TestHost();
        const int contact = 21101, betterContact = 21102, power = 21201, betterPower = 21202;
        var draw = Usual with { Behind = 0, Strikeouts = 12, Called = [betterContact], Promising = [contact, betterPower] };
        Assert.Contains(Manager.Master.Tactic.Get(power)!.title, draw.Way);
        Assert.All([draw with { Called = [contact, power] }, draw with { Promising = [contact] }],
            loss => Assert.Equal(Localize.I.Get("MatchResultNextAgain"), loss.Way));
    }

    [Theory]
    [InlineData(0, 22101, 0, true)]
    [InlineData(500, 22101, 0, false)]     // training helps more
    [InlineData(0, 0, 0, false)]           // it never came up
    [InlineData(0, 22101, 22102, false)]   // she has tried it
    public void What_the_scouting_notes_advise_comes_first(int missing, int promising, int called, bool isAdvised)
    {
        _ = new TestHost();
        var loss = Usual with { Strikeouts = 12, Short = missing, Scouted = TacticGroup.Steal, Promising = [21101, promising], Called = [called] };
        Assert.Equal(isAdvised, loss.Way == Localize.I.Format("MatchResultNextScouted", Manager.Master.Tactic.Get(22101)!.title));
    }
}
