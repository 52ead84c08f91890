/*
 * Makes masks with the helper for sprites, so they are placed, sized, named and removed by the
 * same rules, but they aren't hidden after their creation.
 */
namespace Quorvin.Dirarorev;

/// Shapes that clip their children.
public sealed class CommandMask : DramaCommand
{
    protected override void Register()
    {
        AddLocking("mask", arguments =>
        {
            if (CommandSprite.Make(CommonDef.MaskPath, arguments) is { } mask)
                mask.GetOrAdd<Image>().Picture = CommandCommon.Load<Picture>(arguments.Path("file"), nameof(CommandMask));
        });
        AddLocking("maskOff", CommandSprite.RemoveFirst);
    }
}
