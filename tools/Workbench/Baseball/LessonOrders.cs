/*
 * Plays the tutorial match twice with the same given orders and prints what each order would
 * change at each step. The first pass, in Questions, runs with the tutorial in progress and notes
 * where the match would ask. The second runs with the tutorial finished and more orders allowed,
 * and prints the outlooks beside those notes. Both set up the match with Begin and advance it with
 * Play. They share the static Context and the player's progress, so they must run one after the
 * other.
 */
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Sequence;
using Quorvin.Scene;
using Quorvin.Scene.MatchSetting;
using Quorvin.Tutorial;

namespace Quorvin.Workbench.Baseball;

/// Prints the gain of each order at each step of the first match, and whether the match asks there. This helps to choose its
/// questions. Orders with a star are available when the match stops.
static class LessonOrders
{
    /// <param name="given">Orders on the way there, each after its step.</param>
    public static int Print(params int[] given)
    {
        _ = new TestHost();
        ServerConstants.Read();
        // This comes before the progress is set to finished, because Questions sets its own
        // progress.
        var questions = Questions(given);
        Player.TutorialProgress.Set(new() { finished = true });
        var (core, offers) = Begin(withAllOrders: true);
        while (!core.IsGameSet())
        {
            core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            var (now, outlook) = (Context.AtBat.AfterGameSituation, new AtBatOutlook());
            // The notes are looked up by step without a default, so both passes must go through
            // the same steps.
            Console.WriteLine($"{core.Simulator!.processCount}: inning {core.CurrentInning().inningNumber.current}, {(now.isPlayerTurn ? "bat" : "field")}, {now.playerScore}-{now.rivalScore}, "
                + $"bases {now.baseSituation.Taken}, {now.outCount} out, now {string.Join('/', outlook.Aims.Select(aim => aim.Before))}, pitcher at {core.GetPitcherStaminaRate():P0}, "
                + questions[core.Simulator!.processCount]);
            Tactics[] orders = [.. LogicCore.GetValidTactics().Where(order => order is { IsLeftToBench: false, Substitution: false })];
            // The forced steps are keyed one ahead of the present count: at step 6, the orders
            // under key 7 get the star.
            int[] offered = offers.GetValueOrDefault(core.Simulator!.processCount + 1, []);
            foreach (var order in orders)
                Console.WriteLine($"  {(offered.Contains(order.Id) ? '*' : ' ')} {order.Id} {order.MasterTactic!.title} ({order.Cost}) {string.Join('/', outlook.Of(order)!.Aims.Select(aim => aim.After))}, on base {outlook.Of(order)!.Reach:+0;-0;0}");
            // The match moves on only after every order is printed, so all outlooks start from the
            // same situation.
            Play(core, given);
        }
        return 0;
    }

    /// For each step: the energy, and the orders on the cards if the match asks there.
    static Dictionary<int, string> Questions(int[] given)
    {
        // The questions depend on the tutorial's progress, so it is put at the start of this match
        // part.
        Player.TutorialProgress.Set(new() { progress = (int)TutorialProgress.MatchPartAStart });
        var (core, _) = Begin(withAllOrders: false);
        var (pace, questions) = (new StopPace(), new Dictionary<int, string>());
        while (!core.IsGameSet())
        {
            core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            int step = core.Simulator!.processCount, half = Context.AtBat.Moment().Half;
            // The pace is consulted only if neither a dialog nor a drama stops the match here.
            bool isAsked = MatchTutorial.IsDialogTiming() || MatchTutorial.IsDramaTiming() || pace.IsDue(Context.GameData!.stopSetting, half);
            questions[step] = $"energy {core.RemainCost}, " + (isAsked ? $"asks: {string.Join(' ', OrderMenu.ForAll().Offers.Select(offer => offer.Order.Id))}"
                : pace.IsLackingIn(half) ? "lacks energy" : "doesn't ask");
            // Stops for dialogs and dramas are reported to the pace as well. This follows the note
            // above, which still needs the pace as it was before the question.
            if (isAsked) pace.Ask(half);
            Play(core, given);
        }
        return questions;
    }

    static void Play(LogicCore core, int[] given)
    {
        // The array holds pairs: with 4, 2101 the order 2101 is given at step 4. A step without an
        // order after it would read past the end. The order has to be given before the step is
        // processed.
        if (Array.IndexOf(given, core.Simulator!.processCount) is var place and >= 0) core.OperateTactics(given[place + 1]);
        core.ProcessInning();
        core.ProcessInning();
        core.FinishInning();
    }

    static (LogicCore Match, Dictionary<int, int[]> Offers) Begin(bool withAllOrders)
    {
        string text = File.ReadAllText(Path.Combine(GameServer.FindAssets(), "ja", "data", "tutorial", "tutorialPlayballA.json"));
        // The two quoted placeholders stand where a number is expected, so they become 1 to let
        // the text be read. The real momentum is set below.
        var start = GameJson.Read<MatchStart>(text.Replace("\"tutorial_tide_a_f\"", "1").Replace("\"tutorial_tide_a_b\"", "1"))!;
        var exhibition = new Exhibition();
        // Turns each order into the one of its ten that ends in 1, for example 2105 / 10 * 10 + 1
        // = 2101, and drops substitutions.
        int[] simplest = [.. Exhibition.Playbook.Select(best => best / 10 * 10 + 1).Where(order => !exhibition.Content.Playbook.Tactics[order].substitution)];
        start.tactics = exhibition.Start(1, 0, 1, simplest).tactics;
        // Taken before the orders are widened below. That step assigns new arrays, so these keep
        // the match's own offers, which decide the stars.
        var offers = start.forced.ToDictionary(step => step.Key, step => step.Value.tactics);
        if (withAllOrders)
            foreach (var step in start.forced.Values) step.tactics = [.. step.tactics.Union(simplest)];      // each play belongs to its order
        var (own, rival) = start.batFirst ? (start.batFirstTeam, start.fieldFirstTeam) : (start.fieldFirstTeam, start.batFirstTeam);
        foreach (var side in new[] { own, rival }) side.tide = Momentum.AtStart(side.order.teamGradeScore);
        var match = Context.GameData = new Game { matchType = MatchCommon.MatchType.Main, stadiumId = 1 };
        match.SetPlayerTeam(MatchConfirmationUser.Opponent("A", 0, !start.batFirst, own.order));
        match.SetRivalTeam(MatchConfirmationUser.Opponent("B", 0, start.batFirst, rival.order));
        AtBatFromSimulator.InitInstance();
        match.LogicCore.IsWatched = false;
        // The core receives the start as text, so every change to it must be made before this
        // line.
        match.LogicCore.PlayBall(GameJson.Write(start));
        return (match.LogicCore, offers);
    }
}
