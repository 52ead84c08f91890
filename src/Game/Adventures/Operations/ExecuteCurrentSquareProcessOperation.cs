using System.Collections;

namespace Quorvin.Adventure.Operation;

/// Runs the event of the current square, unless it has happened already.
public sealed class ExecuteCurrentSquareProcessOperation : IMapGameCycleOperation
{
    public IEnumerator Play()
    {
        var square = AdventureManager.I.CurrentAdventureSquare!;
        if (Process(square.Category) is { } process && (!square.IsFinished || AdventureManager.I.MatchResultInfo != null)) yield return process.Play();
        else yield return null;
    }

    static IMapGameCycleOperation? Process(AdventureSquareCategory category) => category switch
    {
        AdventureSquareCategory.Event => new EventSquareProcessOperation(),
        AdventureSquareCategory.Match => new MatchSquareProcessOperation(),
        AdventureSquareCategory.Scout => new ScoutSquareProcessOperation(),
        AdventureSquareCategory.Reward => new RewardSquareProcessOperation(),
        AdventureSquareCategory.Clear => new ClearSquareProcessOperation(),
        _ => null,
    };

    /// Shows what a square has brought, unless that is only points and spirits: the header tells of them.
    internal static Wait? ShowRewards(List<AdventureItemInfo> rewards) => rewards.TrueForAll(item => GiftableTypeHelper.IsAdventure(item.resourceType))
        ? null : RewardWithDetailDialog.Ask(rewards.ConvertAll(item => new GiftableReward(item)));
}
