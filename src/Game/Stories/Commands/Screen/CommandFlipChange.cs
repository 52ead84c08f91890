/*
 * Turns an object by 180 degrees around the vertical axis for a flip of 1, and back for 0,
 * replacing its rotation around the other axes as well.
 */
using System.Numerics;

namespace Quorvin.Dirarorev;

/// Mirrors an object, or restores it.
public sealed class CommandFlipChange : DramaCommand
{
    protected override void Register() => AddLocking("flipChange", arguments =>
    {
        if (CommonDef.FindObject(arguments.Text("target")) is { } target) target.GetOrAdd<Pose>().Angles = new Vector3(0, arguments.Int("flip") * 180, 0);
    });
}
