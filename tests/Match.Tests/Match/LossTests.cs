using Quorvin.Scene.MatchResult;

namespace Quorvin.Match;

/// What the captain says after a lost match.
public sealed class LossTests : IDisposable
{
    static readonly Loss Usual = new() { Behind = 4, Short = 500, Hits = 7, Strikeouts = 6, LeftOnBase = 6, HitsAllowed = 8 };

    public static readonly TheoryData<Loss, string, object[], bool?> Cases = new()
    {
        { Usual with { Strikeouts = 12 }, "Strikeouts", [12], false },
        { Usual with { Strikeouts = 12, Gap = 0.25 }, "Stronger", [], null },
        { Usual with { Gap = 0.25, RunsOffTired = 6, TiredSince = 7, Promising = [25301] }, "Tired", [7], null },
        { Usual with { Short = 0, RunsOffTired = 6, TiredSince = 7 }, "NoRelief", [7], true },
        { Usual with { LeftOnBase = 10, Energy = 3 }, "LeftOnBase", [10], false },
        { Usual with { LeftOnBase = 10, Energy = 14, Declined = 3 }, "Energy", [10, 14], null },
        { Usual with { LeftOnBase = 10, Energy = 14 }, "LeftOnBase", [10], false },
        { Usual with { HitsAllowed = 15 }, "Hits", [15], true },
        { Usual with { Hits = 0 }, "FewHits", [0], false },
        { Usual with { Behind = 1 }, "Close", [], null },
        { Usual with { Behind = 1, Strikeouts = 12 }, "Strikeouts", [12], false },
        { Usual with { Strikeouts = 12, CanTrain = pitchers => pitchers == true }, "StrikeoutsScout", [12], false },
        { Usual with { Behind = 1, CanTrain = _ => false }, "Close", [], null },
    };

    public void Dispose() => Player.Clear();

    [Theory, MemberData(nameof(Cases))]
    public void The_captain_names_what_weighed_most_and_whom_to_train(Loss loss, string reason, object[] figures, bool? trainsPitchers)
    {
        _ = new TestHost();
        Assert.Equal((Localize.I.Format($"MatchResultLost{reason}", figures), trainsPitchers), (loss.Words, loss.TrainsPitchers));
    }

    /// Whoever was strong enough, or drew, doesn't hear that she should train, but what to do in the match.
    [Theory]
    [InlineData(12, 6, 8, 0, "12", 21101)]
    [InlineData(6, 10, 8, 0, "10", 21101)]
    [InlineData(6, 6, 15, 0, "15", 23101)]
    [InlineData(6, 6, 8, 4, "5", 23501)]
    [InlineData(8, 6, 8, 0, "8", 21101, 1)]
    [InlineData(8, 6, 8, 0, "8", 21101, 0, 500)]
    public void A_strong_team_hears_which_order_would_have_helped(int strikeouts, int left, int hitsAllowed, int byOne, string figure, int order,
        int behind = 4, int missing = -100)
    {
        _ = new TestHost();
        var loss = Usual with { Behind = behind, Short = missing, Strikeouts = strikeouts, LeftOnBase = left, HitsAllowed = hitsAllowed, Best = (5, byOne), Promising = [order] };
        Assert.Contains(figure, loss.Words);
        Assert.Contains(Manager.Master.Tactic.Get(order)!.title, loss.Words);
    }

    [Fact]
    public void Neither_what_was_called_nor_what_never_promised_a_gain_is_advice()
    {
        _ = new TestHost();
        const int contact = 21101, betterContact = 21102, power = 21201, betterPower = 21202;
        var draw = Usual with { Behind = 0, Strikeouts = 12, Called = [betterContact], Promising = [contact, betterPower] };
        Assert.Contains(Manager.Master.Tactic.Get(power)!.title, draw.Words);
        Assert.All([draw with { Called = [contact, power] }, draw with { Promising = [contact] }],
            loss => Assert.Equal(Localize.I.Get("MatchResultLostOrdersCalled"), loss.Words));
    }
}
