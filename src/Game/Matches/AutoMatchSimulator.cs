using System.Collections;
using Quorvin.Match.Data;

namespace Quorvin.Match;

/// Plays the current match to its end with nothing to see.
public static class AutoMatchSimulator
{
    const int StandingTactics = 1000;

    static Data.Game Game => Context.GameData!;

    public static void SetUpSimulator(string initializeData)
    {
        AtBatFromSimulator.InitInstance();
        Game.LogicCore.StoresProgress = false;
        Game.LogicCore.PlayBall(initializeData);
        Game.LogicCore.CurrentInning().BeforeAtBat();
        SetInitialOperation();
    }

    public static void SetInitialOperation()
    {
        foreach (var tactic in Master.Tactic.Where(tactic => tactic.groupId == StandingTactics)) Game.LogicCore.OperateTactics(tactic.id);
    }

    /// <param name="festival">The chapter under which its records are kept; 0 for all other matches.</param>
    public static IEnumerator ProcessWholeGame(uint festival = 0)
    {
        while (!Game.LogicCore.IsGameSet())
        {
            yield return HalfInning();
            Game.LogicCore.FinishInning();
        }
        Context.RecordStore(festival);
    }

    public static IEnumerator HalfInning()
    {
        bool isTop = Game.LogicCore.Simulator!.OnTop();
        for (int atBatCount = 0; !Game.LogicCore.CurrentInning().change && !Game.LogicCore.IsGameSet();)
        {
            var atBat = GenerateAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            bool first = atBatCount == 0;
            if (isTop) Game.TopInningAtBat(atBat, first, first && Game.LogicCore.CurrentInning().inningNumber.current == 1);
            else Game.BottomInningAtBat(atBat, first, false);
            if (++atBatCount % 2 == 0) yield return null;
        }
    }

    /// A steal ends a step by itself; otherwise the batter's turn comes with the next.
    public static MatchAtBat? GenerateAtBat()
    {
        var core = Game.LogicCore;
        core.CurrentInning().BeforeAtBat();
        AtBatFromSimulator.SaveBefore();
        core.ProcessInning();
        if (core.GetLastAtBat() is { } steal) return steal;
        core.ProcessInning();
        return core.GetLastAtBat();
    }
}
