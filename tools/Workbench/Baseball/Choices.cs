using System.Globalization;
using Quorvin.Manager;
using Quorvin.Match;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchSetting;

namespace Quorvin.Workbench.Baseball;

/// Plays matches as a skipper is asked in them, and counts where her choice is one: of the orders that help
/// none is as good as all others for one run, for a big inning and in its price.
sealed class Choices
{
    const int Clear = 5, Near = 2;

    // In percent of the chance to win: what one of it may still bring later.
    const double WorthOfEnergy = 0.35;

    // On her first evening, and after a week and a month.
    static readonly School[] Schools =
    [
        new("day 1", [21101, 21201, 21401, 22101, 22201, 23101, 23201, 23301, 24101, 24201, 24301, 25101, 25201, 25301, 26101]),
        new("day 8", [21102, 21202, 21301, 21401, 21501, 21601, 22101, 22201, 23101, 23201, 23301, 23501, 23601, 24101, 24201, 24301, 24401, 25101, 25201, 25301, 25401, 26101]),
        new("day 25", [21103, 21203, 21302, 21402, 21502, 21602, 22102, 22202, 23102, 23202, 23302, 23501, 23602, 24102, 24202, 24302, 24402, 25101, 25201, 25301, 25401, 26102]),
    ];

    readonly Exhibition exhibition = new();
    int scouted;
    readonly List<Stop> stops = [];
    readonly List<int> led = [], alone = [], asked = [];

    /// How often those were asked whose match was close before its last inning, and how often in its last two.
    readonly List<(int All, int Late)> close = [];

    /// The great chances of either side at which an order helps, and whether she was asked.
    readonly List<(string School, bool IsLate, bool IsAsked)> chances = [];

    /// Of each match: its duels, and the most innings in a row of a match still open that went by without a question.
    readonly List<(int Duels, double Quiet, bool IsClose)> paces = [];

    /// The matches in which a question has offered what the scouting notes name.
    readonly HashSet<int> advised = [];

    /// How many questions came in the innings 4 to 7 of matches that were still open then.
    readonly List<int> middle = [];

    /// Each half from the seventh inning on in which somebody gets on base while three runs or less decide, and why she wasn't asked there.
    readonly Dictionary<(int Match, int Half), string> tense = [];

    /// At each question, whether more would be lost, and whether a card is too dear.
    readonly List<(int Left, bool IsFull, bool IsShort)> energy = [];

    /// The turning points at which something would help, and nothing can be paid: by who asks what a moment is worth, and by who spends all.
    int beyondMeans, beyondSpenders;

    /// What riding the momentum would gain at each stop, in percent; null where it isn't open.
    readonly List<int?> rides = [];

    /// Of each match in which she always takes the highest number: how it ended, and the first inning in which her energy was too little for it.
    readonly List<(int Lead, int ShortFrom)> greedy = [], dearest = [];

    sealed record School(string Name, int[] Playbook);

    /// <param name="IsChange">It also costs a player, whom no price tells.</param>
    /// <param name="Gain">For the aim that the score asks for.</param>
    sealed record Card(int Order, int Cost, bool IsChange, int Gain, int[] Gains)
    {
        public bool IsAsGoodAs(Card other) => Cost <= other.Cost && Gains.Zip(other.Gains).All(gain => gain.First >= gain.Second);
    }

    sealed record Stop(string Playbook, bool Bats, int Inning, string Moment, Card[] Cards)
    {
        public string Side => Bats ? "bat" : "field";
        public bool IsLate => Inning >= MatchCommon.LateInning;

        /// What a good skipper would choose.
        public Card? Worthiest => Helpful.MaxBy(card => card.Gains.Average() - card.Cost);

        public Card Best(int aim) => Cards.MaxBy(card => (card.Gains[aim], -card.Cost))!;
        Card[] Helpful => Array.FindAll(Cards, card => !card.IsChange && card.Gains.Max() > 0);

