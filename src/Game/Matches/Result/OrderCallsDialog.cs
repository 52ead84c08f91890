using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Dialog;

/// All that the skipper has ordered in a match, and what came.
public sealed class OrderCallsDialog : DialogBase<OrderCallsDialog, IReadOnlyList<OrderCall>>
{
    [Layout] readonly OrderCallLine line = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(IReadOnlyList<OrderCall> calls)
    {
        foreach (var (i, call) in calls.Index())
        {
            var half = Context.GameData!.innings.Find(half => (half.number, half.IsTop) == (call.Inning, call.IsTop));
            // A run belongs to the last call before it, not to each of the half.
            var next = calls.Skip(i + 1).FirstOrDefault(other => other.Reliever == null && (other.Inning, other.IsTop) == (call.Inning, call.IsTop));
            int runs = (next?.ScoreBefore ?? half?.atBats[^1].AfterGameSituation.OffenceScore ?? call.ScoreBefore) - call.ScoreBefore;
            line.Object.Copy<OrderCallLine>(list.Content!.Object).Show(call, runs == 0 && next != null ? null : runs);
        }
    }
}
