using SkiaSharp;

namespace Quorvin.GUI;

/// A button that tints a whole group of pictures.
public sealed class MultiImageButton : Button, IShowsLook
{
    List<Visual>? targetGrapics;

    /// The group lies below this, or with <see cref="withoutParent"/> off below its parent.
    [Layout] readonly SceneObject? targetGraphic;
    [Layout] readonly bool withoutParent;
    [Layout] readonly SKColor normal = SKColors.White, highlighted = SKColors.White, pressed = new(200, 200, 200), disabled = new(200, 200, 200, 128);
    [Layout] readonly float fadeDuration = 0.1f;

    public IReadOnlyList<Visual> TargetGrapics => targetGrapics ??=
        ((withoutParent ? targetGraphic : targetGraphic?.Parent) ?? Object).AllInChildren<Visual>(inactive: true);

    public void Show(Look look)
    {
        var colour = look switch
        {
            Look.Normal => normal,
            Look.Pressed => pressed,
            Look.Disabled => disabled,
            _ => highlighted,
        };
        foreach (var graphic in TargetGrapics) graphic.ColourTo(colour, fadeDuration);
    }
}
