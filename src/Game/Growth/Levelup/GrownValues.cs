/*
 * Pairs each value in the layout with a girl's numbers before and after, and hands them out one by
 * one for the caller to animate.
 */
namespace Quorvin.GUI;

/// All values of a girl, with the change between two of her states. Values that only pitchers have come first.
public sealed class GrownValues : Component
{
    [Layout] readonly List<GrownValue> fielderValues = [], pitcherValues = [];

    /// <summary>
    /// Runs only while the caller enumerates the result, including the switching of the pitcher
    /// values, and runs again on each new enumeration.
    /// </summary>
    public IEnumerable<GrownValue> Between(Character before, Character after)
    {
        foreach (var value in pitcherValues) value.Object.Active = after.IsPitcher();
        if (after.IsPitcher() && before.PitcherStatus is { } pitcher && after.PitcherStatus is { } newPitcher)
        {
            yield return pitcherValues[0].Of(pitcher.ballSpeed, newPitcher.ballSpeed);
            yield return pitcherValues[1].Of(pitcher.accuracy, newPitcher.accuracy);
            yield return pitcherValues[2].Of(pitcher.stamina, newPitcher.stamina);
        }
        // Without a fielder status in both states, the sequence ends here.
        if (before.FielderStatus is not { } fielder || after.FielderStatus is not { } newFielder) yield break;
        // The layout has to list its values in this order, because the index alone decides which
        // number each one shows.
        yield return fielderValues[0].Of(fielder.meet, newFielder.meet);
        yield return fielderValues[1].Of(fielder.power, newFielder.power);
        yield return fielderValues[2].Of(fielder.agility, newFielder.agility);
        yield return fielderValues[3].Of(fielder.defence, newFielder.defence);
    }
}
