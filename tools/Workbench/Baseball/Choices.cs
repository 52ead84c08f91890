using Quorvin.Match;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene.MatchSetting;

namespace Quorvin.Workbench.Baseball;

/// Plays matches as a skipper is asked in them, and counts where her choice is one: of the orders that help
/// none is as good as all others for one run, for a big inning and in its price.
sealed partial class Choices
{
    // In percent of the chance to win: what one of it may still bring later.
    const double WorthOfEnergy = 0.5;

    // On her first evening, and after a week and a month.
    static readonly School[] Schools =
    [
        new("day 1", [21101, 21201, 21401, 22101, 22201, 23101, 23201, 23301, 24101, 24201, 24301, 25101, 25201, 25301, 26101]),
        new("day 8", [21102, 21202, 21301, 21401, 21501, 21601, 22101, 22201, 23101, 23201, 23301, 23501, 23601, 24101, 24201, 24301,
            24401, 25101, 25201, 25301, 25401, 26101]),
        new("day 25", [21103, 21203, 21302, 21402, 21502, 21602, 22102, 22202, 23102, 23202, 23302, 23501, 23602, 24102, 24202, 24302,
            24402, 25101, 25201, 25301, 25401, 26102]),
    ];

    // Runs.
    const int Rally = 3;

    readonly Exhibition exhibition = new();

    /// The group of the order that the scouting notes name, or 0.
    int scouted;

    readonly List<SkippersStop> stops = [];
    readonly List<int> led = [], alone = [], asked = [];

    /// How many questions came in each half before the seventh inning that had any.
    readonly List<int> inHalves = [];

    /// How often those were asked whose match was close before its last inning, and how often in its last two.
    readonly List<(int All, int Late)> close = [];

    /// The great chances of either side at which an order helps, and whether she was asked.
    readonly List<(string School, bool IsLate, bool IsAsked)> chances = [];

    /// Where the runners of a match within two runs stand, and whether she was asked there. The run that ties or takes the lead on third
    /// counts apart, and so does who may score late.
    readonly List<(string Where, bool IsAsked)> bases = [];

    /// How often those were asked from the seventh inning on whose match was no longer close.
    readonly List<int> clear = [];

    /// Of each match: its duels, and the most innings in a row that went by without a question.
    readonly List<(int Duels, double Quiet, bool IsClose)> paces = [];

    /// In each duel, how many tactics she can choose, and how many there are that help.
    readonly List<(int Cards, int Helpful)> duelCards = [];

    /// The innings of all duels.
    readonly List<int> duelInnings = [];

    /// In which inning of each match the first question at bat came.
    readonly List<int> firstAtBat = [];

    /// The matches in which a question has offered what the scouting notes name.
    readonly HashSet<int> advised = [];

    /// At each question at which it helps: how often the rivals have seen it, what it brings and the best other play, whether it lies among
    /// the cards, and is beaten by one of them that costs no more.
    readonly List<(int Seen, int Gain, int Other, bool IsCard, bool IsOutdone)> advice = [];

    /// Why each question came, and whether from the seventh inning on.
    readonly List<(string Why, bool IsLate)> reasons = [];

    /// How many questions came in the innings 4 to 7 of matches that were still open then.
    readonly List<int> middle = [];

    /// Each half from the seventh inning on in which somebody may score on a single in a close match, and why she wasn't asked there.
    readonly Dictionary<(int Match, int Half), string> tense = [];

    /// The halves in which the rivals score several runs, and whether she was asked there.
    readonly Dictionary<(int Match, int Half), bool> rallies = [];

    /// The late halves in which the lead has changed or been caught up, and why she wasn't asked there before that.
    readonly List<string> turns = [];

    /// The at-bats without a question on which much hangs, with all that would have helped.
    readonly List<string> silent = [];

    /// At each question, whether more would be lost, whether a card is too dear, and whether one takes much of it.
    readonly List<(int Left, bool IsFull, bool IsShort, bool HasDear)> energy = [];

    /// The turning points at which something would help, and nothing can be paid: by who asks what a moment is worth, and by who spends all.
    int beyondMeans, beyondSpenders;

    /// What riding the momentum would gain at each stop, in percent; null where it isn't open.
    readonly List<int?> rides = [];

    /// Of each match in which she always takes the highest number: how it ended, and the first inning in which her energy was too little for it.
    readonly List<(int Lead, int ShortFrom)> greedy = [], dearest = [];

    /// The same for who gives what the scouting notes name wherever she can.
    readonly List<int> trusting = [];

    sealed record School(string Name, int[] Playbook);

