/*
 * Lists a member's drill points, one row per value; Show(ICharacter) reads them and the static
 * Show fills or hides each row.
 */
namespace Quorvin.Dialog;

/// The points that a member has gained in drills.
public sealed class StatusEffortValueDialog : DialogBase<StatusEffortValueDialog, ICharacter>
{
    [Layout] readonly SceneObject meet = null!, power = null!, agility = null!, defence = null!, ballSpeed = null!, control = null!, stamina = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(ICharacter character)
    {
        // A null effort is replaced by a new one, so the rows below can read it.
        var effort = character.StatusEffort ?? new();
        Show(meet, effort.meet);
        Show(power, effort.power);
        Show(agility, effort.agility);
        Show(defence, effort.defence);
        Show(ballSpeed, effort.ballSpeed);
        // The row called control shows accuracy.
        Show(control, effort.accuracy);
        Show(stamina, effort.stamina);
    }

    static void Show(SceneObject row, int value)
    {
        // Zero hides the row; 1200 reads "+1,200" with English formatting.
        row.Active = value > 0;
        row.Find<Text>("value").Value = $"+{value:N0}";
    }
}
