/*
 * Checks how a lost match is explained: the reason, an optional tip and the kind of player to
 * scout. The tests start from one ordinary defeat, change a few of its properties with record
 * copies, and compare the texts that Loss derives from them with localized texts looked up by key.
 * Promised chances are built by two small helpers. Each test creates a TestHost before it reads
 * texts or master data, and the shared Player state is cleared after each case.
 */
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scene.MatchResult;

namespace Quorvin.Match;

/// The captain's comment on a defeat.
public sealed class LossTests : IDisposable
{
    /// <summary>
    /// Contact and BetterContact are two levels of one order, so calling either rules out advice to
    /// play the other.
    /// </summary>
    const int Contact = 21101, BetterContact = 21102, Power = 21201, Steal = 22101, Relief = 25301;

    /// <summary>
    /// Static fields are initialized from top to bottom, so these must stay above Usual and Cases,
    /// which read them.
    /// </summary>
    static readonly TurningHalf Theirs = new(4, IsOwn: false, Runs: 3, LeftOnBase: 1), Ours = new(6, IsOwn: true, Runs: 0, LeftOnBase: 3);
    /// <summary>
    /// The baseline for every case. What a case doesn't mention keeps its value from here, so a
    /// change to Behind or Short shifts the expected results of many rows.
    /// </summary>
    static readonly Loss Usual = new() { Behind = 4, Short = 500, Turn = Theirs };

    /// The reason, what the player can do better if that could have turned the match, and whom the team needs.
    public static readonly TheoryData<Loss, string, object[], string?, string> Cases = new()
    {
        { Usual, "Runs", [4, 3], null, "Pitchers" },
        { Usual with { Turn = Theirs with { IsByWalked = true } }, "Walked", [4, 3], null, "Pitchers" },
        { Usual with { Turn = Theirs with { IsByWalked = true, IsWalkOff = true } }, "WalkOff", [], null, "Pitchers" },
        { Usual with { Turn = Ours }, "LeftOnBase", [6, 3, "回裏"], null, "Hitters" },
        { Usual with { Turn = Ours with { LeftOnBase = 0 } }, "Quiet", [6, 0, "回裏"], null, "Hitters" },
        { Usual with { Gap = 0.25 }, "Short", [500], null, "" },
        { Usual with { Gap = 0.25, Short = null }, "Stronger", [25], null, "" },
        { Usual with { Gap = 0.25, Behind = 1 }, "Runs", [4, 3], null, "Pitchers" },
        { Usual with { RunsOffTired = 6, TiredSince = 7 }, "Tired", [7], null, "Pitchers" },
        { Usual with { RunsOffTired = 6, TiredSince = 7, Promises = Promising((Relief, 0)) }, "Tired", [7], "Relief", "Pitchers" },
        { Usual with { RunsOffTired = 6, TiredSince = 7, RelievesLate = true }, "Tired", [7], "Relief", "Pitchers" },
        { Usual with { RunsOffTired = 2, TiredSince = 9 }, "Runs", [4, 3], null, "Pitchers" },
        { Usual with { Behind = 1, BigInning = 3, RunsOffTired = 2, TiredSince = 4, Promises = Promising((Relief, 0)) }, "Runs", [4, 3], "Relief", "Pitchers" },
        { Usual with { Short = 0, Called = [Contact] }, "Runs", [4, 3], null, "Pitchers" }, // there was no other possible order
        { Usual with { Given = new(OnErrors: 4, OnWalks: 3) }, "Errors", [4], null, "Fielders" },
        { Usual with { Given = new(OnErrors: 3, OnWalks: 0) }, "Runs", [4, 3], null, "Pitchers" }, // the match would have been lost without them
        { Usual with { Behind = 1, Given = new(OnErrors: 1, OnWalks: 0), Promises = Promising((Power, 9)) }, "Errors", [1], null, "Fielders" },
        { Usual with { Behind = 1, Given = new(OnErrors: 1, OnWalks: 2), BigInning = 2 }, "Walks", [2], null, "Pitchers" },
        { Usual with { Behind = 2, Given = new(OnErrors: 0, OnWalks: 2), BigInning = 4 }, "Runs", [4, 3], null, "Pitchers" },
        { Usual with { RunsOffTired = 5, TiredSince = 7, Given = new(OnErrors: 4, OnWalks: 4) }, "Tired", [7], null, "Pitchers" },
        { Usual with { HasScored = false, Turn = Ours, RunsOffTired = 6, Given = new(OnErrors: 4, OnWalks: 4) }, "LeftOnBase", [6, 3, "回裏"], null, "Hitters" },
        { Usual with { RunsOffWeak = 13, HitsAllowed = 23 }, "WeakArms", [23], null, "Pitchers" },
        { Usual with { RunsOffWeak = 13, HitsAllowed = 23, RunsOffTired = 6, TiredSince = 7 }, "Tired", [7], null, "Pitchers" },
        { Usual with { HasScored = false, Turn = Ours, RunsOffWeak = 4, HitsAllowed = 8, IsGoalMissed = true }, "WeakArms", [8], null, "Pitchers" },
        { Usual with { RunsOffWeak = 5, HitsAllowed = 9 }, "Runs", [4, 3], null, "Pitchers" }, // that can happen to any pitcher
        { Usual with { Turn = Ours, WeakBat = (new(), 4) }, "WeakBat", [null!, 4], null, "Hitters" },
    };

