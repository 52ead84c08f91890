/*
 * Hands each of the four fielder values to its own field, the old one next to the new one.
 */
namespace Quorvin.GUI;

/// How a change makes her hit, run and field.
public sealed class FielderStatusChange : Component
{
    [Layout] readonly LevelupField meet = null!, power = null!, agility = null!, defence = null!;

    public void SetParameter(FielderStatus before, FielderStatus after)
    {
        meet.SetStatus(before.meet, after.meet);
        power.SetStatus(before.power, after.power);
        agility.SetStatus(before.agility, after.agility);
        defence.SetStatus(before.defence, after.defence);
    }

    /// <summary>
    /// Call it once the values are set and visible: a field whose arrow is hidden at that moment is
    /// skipped.
    /// </summary>
    public void SyncArrowAnimation()
    {
        foreach (var field in new[] { meet, power, agility, defence }) field.RewindArrowAnimation();
    }
}
