namespace Quorvin.Match.AtBatDrama;

/// Knows when a duel is due.
public sealed class AtBatDramaPlayer(Selector tree)
{
    readonly List<Inning> played = [];

    public IReadOnlyList<Inning> PlayedDramaInningLog => played;

    static NeoLogic.LuaData.Simulator Simulator => Context.LogicCore.Simulator!;

    /// <param name="afterAtBat">Asks for a sign of a duel that may come, else for the duel itself.</param>
    public DramaPlayTimingType CheckTiming(bool afterAtBat) => tree.Evaluation(new(Simulator, played, afterAtBat));

    public void AddPlayedDramaInning(Inning inning) => played.Add(inning);

    public void SetPlayedDramaInningLogs(IEnumerable<Inning> innings)
    {
        played.Clear();
        played.AddRange(innings);
    }
}
