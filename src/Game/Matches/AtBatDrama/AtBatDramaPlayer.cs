namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.Game.NeoUi;

/// Knows when a duel is due.
public sealed class AtBatDramaPlayer(Selector tree)
{
    // How likely the half may go well without an order, in percent. Else there is little to decide.
    const int MostCertain = 90;

    readonly List<Inning> played = [];

    public IReadOnlyList<Inning> PlayedDramaInningLog => played;

    static NeoLogic.LuaData.Simulator Simulator => Context.LogicCore.Simulator!;

    /// The skipper is to decide this at-bat, and can or has begun to.
    public bool IsDue => CheckTiming(afterAtBat: false) is DramaPlayTimingType.Offense or DramaPlayTimingType.Defense
        && (Context.LogicCore.CurrentTacticDic.Count > 0 || OrderMenu.For(Simulator.InningNumber()) is { LeavesChoice: true, IsAtFullStrength: true, Unaided: < MostCertain });

    /// <param name="afterAtBat">Asks for a sign of a duel that may come, else for the duel itself.</param>
    public DramaPlayTimingType CheckTiming(bool afterAtBat) => tree.Evaluation(new(Simulator, played, afterAtBat));

    public void AddPlayedDramaInning(Inning inning) => played.Add(inning);

    public void SetPlayedDramaInningLogs(IEnumerable<Inning> innings)
    {
        played.Clear();
        played.AddRange(innings);
    }
}
