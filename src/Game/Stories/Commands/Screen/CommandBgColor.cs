/*
 * Sets a color on the effected camera, opaque white by default, and does nothing if there is no
 * such camera.
 */
namespace Quorvin.Dirarorev;

public sealed class CommandBgColor : DramaCommand
{
    protected override void Register() => Add("bgColor", arguments =>
    {
        if (CommonDef.FindObject(CommonDef.EffectedCameraName) is { } camera)
            CommandCommon.SetColorAfterAll(camera, arguments.Text("color", "ffffffff"), CommandCommon.TargetType.Camera);
    });
}
