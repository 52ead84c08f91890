/*
 * Fills a row of displays from an array and plays them one by one, where an amount of 0 takes no
 * time because its Fire ends at once.
 */
using System.Collections;

namespace Quorvin.Dirarorev;

/// Base of the displays that show several amounts one after another.
public abstract class RewardAmounts : RewardPresentation
{
    [Layout] readonly List<RewardAmount> amounts = [];

    protected void Begin(int[] numbers, Action onFinishDelegate)
    {
        // Numbers and displays are matched by index, so the layout needs at least as many displays
        // as there are numbers.
        for (int i = 0; i < numbers.Length; i++) amounts[i].Set(numbers[i]);
        Begin(onFinishDelegate);
    }

    protected override IEnumerator Play()
    {
        foreach (var amount in amounts) yield return amount.Fire();
    }

    protected override void ShowLastScreen() => amounts.ForEach(amount => amount.SkipToLastFrame());
}
