using System.Collections;
using Quorvin.Match.Data;
using Quorvin.Scene.MatchSetting;

namespace Quorvin.Match;

/// Plays the current match to its end without showing it.
public static class AutoMatchSimulator
{
    static Data.Game Game => Context.GameData!;

    /// Asks the server for the match and plays it. The result is stored in the match; the player is told about any error.
    /// <param name="store">As in <see cref="Scene.MatchEntry.Ask"/>: a match that breaks off here can be taken up again and
    /// watched.</param>
    public static IEnumerator Play(ApiTask playBall, Action<string> store, Action refused)
    {
        yield return Wait.For(next => MatchEntry.Ask(playBall, store, next, () =>
        {
            Context.Clear();
            refused();
        }));
        yield return MatchGuard.Run(PlayToTheEnd(playBall.ResponseText!));
    }

    static IEnumerator PlayToTheEnd(string response)
    {
        SetUpSimulator(response);
        yield return null;
        yield return ProcessWholeGame();
        yield return Wait.For(next => MatchExit.Settle(Game, next));
        Context.Leave(keepsRecord: true);
    }

    public static void SetUpSimulator(string initializeData)
    {
        AtBatFromSimulator.InitInstance();
        Game.LogicCore.IsWatched = false;
        Game.LogicCore.PlayBall(initializeData);
        Game.LogicCore.CurrentInning().BeforeAtBat();
        SetInitialOperation();
        Game.LogicCore.AskAboutRelief(isAsked: false, isAlone: true);
    }

    /// The team decides everything itself, without orders.
    public static void SetInitialOperation()
    {
        foreach (var tactic in Master.Tactic.Where(tactic => tactic.groupId == TacticGroup.TrustPlayers))
            Game.LogicCore.OperateTactics(tactic.id);
    }

    public static IEnumerator ProcessWholeGame()
    {
        while (!Game.LogicCore.IsGameSet())
        {
            yield return HalfInning();
            Game.LogicCore.FinishInning();
        }
        Game.Mode.Record(Game.resultArg);
    }

    public static IEnumerator HalfInning()
    {
        bool isTop = Game.LogicCore.Simulator!.OnTop();
        for (int atBatCount = 0; !Game.LogicCore.CurrentInning().change && !Game.LogicCore.IsGameSet();)
        {
            Game.LogicCore.CurrentInning().BeforeAtBat();
            TeamRelief.Send();
            var atBat = GenerateAtBat();
            AtBatFromSimulator.ClearCache(keepBefore: true);
            bool first = atBatCount == 0;
            if (isTop) Game.TopInningAtBat(atBat, first, first && Game.LogicCore.CurrentInning().inningNumber.current == 1);
            else Game.BottomInningAtBat(atBat, first);
            if (++atBatCount % 2 == 0) yield return null;
        }
    }

    /// A steal is a step of its own; then the batter's turn comes with the next step.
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
