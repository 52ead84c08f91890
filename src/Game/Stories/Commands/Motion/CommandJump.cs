/*
 * Registers "jump", a tween to x and y whose power is 1 unless given.
 */
namespace Quorvin.Dirarorev;

public sealed class CommandJump : CommandTween
{
    protected override void Register() =>
        AddTween("jump", (a, pose) => pose.Rect.JumpTo(a.Point, a.Float("power", 1), a.Int("numberJumps"), a.Duration));
}
