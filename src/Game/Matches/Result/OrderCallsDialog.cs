using Quorvin.Match.Data;

namespace Quorvin.Dialog;

/// All orders of a match with their results. Changes of players are at the end.
public sealed class OrderCallsDialog : DialogBase<OrderCallsDialog, IReadOnlyList<OrderCall>>
{
    [Layout] readonly OrderCallLine line = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(IReadOnlyList<OrderCall> calls)
    {
        foreach (var call in calls.OrderBy(call => call.IsChange)) line.Object.Copy<OrderCallLine>(list.Content!.Object).Show(call);
    }
}
