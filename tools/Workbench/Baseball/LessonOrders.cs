using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Manager;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchSetting;

namespace Quorvin.Workbench.Baseball;

/// Prints what each order would bring before each at-bat of the first evening's matches, from which their lessons choose.
static class LessonOrders
{
    static readonly int[] All = [21101, 21201, 21301, 21401, 21501, 21601, 22101, 22201, 23101, 23201, 23301, 23501, 23601, 24101, 24201, 24301, 24401, 26101];

    public static int Print(string part)
    {
        _ = new TestHost();
        ServerConstants.Read();
        Player.TutorialProgress.Set(new() { finished = true });
        string text = File.ReadAllText(Path.Combine(GameServer.FindAssets(), "ja", "data", "tutorial", $"tutorialPlayball{part}.json"));
        string mark = $"\"tutorial_tide_{part.ToLowerInvariant()}_";
        var start = GameJson.Read<MatchStart>(text.Replace($"{mark}f\"", "1").Replace($"{mark}b\"", "1"))!;
        var exhibition = new Exhibition();
        start.tactics = exhibition.Start(1, 0, 1, All).tactics;
        foreach (var side in new[] { start.batFirstTeam, start.fieldFirstTeam }) side.tide = TideExtension.ConvertDefaultTideFromTeamEvaluation(side.order.teamGradeScore);
        var asked = start.forced!.ToDictionary(step => step.Key, step => step.Value.tactics);
        foreach (var step in start.forced.Values) if (step.tactics != null) step.tactics = All;
        var (own, rival) = start.batFirst ? (start.batFirstTeam, start.fieldFirstTeam) : (start.fieldFirstTeam, start.batFirstTeam);
        var match = Context.GameData = new Game { matchType = MatchCommon.MatchType.Main, stadiumId = 1 };
        match.SetPlayerTeam(MatchConfirmationUser.Opponent("A", 0, !start.batFirst, own.order));
        match.SetRivalTeam(MatchConfirmationUser.Opponent("B", 0, start.batFirst, rival.order));
        AtBatFromSimulator.InitInstance();
        match.LogicCore.IsWatched = false;
        match.LogicCore.PlayBall(GameJson.Write(start));
        var core = match.LogicCore;
        while (!core.IsGameSet() && core.Simulator!.processCount < start.forced.Count)
        {
            core.CurrentInning().BeforeAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            var now = Context.AtBat.AfterGameSituation;
            int inning = core.CurrentInning().inningNumber.current, step = (int)core.Simulator.processCount;
            var outlook = new AtBatOutlook();
            Console.WriteLine($"{step} {(now.isPlayerTurn ? "bat" : "field")} {inning} {now.playerScore}-{now.rivalScore} bases {now.baseSituation.Taken} outs {now.outCount} stakes {new MatchMoment(now, inning * 2 - (core.Simulator.OnTop() ? 2 : 1)).Stakes:0.000} energy {core.RemainCost}"
                + $" now {string.Join("/", outlook.Aims.Select(aim => aim.Before))}  asked {string.Join(' ', asked.GetValueOrDefault(step) ?? [])}");
            Console.WriteLine("     " + string.Join("  ", LogicCore.GetValidTactics().FindAll(order => !order.IsLeftToBench && !order.Substitution)
                .Select(order => (order, brings: outlook.Of(order))).Where(offer => offer.brings != null)
                .Select(offer => $"{offer.order.MasterTactic!.title} {offer.order.Id}({offer.order.Cost}) {string.Join("/", offer.brings!.Aims.Select(aim => aim.After))}")));
            core.ProcessInning();
            core.ProcessInning();
            core.FinishInning();
        }
        return 0;
    }
}