    /// How one match went for whoever is asked in it.
    sealed class Course
    {
        const int Near = 2;

        int lastHalf = -1, quietHalves;

        /// By half.
        public Dictionary<int, int> Questions { get; } = [];

        public int Duels { get; set; }
        public int Asked { get; private set; }
        public int AskedLate { get; private set; }
        public int AskedInTheMiddle { get; private set; }

        /// From the seventh inning on.
        public int AskedAtTheEnd { get; private set; }

        /// Before its last inning.
        public bool IsClose { get; private set; }

        /// The inning of her first question at bat.
        public int FirstAtBat { get; private set; } = MatchCommon.InningMax + 1;

        /// In the seventh inning.
        public bool IsOpen { get; private set; }

        /// The most innings in a row without a question.
        public double Quiet => quietHalves / 2.0;

        public void Note(bool isAsked, int inning, int half, MatchMoment moment, int lead)
        {
            if (inning == MatchCommon.LateInning) IsOpen = moment.IsOpen;
            if (inning < MatchCommon.InningMax) IsClose = lead <= Near;
            if (isAsked)
            {
                lastHalf = half;
                Questions[half] = Questions.GetValueOrDefault(half) + 1;
                Asked++;
                if (Context.AtBat.IsPlayerTurn) FirstAtBat = Math.Min(FirstAtBat, inning);
                if (inning >= MatchCommon.LateInning) AskedAtTheEnd++;
                if (inning > MatchCommon.LateInning) AskedLate++;
                else if (inning > 3) AskedInTheMiddle++;
            }
            else quietHalves = Math.Max(quietHalves, half - lastHalf - 1);
        }
    }

    /// <param name="scouted">The group of the order that the scouting notes name, or 0.</param>
    public static int Print(int matches, bool isDetailed, int scouted = 0)
    {
        var choices = new Choices { scouted = scouted };
        foreach (var school in Schools)
            for (int seed = 1; seed <= matches; seed++) choices.PlayAllWays(seed, school);
        if (isDetailed) choices.Tell();
        choices.Report(matches);
        return 0;
    }

    void PlayAllWays(int seed, School school)
    {
        led.Add(Play(seed, school));
        alone.Add(PlayAlone(Begin(seed, school)));
        greedy.Add(PlayGreedily(Begin(seed, school), offer => offer.Brings?.Main.Gain));
        dearest.Add(PlayGreedily(Begin(seed, school), offer => offer.Order.Cost));
        if (scouted != 0) trusting.Add(PlayGreedily(Begin(seed, school), offer => offer.IsFor(scouted) ? int.MaxValue : offer.Brings?.Main.Gain).Lead);
    }

    int Play(int seed, School school)
    {
        var match = Begin(seed, school);
        var (core, pace, duels, course) = (match.LogicCore, new StopPace(), new DuelPace(), new Course());
        core.CurrentInning().BeforeAtBat();
        AutoMatchSimulator.SetInitialOperation();
        while (!core.IsGameSet())
        {
            var (now, inning, half) = GoToBat(core);
            var moment = new MatchMoment(now, half);
            core.AskAboutRelief(match.stopSetting.AsksAboutRelief(moment));
            bool isDue = IsDue(match, duels, pace, half);
            if (moment.IsTense) NoteWhyNotAsked((asked.Count, half), isDue);
            bool mightChoose = moment.IsLate && OrderMenu.ForAll().HasChoice;
            course.Note(isDue, inning, half, moment, now.PointDiff);
            if (!isDue && (moment.IsBig || moment.IsDeciding || moment.IsTense
                || !now.isPlayerTurn && core.CurrentInning().inningScore > 0)) NoteSilence(now, inning, moment);
            if (isDue)
                energy.Add((core.RemainCost, core.WastesEnergy, Array.Exists(OrderMenu.ForPlay().Offers, offer => !offer.Order.EnoughCost),
                    OrderMenu.ForPlay().HasDear));
            if (moment.IsClose && OrderMenu.ForPlay().HasChoice)
                bases.Add((moment.IsTense ? "scoring position late" : moment.HasScorer ? "scoring position" : moment.Runners > 0 ? "first" : "nobody", isDue));
            if (moment.IsTurningPoint)
            {
                if (OrderMenu.ForPlay().HasChoice) chances.Add((school.Name, inning >= MatchCommon.LateInning, isDue));
                if (OrderMenu.ForAll().Lacking != null) beyondMeans++;
            }
            if (isDue)
            {
                string why = duels.Played.Count > course.Duels ? "Duel"
                    : MatchStopSetting.Reason?.ToString() ?? (pace.HasAskedIn(half) ? "again" : "first of a half");
                reasons.Add((why, inning >= MatchCommon.LateInning));
                if (duels.Played.Count > course.Duels)
                {
                    duelInnings.Add(inning);
                    duelCards.Add((OrderMenu.ForPlay().Payable.Count(),
                        LogicCore.GetValidTactics().Count(order => order is { IsLeftToBench: false, Substitution: false, EnoughCost: true }
                            && new OrderOffer(order, new()).Gain >= OrderOffer.Least)));
                }
                course.Duels = duels.Played.Count;
                pace.Ask(half);
                if (MatchStopSetting.IsAboutRelief) Relieve(core);
                else Choose(core, school.Name, now, inning, moment);
            }
            if (!now.isPlayerTurn && core.CurrentInning().inningScore >= Rally) rallies[(asked.Count, half)] = pace.HasAskedIn(half);
            AutoMatchSimulator.GenerateAtBat();
            if (moment.IsLate && now.playerScore.CompareTo(now.rivalScore) != Math.Sign(LeadIn(match)))
                turns.Add(pace.HasAskedIn(half) ? "asked" : mightChoose ? "passed over" : "nothing helps");
            core.FinishInning();
        }
        asked.Add(course.Asked);
        inHalves.AddRange(course.Questions.Where(half => half.Key < MatchMoment.SeventhHalf).Select(half => half.Value));
        firstAtBat.Add(course.FirstAtBat);
        if (course.IsOpen) middle.Add(course.AskedInTheMiddle);
        paces.Add((duels.Played.Count, course.Quiet, course.IsClose));
        if (course.IsClose) close.Add((course.Asked, course.AskedLate));
        else clear.Add(course.AskedAtTheEnd);
        return LeadIn(match);
    }