    /// <summary>
    /// xUnit disposes the instance after each case, and Player is static, so its state would
    /// otherwise reach the next test.
    /// </summary>
    public void Dispose() => Player.Clear();

    /// <summary>
    /// Notes each card for the eighth inning. A tip about a card therefore needs a deciding half in
    /// that inning too.
    /// </summary>
    static OrderPromises Promising(params (int Order, int Gain)[] cards)
    {
        var promises = new OrderPromises();
        foreach (var (order, gain) in cards) promises.Note(order, inning: 8, Tying(gain));
        return promises;
    }

    /// <summary>
    /// Only the difference counts for the tests: a gain of 9 makes a chance that rises from 30 to
    /// 39.
    /// </summary>
    static AimChance Tying(int gain) => new(new("MatchOutlookCatchUp", 1), 30, 30 + gain);

    /// <summary>
    /// The rows hold key endings and figures instead of finished texts, because they are built
    /// before the test body has created its host.
    /// </summary>
    [Theory, MemberData(nameof(Cases))]
    public void The_captain_names_what_turned_it_and_what_to_do(Loss loss, string reason, object[] figures, string? tip, string wanted)
    {
        _ = new TestHost();
        // "Tired" with 7 and the tip "Relief" expects MatchResultLostTired formatted with 7, and
        // MatchResultNextRelief. A null tip demands that Tip is null.
        Assert.Equal((Localize.I.Format($"MatchResultLost{reason}", figures), tip == null ? null : Localize.I.Get($"MatchResultNext{tip}"),
            Localize.I.Get($"MatchResultNextScout{wanted}")),
            (loss.Fact, loss.Tip, loss.Wanted));
    }

    /// If the match was close enough, she mentions the card with the best chance in the deciding half, unless that order was
    /// given at any of its levels.
    [Fact]
    public void Only_a_card_that_promised_much_there_is_advice()
    {
        _ = new TestHost();
        // Contact promises the most with 12 but was called at its other level. That leaves Power,
        // whose 9 beats the 7 of Steal, though its 5 alone would not.
        var near = Usual with { Behind = 1, Turn = Ours with { Inning = 8 }, Called = [BetterContact],
            Promises = Promising((Contact, 12), (Power, 5), (Power, 9), (Steal, 7)) };
        Assert.Equal(Localize.I.Format("MatchResultNextOrder", Manager.Master.Tactic.Get(Power)!.title), near.Tip);
        // A gain of 3 is too little to recommend a card.
        Assert.Null((near with { Promises = Promising((Steal, 3)) }).Tip);
        // This half is in the sixth inning, but the promises were noted for the eighth.
        Assert.Null((near with { Turn = Ours }).Tip);
        Assert.Null((near with { Behind = 4 }).Tip);
    }

    [Fact]
    public void Energy_that_was_left_over_and_what_the_scouts_advise_are_named()
    {
        _ = new TestHost();
        // The gain of 3 earns no card tip, so the 14 energy left over is named. The promise and
        // Last both point to the eighth inning.
        var near = Usual with { Behind = 1, Called = [Contact], Energy = 14, Promises = Promising((Steal, 3)), Last = (8, true) };
        Assert.Equal(Localize.I.Format("MatchResultNextEnergy", 14), near.Tip);
        Assert.Null((near with { Last = (9, true) }).Tip); // the energy was saved for a half in which the player wasn't asked
        Assert.Equal(Localize.I.Get("MatchResultNextSpare"), (near with { Energy = 2, HasRunDry = true }).Tip);
        // The 14 energy is still there, but without calls or promises the scouted group decides,
        // and its tip carries the title of the order Steal.
        Assert.Equal(Localize.I.Format("MatchResultNextScouted", Manager.Master.Tactic.Get(Steal)!.title),
            (near with { Called = [], Promises = new(), Scouted = TacticGroup.Steal }).Tip);
    }
}
