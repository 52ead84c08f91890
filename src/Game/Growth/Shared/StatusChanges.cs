/*
 * Puts a girl's values before and after a change side by side, one line for each value. Show fills
 * the fielding lines first and then the pitching lines, and it leaves out a group when either
 * state lacks that status.
 */
namespace Quorvin.GUI;

/// All values of a girl, before and after.
public sealed class StatusChanges : Component
{
    [Layout] readonly StatusChangeLine meet = null!, power = null!, agility = null!, defence = null!;
    [Layout] readonly StatusChangeLine ballSpeed = null!, accuracy = null!, stamina = null!;

    public void Show(Character before, Character after)
    {
        if (before.FielderStatus is { } fielder && after.FielderStatus is { } newFielder)
        {
            meet.Show(fielder.meet, newFielder.meet);
            power.Show(fielder.power, newFielder.power);
            agility.Show(fielder.agility, newFielder.agility);
            defence.Show(fielder.defence, newFielder.defence);
        }
        // Visibility depends on the state after the change and is set before the early return, so
        // the pitching lines are also hidden for a girl without pitcher values.
        ballSpeed.Object.Active = accuracy.Object.Active = stamina.Object.Active = after.IsPitcher();
        if (before.PitcherStatus is not { } pitcher || after.PitcherStatus is not { } newPitcher) return;
        ballSpeed.Show(pitcher.ballSpeed, newPitcher.ballSpeed);
        accuracy.Show(pitcher.accuracy, newPitcher.accuracy);
        stamina.Show(pitcher.stamina, newPitcher.stamina);
    }
}
