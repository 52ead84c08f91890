using System.Collections;

namespace Quorvin.Adventure.Operation;

/// Runs the event of the current square, unless it has happened already.
public sealed class ExecuteCurrentSquareProcessOperation(HeaderView headerView) : IMapGameCycleOperation
{
    public IEnumerator Play()
    {
        var square = AdventureManager.I.CurrentAdventureSquare!;
        if (Process(square.Category) is { } process && (!square.IsFinished || AdventureManager.I.MatchResultInfo != null)) yield return process.Play();
        else yield return null;
    }

    IMapGameCycleOperation? Process(AdventureSquareCategory category) => category switch
    {
        AdventureSquareCategory.Event => new EventSquareProcessOperation(),
        AdventureSquareCategory.Match => new MatchSquareProcessOperation(headerView),
        AdventureSquareCategory.Scout => new ScoutSquareProcessOperation(),
        AdventureSquareCategory.Reward => new RewardSquareProcessOperation(),
        AdventureSquareCategory.Clear => new ClearSquareProcessOperation(),
        _ => null,
    };

    /// Shows what a square has brought.
    internal static Wait? ShowRewards(List<AdventureItemInfo> rewards) =>
        rewards.Count == 0 ? null : RewardWithDetailDialog.Ask(rewards.ConvertAll(item => new GiftableReward(item)));
}