    static (GameSituation Now, int Inning, int Half) GoToBat(LogicCore core)
    {
        core.CurrentInning().BeforeAtBat();
        AtBatFromSimulator.ClearCache(keepBefore: true);
        int inning = core.CurrentInning().inningNumber.current;
        return (Context.AtBat.AfterGameSituation, inning, inning * 2 - (core.Simulator!.OnTop() ? 2 : 1));
    }

    /// A duel that is due is played first.
    static bool IsDue(Game match, DuelPace duels, StopPace pace, int half)
    {
        if (!duels.IsDue) return pace.IsDue(match.stopSetting, half);
        duels.Play();
        return true;
    }

    void NoteWhyNotAsked((int Match, int Half) half, bool isDue)
    {
        if (tense.GetValueOrDefault(half) == "asked") return;
        tense[half] = isDue ? "asked" : OrderMenu.ForAll() switch
        {
            { IsWorthAStop: true } => "passed over",
            { Lacking: not null } => "nothing to pay",
            _ => "nothing helps",
        };
    }

    void NoteSilence(GameSituation now, int inning, MatchMoment moment)
    {
        var cards = LogicCore.GetValidTactics().Where(order => !order.IsLeftToBench).Select(order => new OrderOffer(order, new()))
            .Where(offer => offer.Gain > 0);
        silent.Add(FormattableString.Invariant($"{(now.isPlayerTurn ? "bat" : "field")} {MomentOf(now, inning)}, {Context.AtBat.Batter.PlaceNow} bats, stakes {moment.Stakes * 100:0}{(moment.IsTurningPoint ? ", may turn" : "")}  {string.Join("  ", cards.Select(offer => $"{offer.Order.MasterTactic!.groupId}({offer.Order.Cost}) {offer.Gain}"))}"));
    }

    static void Relieve(LogicCore core)
    {
        var simulator = core.Simulator!;
        if (LuaHelper.IsRelieverBetter(simulator) && LogicCore.GetValidTactics().Find(order => order.ToPitcher() && order.Substitution) is { } relief)
            core.OperateTactics(relief.Id, [LuaHelper.GetReliever(simulator)]);
    }

    void Choose(LogicCore core, string playbook, GameSituation now, int inning, MatchMoment moment)
    {
        AutoMatchSimulator.SetInitialOperation();
        if (Look(playbook, now, inning, moment) is { } order) core.Operate(order);
    }

