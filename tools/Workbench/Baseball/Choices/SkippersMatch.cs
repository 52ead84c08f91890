using Quorvin.Match;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Scene.MatchSetting;

namespace Quorvin.Workbench.Baseball;

/// A match that stops for the player's orders as on the screen, but runs without one.
sealed class SkippersMatch(Game game)
{
    readonly LogicCore core = game.LogicCore;
    readonly StopPace pace = new();
    readonly DuelPace duels = new();
    int half;

    /// The lead of the player's team.
    public int Lead => core.Simulator!.PlayerTeam().score - core.Simulator.OpponentTeam().score;

    /// The match has asked in this half about more than the pitcher.
    public bool HasAsked => pace.HasAskedIn(half);

    public void LeaveToBench()
    {
        core.CurrentInning().BeforeAtBat();
        AutoMatchSimulator.SetInitialOperation();
    }

    /// Continues to the next at-bat. Null when the match is over.
    public AtBatNow? GoToBat()
    {
        if (core.IsGameSet()) return null;
        core.CurrentInning().BeforeAtBat();
        AtBatFromSimulator.ClearCache(keepBefore: true);
        int inning = core.CurrentInning().inningNumber.current;
        half = inning * 2 - (core.Simulator!.OnTop() ? 2 : 1);
        var now = Context.AtBat.AfterGameSituation;
        var moment = new MatchMoment(now, half);
        core.AskAboutRelief(game.stopSetting.AsksAboutRelief(moment));
        return new(now, moment, inning, core.CurrentInning().inningScore, WhyAsked());
    }

    /// A duel that is due is played first.
    string? WhyAsked()
    {
        if (duels.IsDue)
        {
            duels.Play();
            return AtBatNow.Duel;
        }
        return !pace.IsDue(game.stopSetting, half) ? null : MatchStopSetting.Reason?.ToString() ?? (HasAsked ? "again" : "first of a half");
    }

    /// <param name="choose">Not called when the question is only about the pitcher.</param>
    public void Ask(Func<Tactics?> choose)
    {
        pace.Ask(half);
        if (MatchStopSetting.IsAboutRelief) Relieve();
        else if (choose() is { } order) core.Operate(order);
    }

    void Relieve()
    {
        var simulator = core.Simulator!;
        if (LuaHelper.IsRelieverBetter(simulator) && LogicCore.GetValidTactics().Find(order => order.ToPitcher() && order.Substitution) is { } relief)
            core.OperateTactics(relief.Id, [LuaHelper.GetReliever(simulator)]);
    }

    public void Play() => AutoMatchSimulator.GenerateAtBat();

    /// Continues to the next batter.
    public void GoOn() => core.FinishInning();
}