        /// The one that brings most of what the score asks for.
        public Card? Top => Cards.Where(card => !card.IsChange).MaxBy(card => card.Gain);

        public bool HasOne => Cards.Count(card => !card.IsChange) < 2;

        /// The highest price tells the highest number.
        public bool IsDearestBest => !HasOne && Cards.Where(card => !card.IsChange).OrderByDescending(card => card.Cost).ToArray() is [var dearest, var next, ..]
            && dearest.Cost > next.Cost && Cards.All(card => card.Gain <= dearest.Gain);
        public bool IsSolved => Helpful.Length == 0 || Helpful.Any(card => Helpful.All(card.IsAsGoodAs));
        public bool HasOneBest => Cards[0].Gains.Length > 1 && Best(0) == Best(1) && Best(0).Gains.Min() > 0;

        /// The best for one aim is clearly worse for the other.
        public bool IsClear => Cards[0].Gains.Length > 1 && Enumerable.Range(0, 2).Any(aim => Best(aim).Gains[aim] - Best(1 - aim).Gains[aim] >= Clear);

        public bool IsOneBestCheap => HasOneBest && !Best(0).IsChange && Cards.Any(card => card.Gains.Max() > 0 && card.Cost > Best(0).Cost);
    }

    /// <param name="scouted">The group of the order that the scouting notes name, or 0.</param>
    public static int Print(int matches, bool isDetailed, int scouted = 0)
    {
        var choices = new Choices { scouted = scouted };
        foreach (var school in Schools)
            for (int seed = 1; seed <= matches; seed++)
            {
                choices.led.Add(choices.Play(seed, school));
                choices.alone.Add(PlayAlone(choices.Begin(seed, school)));
                choices.greedy.Add(choices.PlayGreedily(choices.Begin(seed, school), offer => offer.Brings?.Main.Gain));
                choices.dearest.Add(choices.PlayGreedily(choices.Begin(seed, school), offer => offer.Order.Cost));
            }
        if (isDetailed) choices.Tell();
        foreach (var group in choices.stops.GroupBy(stop => (stop.Playbook, stop.Side, stop.IsLate)).OrderBy(group => group.Key))
            Print($"{group.Key.Playbook} {group.Key.Side,-5} {(group.Key.IsLate ? "late " : "early")}", [.. group]);
        Print("all", choices.stops);
        Console.WriteLine("       order  offered  one run  big inning  worthiest, in percent  brings most where offered, and of all");
        foreach (var side in choices.stops.Where(stop => stop.Cards[0].Gains.Length > 1).GroupBy(stop => (stop.Playbook, stop.Bats)).OrderBy(side => side.Key))
            foreach (var order in side.SelectMany(stop => stop.Cards).GroupBy(card => card.Order).OrderBy(order => order.Key))
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                    $"{side.Key.Playbook,-6}  {order.Key}  {order.Count(),7}  {order.Average(card => card.Gains[0]),7:+0.0;-0.0}  {order.Average(card => card.Gains[1]),10:+0.0;-0.0}  {side.Average(stop => stop.Worthiest?.Order == order.Key ? 100.0 : 0),9:0}  {side.Count(stop => stop.Top?.Order == order.Key) * 100.0 / order.Count(),22:0}  {side.Average(stop => stop.Top?.Order == order.Key ? 100.0 : 0),8:0}"));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"momentum open at {choices.rides.Average(gain => gain == null ? 0 : 100.0):0} % of the stops, worth it at {choices.rides.Average(gain => gain > 0 ? 100.0 : 0):0} %, {choices.rides.Count(gain => gain > 0) / (double)choices.asked.Count:0.0} times a match, for {choices.rides.Where(gain => gain > 0).Average():0.0} percent"));
        Print("with these orders", choices.led);
        Print("only the result", choices.alone);
        Print("the highest number", [.. choices.greedy.Select(match => match.Lead)]);
        Print("the dearest", [.. choices.dearest.Select(match => match.Lead)]);
        Console.WriteLine($"who takes the highest number has too little energy for it from inning: {string.Join(", ", choices.greedy.CountBy(match => match.ShortFrom).OrderBy(group => group.Key).Select(group => $"{(group.Key > MatchCommon.InningMax ? "never" : group.Key)} {group.Value}"))}");
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"asked {choices.asked.Average():0.0} times a match, {choices.asked.Min()} to {choices.asked.Max()}: {string.Join(' ', choices.asked.Order())}"));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"close matches: asked {choices.close.Average(match => match.All):0.0} times, {choices.close.Min(match => match.All)} to {choices.close.Max(match => match.All)}; {choices.close.Count(match => match.Late == 0)} of {choices.close.Count} not in the last two innings"));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"duels {choices.paces.Average(match => match.Duels):0.0} a match, none in {choices.paces.Count(match => match.Duels == 0)}, of them close {choices.paces.Count(match => match is { Duels: 0, IsClose: true })}; longest quiet {choices.paces.Average(match => match.Quiet):0.0} innings, more than two in {choices.paces.Count(match => match.Quiet > 2)}"));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"innings 4 to 7 of open matches: asked {choices.middle.Average():0.0} times: {string.Join(' ', choices.middle.CountBy(times => times).OrderBy(group => group.Key).Select(group => $"{group.Key}:{group.Value}"))}"));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"energy at a question {choices.energy.Average(energy => energy.Left):0.0}, full at {choices.energy.Average(energy => energy.IsFull ? 100.0 : 0):0} %, too little for a card at {choices.energy.Average(energy => energy.IsShort ? 100.0 : 0):0} %; {choices.beyondMeans / (double)choices.asked.Count:0.0} turning points a match at which nothing can be paid, {choices.beyondSpenders / 2.0 / choices.asked.Count:0.0} for who always takes the highest number or the dearest"));
        if (choices.scouted != 0) Console.WriteLine($"what the notes name is offered in {choices.advised.Count} of {choices.asked.Count} matches");
        Console.WriteLine($"late close halves with runners: {string.Join(", ", choices.tense.Values.CountBy(why => why).OrderByDescending(group => group.Value).Select(group => $"{group.Key} {group.Value}"))}");
        foreach (var group in choices.chances.GroupBy(chance => (chance.School, chance.IsLate)).OrderBy(group => group.Key))
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{group.Key.School,-6} {(group.Key.IsLate ? "late " : "early")} {group.Count() / (double)matches:0.0} great chances a match at which an order helps, asked at {group.Average(chance => chance.IsAsked ? 100.0 : 0):0} %"));
        return 0;
    }

    static void Print(string name, List<int> leads) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
        $"{name,-17} won {leads.Count(lead => lead > 0)}, lost {leads.Count(lead => lead < 0)}, lead {leads.Average():+0.00;-0.00}"));

    static void Print(string name, IReadOnlyCollection<Stop> stops)
    {
        string Share(Func<Stop, bool> counts) => stops.Average(stop => counts(stop) ? 100.0 : 0).ToString("0", CultureInfo.InvariantCulture) + " %";
        Console.WriteLine($"{name,-17} {stops.Count,4} stops, a choice {Share(stop => !stop.IsSolved)}, one card best for both {Share(stop => stop.HasOneBest)}, and not the dearest "
            + $"{Share(stop => stop.IsOneBestCheap)}, clear {Share(stop => stop.IsClear)}, cards {stops.Average(stop => stop.Cards.Length):0.0}, "
            + $"only one {Share(stop => stop.Cards.Length < 2)} (besides changes {Share(stop => stop.HasOne)}), the dearest gains most {Share(stop => stop.IsDearestBest)}");
    }

    void Tell()
    {
        foreach (var stop in stops)
            Console.WriteLine($"{stop.Playbook} {stop.Side} {stop.Moment} {(stop.IsSolved ? "solved" : "choice")}  "
                + string.Join("  ", stop.Cards.Select(card => $"{card.Order}({card.Cost}) {string.Join("/", card.Gains.Select(gain => gain.ToString("+0;-0;0", CultureInfo.InvariantCulture)))}")));
    }

    int Play(int seed, School school)
    {
        var match = Begin(seed, school);
        var (core, pace, duels) = (match.LogicCore, new StopPace(), new DuelPace());
        core.CurrentInning().BeforeAtBat();
        AutoMatchSimulator.SetInitialOperation();
        int times = 0, late = 0, amid = 0, lastHalf = -1, quiet = 0;
        bool isClose = false, isOpen = false;
        while (!core.IsGameSet())
        {
            core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            var now = Context.AtBat.AfterGameSituation;
            int inning = core.CurrentInning().inningNumber.current, half = inning * 2 - (core.Simulator!.OnTop() ? 2 : 1);
            var moment = new MatchMoment(now, half);
            core.AskAboutRelief(match.stopSetting.AsksAboutRelief(moment));
            bool isDuel = duels.IsDue;
            if (isDuel) duels.Play();
            bool isDue = isDuel || pace.IsDue(match.stopSetting, half);
            if (moment.IsLateAndNear && tense.GetValueOrDefault((asked.Count, half)) != "asked")
                tense[(asked.Count, half)] = isDue ? "asked" : OrderMenu.ForAll() switch { { HasChoice: true } => "passed over", { IsBeyondMeans: true } => "nothing to pay", _ => "nothing helps" };
            if (isDue && inning is > 3 and <= MatchCommon.LateInning) amid++;
            if (inning == MatchCommon.LateInning) isOpen = moment.IsOpen;
            if (inning < MatchCommon.InningMax) isClose = now.PointDiff <= Near;
            if (isDue)
            {
                (times, late, lastHalf) = (times + 1, late + (inning > MatchCommon.LateInning ? 1 : 0), half);
                energy.Add((core.RemainCost, core.WastesEnergy, Array.Exists(OrderMenu.ForPlay().Offers, offer => !offer.Order.EnoughCost)));
            }
            else if (moment.IsOpen) quiet = Math.Max(quiet, half - lastHalf - 1);
            if (moment.IsTurningPoint && OrderMenu.ForPlay().HasChoice) chances.Add((school.Name, inning >= MatchCommon.LateInning, isDue));
            if (moment.IsTurningPoint && OrderMenu.ForAll().IsBeyondMeans) beyondMeans++;
            if (isDue) pace.Ask(half);
            if (isDue && MatchStopSetting.IsAboutRelief)
            {
                if (LuaHelper.IsRelieverBetter(core.Simulator) && LogicCore.GetValidTactics().Find(order => order.ToPitcher() && order.Substitution) is { } relief)
                    core.OperateTactics(relief.Id, [LuaHelper.GetReliever(core.Simulator)]);
            }
            else if (isDue)
            {
                AutoMatchSimulator.SetInitialOperation();
                if (Look(school.Name, now, inning, moment) is { } order) core.Operate(order);
            }
            AutoMatchSimulator.GenerateAtBat();
            core.FinishInning();
        }
        asked.Add(times);
        if (isOpen) middle.Add(amid);
        paces.Add((duels.Played.Count, quiet / 2.0, isClose));
        if (isClose) close.Add((times, late));
        return LeadIn(match);
    }

    /// As the game does it when she only wants the result.
    static int PlayAlone(Game match)
    {
        match.LogicCore.CurrentInning().BeforeAtBat();
        AutoMatchSimulator.SetInitialOperation();
        match.LogicCore.AskAboutRelief(isAsked: false, isAlone: true);
        while (!match.LogicCore.IsGameSet())
        {
            AutoMatchSimulator.GenerateAtBat();
            match.LogicCore.FinishInning();
        }
        return LeadIn(match);
    }

    (int Lead, int ShortFrom) PlayGreedily(Game match, Func<OrderOffer, int?> looksFor)
    {
        var (core, pace, duels, shortFrom) = (match.LogicCore, new StopPace(), new DuelPace(), MatchCommon.InningMax + 1);
        while (!core.IsGameSet())
        {
            core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            int inning = core.CurrentInning().inningNumber.current, half = inning * 2 - (core.Simulator!.OnTop() ? 2 : 1);
            bool isDuel = duels.IsDue;
            if (isDuel) duels.Play();
            bool isDue = isDuel || pace.IsDue(match.stopSetting, half);
            if (new MatchMoment(Context.AtBat.AfterGameSituation, half).IsTurningPoint && OrderMenu.ForAll().IsBeyondMeans) beyondSpenders++;
            // Without energy she isn't asked at all.
            if (isDue || new MatchMoment(Context.AtBat.AfterGameSituation, half).IsTurningPoint)
            {
                var now = new AtBatOutlook();
                if (LogicCore.GetValidTactics().Where(order => order is { IsLeftToBench: false, Substitution: false }).MaxBy(order => now.Of(order)?.Main.Gain) is { EnoughCost: false })
                    shortFrom = Math.Min(shortFrom, inning);
            }
            if (isDue)
            {
                pace.Ask(half);
                var menu = OrderMenu.ForPlay();
                if (menu.Payable.MaxBy(looksFor) is { Order: var order }) core.Operate(order);
            }
            AutoMatchSimulator.GenerateAtBat();
            core.FinishInning();
        }
        return (LeadIn(match), shortFrom);
    }

    static int LeadIn(Game match) => match.LogicCore.Simulator!.PlayerTeam().score - match.LogicCore.Simulator.OpponentTeam().score;

    static string MomentOf(Match.Data.GameSituation now, int inning) =>
        $"{inning} {now.playerScore}-{now.rivalScore} {now.baseSituation.Taken} {now.outCount} energy {Context.LogicCore.RemainCost}";

    /// <returns>What a good skipper would choose.</returns>
    Tactics? Look(string playbook, Match.Data.GameSituation now, int inning, MatchMoment moment)
    {
        var menu = OrderMenu.ForAll();
        int[] offered = [.. menu.Offers.Select(offer => offer.Order.MasterTactic!.groupId)];
        Context.GameData!.ShownOrders.Note(offered);
        if (offered.Contains(scouted)) advised.Add(asked.Count);
        rides.Add(Match.Game.Sequence.Data.GetCurrentTide()[0].CanOperateTidalTactics() ? menu.GainByTide ?? 0 : null);
        OrderOffer[] open = [.. menu.Payable.Where(offer => offer.Brings != null)];
        if (open.Length == 0) return null;
        stops.Add(new(playbook, now.isPlayerTurn, inning, MomentOf(now, inning),
            [.. open.Select(offer => new Card(offer.Order.MasterTactic!.groupId, offer.Order.Cost, offer.Order.Substitution, offer.Brings!.Main.Gain, [.. offer.Brings!.Aims.Select(aim => aim.Gain)]))]));
        return Best(open, moment);
    }

    /// The one that is worth its price in this moment. Where none is, she saves her energy; and nothing is left to save for in the last half.
    static Tactics? Best(IEnumerable<OrderOffer> offers, MatchMoment moment)
    {
        var best = offers.Where(offer => offer is { Gain: > 0, Order.Substitution: false } && WorthOf(offer) > 0).MaxBy(WorthOf);
        best?.Ride(Match.Game.Sequence.Data.GetCurrentTide()[0].CanOperateTidalTactics());
        return best?.Order;

        double WorthOf(OrderOffer offer) => offer.Brings!.Worth - (moment.IsInLastHalf ? 0 : offer.Order.Cost * WorthOfEnergy);
    }

    Game Begin(int seed, School school)
    {
        int own = seed * 7 % exhibition.Schools.Length;
        var start = exhibition.Start(seed, own, (own + 1) % exhibition.Schools.Length, school.Playbook);
        start.tactics = [.. start.tactics.Select(order => order with { scouted = order.groupId == scouted })];
        return Exhibition.PlayBall(start);
    }
}
