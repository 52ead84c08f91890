using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene.MatchSetting;

namespace Quorvin.Workbench.Baseball;

/// Plays matches with the player's questions, and counts how often the choice matters: when none of
/// the useful orders is best for a single run, for a big inning and in its price.
sealed class Choices
{
    // In percent of the chance to win: how much one remaining point may still bring later.
    const double WorthOfEnergy = 0.5;

    // On the first evening, after a week, and after a month.
    static readonly School[] Schools =
    [
        new("day 1", [21101, 21201, 21401, 22101, 22201, 23101, 23201, 23301, 24101, 24201, 24301, 25101, 25201, 25301, 26101]),
        new("day 8", [21102, 21202, 21301, 21401, 21501, 21601, 22101, 22201, 23101, 23201, 23301, 23501, 23601, 24101, 24201, 24301,
            24401, 25101, 25201, 25301, 25401, 26101]),
        new("day 25", [21103, 21203, 21302, 21402, 21502, 21602, 22102, 22202, 23102, 23202, 23302, 23501, 23602, 24102, 24202, 24302,
            24402, 25101, 25201, 25301, 25401, 26102]),
    ];

    readonly Exhibition exhibition = new();
    readonly int scouted;
    readonly Measure[] measures;
    readonly Spender[] spenders;

    /// The margin of each match, and its result if it is skipped.
    readonly List<int> led = [], alone = [];

    sealed record School(string Name, int[] Playbook);

    /// <param name="scouted">The group of the order in the notes on the opponent, or 0.</param>
    Choices(int scouted)
    {
        this.scouted = scouted;
        measures =
        [
            new StopCounts(), new PriceCounts(), new MomentumCounts(), new QuestionCounts(), new DuelCounts(), new EnergyCounts(),
            .. scouted == 0 ? Array.Empty<Measure>() : [new AdviceCounts(scouted)], new AimCounts(), new ChanceCounts(),
        ];
        spenders =
        [
            new("highest, one run", offer => offer.Gain), new("highest, two runs", offer => offer.BigGain),
            new("who thinks", offer => offer.Brings?.Big == null ? offer.Gain : (int)(offer.Brings.Worth * 100)), new("the dearest", offer => offer.Order.Cost),
            new("the middle", 0.5), new("the right end", 0.9),
            .. scouted == 0 ? Array.Empty<Spender>()
                : [new("what they name", offer => offer.IsFor(scouted) ? int.MaxValue : offer.Brings?.Main.Gain)],
        ];
    }

    /// <param name="isDetailed">Also prints each single choice.</param>
    public static int Print(int matches, bool isDetailed, int scouted = 0)
    {
        var choices = new Choices(scouted);
        foreach (var school in Schools)
            for (int seed = 1; seed <= matches; seed++) choices.PlayAllWays(seed, school);
        if (isDetailed)
            foreach (var measure in choices.measures) measure.Tell();
        foreach (var measure in choices.measures) measure.Report();
        Console.WriteLine($"with these orders  {choices.led.Leads()}");
        Console.WriteLine($"only the result    {choices.alone.Leads()}");
        foreach (var spender in choices.spenders) spender.Report();
        return 0;
    }

    void PlayAllWays(int seed, School school)
    {
        led.Add(Play(Begin(seed, school), school));
        alone.Add(PlayAlone(Begin(seed, school)));
        foreach (var spender in spenders) spender.Play(Begin(seed, school));
    }

    Game Begin(int seed, School school)
    {
        int own = seed * 7 % exhibition.Schools.Length;
        var start = exhibition.Start(seed, own, (own + 1) % exhibition.Schools.Length, school.Playbook);
        start.tactics = [.. start.tactics.Select(order => order.groupId == scouted ? order.Advised() : order)];
        return Exhibition.PlayBall(start);
    }

    int Play(Game game, School school)
    {
        var match = new SkippersMatch(game);
        match.LeaveToBench();
        while (match.GoToBat() is { } atBat)
        {
            foreach (var measure in measures) measure.Look(atBat, school.Name);
            if (atBat.IsAsked)
                match.Ask(() =>
                {
                    AutoMatchSimulator.SetInitialOperation();
                    var menu = OrderMenu.ForAll();
                    foreach (var measure in measures) measure.Weigh(atBat, school.Name, menu);
                    return Best(menu.Payable, atBat.Moment);
                });
            match.Play();
            foreach (var measure in measures) measure.Follow(atBat, match);
            match.GoOn();
        }
        foreach (var measure in measures) measure.End();
        return match.Lead;
    }

    /// The card that is worth its price at the moment. Null to save the energy. In the last half, there is nothing to save for.
    static Tactics? Best(IEnumerable<OrderOffer> offers, MatchMoment moment)
    {
        var best = offers.Where(offer => offer is { Gain: > 0, Order.Substitution: false, Brings: not null } && WorthOf(offer) > 0).MaxBy(WorthOf);
        best?.Ride(Match.Game.Sequence.Data.GetCurrentTide()[0].CanOperateTidalTactics());
        return best?.Order;

        double WorthOf(OrderOffer offer) => offer.Brings!.Worth - (moment.MayEnd ? 0 : offer.Order.Cost * WorthOfEnergy);
    }

    /// Plays like the game does when the player skips the match.
    static int PlayAlone(Game game)
    {
        var match = new SkippersMatch(game);
        match.LeaveToBench();
        game.LogicCore.AskAboutRelief(isAsked: false, isAlone: true);
        while (!game.LogicCore.IsGameSet())
        {
            game.LogicCore.CurrentInning().BeforeAtBat();
            TeamRelief.Send();
            match.Play();
            match.GoOn();
        }
        return match.Lead;
    }
}