    /// As the game does it when she only wants the result.
    static int PlayAlone(Game match)
    {
        match.LogicCore.CurrentInning().BeforeAtBat();
        AutoMatchSimulator.SetInitialOperation();
        match.LogicCore.AskAboutRelief(isAsked: false, isAlone: true);
        while (!match.LogicCore.IsGameSet())
        {
            match.LogicCore.CurrentInning().BeforeAtBat();
            TeamRelief.Send();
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
            var (now, inning, half) = GoToBat(core);
            var moment = new MatchMoment(now, half);
            core.AskAboutRelief(match.stopSetting.AsksAboutRelief(moment));
            bool isDue = IsDue(match, duels, pace, half), isTurningPoint = moment.IsTurningPoint;
            if (isTurningPoint && OrderMenu.ForAll().Lacking != null) beyondSpenders++;
            // Without energy she isn't asked at all.
            if ((isDue || isTurningPoint) && !CanPayHighest()) shortFrom = Math.Min(shortFrom, inning);
            if (isDue)
            {
                pace.Ask(half);
                if (MatchStopSetting.IsAboutRelief) Relieve(core);
                else if (OrderMenu.ForPlay().Payable.MaxBy(looksFor) is { Order: var order }) core.Operate(order);
            }
            AutoMatchSimulator.GenerateAtBat();
            core.FinishInning();
        }
        return (LeadIn(match), shortFrom);
    }

    static bool CanPayHighest()
    {
        var outlook = new AtBatOutlook();
        var highest = LogicCore.GetValidTactics().Where(order => order is { IsLeftToBench: false, Substitution: false })
            .MaxBy(order => outlook.Of(order)?.Main.Gain);
        return highest is not { EnoughCost: false };
    }

    static int LeadIn(Game match) => match.LogicCore.Simulator!.PlayerTeam().score - match.LogicCore.Simulator.OpponentTeam().score;

    static string MomentOf(GameSituation now, int inning) =>
        $"{inning} {now.playerScore}-{now.rivalScore} {now.baseSituation.Taken} {now.outCount} energy {Context.LogicCore.RemainCost}, at {new AtBatOutlook().Main.Before} %";

    /// <returns>What a good skipper would choose.</returns>
    Tactics? Look(string playbook, GameSituation now, int inning, MatchMoment moment)
    {
        var menu = OrderMenu.ForAll();
        int[] offered = [.. menu.Offers.Select(offer => offer.Order.MasterTactic!.groupId)];
        if (offered.Contains(scouted)) advised.Add(asked.Count);
        NoteAdvice(menu);
        rides.Add(Match.Game.Sequence.Data.GetCurrentTide()[0].CanOperateTidalTactics() ? menu.GainByTide ?? 0 : null);
        OrderOffer[] open = [.. menu.Payable.Where(offer => offer.Brings != null)];
        if (open.Length == 0) return null;
        stops.Add(new(playbook, now.isPlayerTurn, inning, MomentOf(now, inning),
            [.. open.Select(offer => new OfferedCard(offer.Order.MasterTactic!.groupId, offer.Order.Cost, offer.Order.Substitution,
                offer.Brings!.Main.Gain, [.. offer.Brings!.Aims.Select(aim => aim.Gain)]))]));
        return Best(open, moment);
    }

    void NoteAdvice(OrderMenu menu)
    {
        OrderOffer[] plays = [.. menu.Offers.Concat(menu.Others).Where(offer => offer is { Gain: > 0, Order.Substitution: false })];
        if (Array.Find(plays, offer => offer.IsFor(scouted)) is not { } named) return;
        advice.Add((named.Order.TimesSeen, named.Gain ?? 0, plays.Where(card => card != named).Max(card => card.Gain) ?? 0, menu.Offers.Contains(named),
            Array.Exists(menu.Offers, card => card != named && !card.Order.Substitution && card.Order.Cost <= named.Order.Cost && card.Gain >= named.Gain)));
    }

    /// The one that is worth its price in this moment. Where none is, she saves her energy; and nothing is left to save for in the last half.
    static Tactics? Best(IEnumerable<OrderOffer> offers, MatchMoment moment)
    {
        var best = offers.Where(offer => offer is { Gain: > 0, Order.Substitution: false } && WorthOf(offer) > 0).MaxBy(WorthOf);
        best?.Ride(Match.Game.Sequence.Data.GetCurrentTide()[0].CanOperateTidalTactics());
        return best?.Order;

        double WorthOf(OrderOffer offer) => offer.Brings!.Worth - (moment.MayEnd ? 0 : offer.Order.Cost * WorthOfEnergy);
    }

    Game Begin(int seed, School school)
    {
        int own = seed * 7 % exhibition.Schools.Length;
        var start = exhibition.Start(seed, own, (own + 1) % exhibition.Schools.Length, school.Playbook);
        start.tactics = [.. start.tactics.Select(order => order.groupId == scouted ? order.Advised() : order)];
        return Exhibition.PlayBall(start);
    }
}
