using SkiaSharp;

namespace Quorvin.GUI;

/// The place of a glossary word in a text: a line under it, and something to tap.
public sealed class TextGuideButton : Component
{
    Action? onClickAction;

    [Layout] readonly Button button = null!;

    protected override void OnCreated() => button.OnOneClick(() => onClickAction?.Invoke());

    /// <param name="place">In the box of the text above.</param>
    public void Set(SKRect place, Action onClick)
    {
        var text = Object.Parent!.Rect.Size;
        Rect.Size = new(place.Width, place.Height);
        Rect.Position = new(place.MidX - text.X / 2, text.Y / 2 - place.MidY);
        onClickAction = onClick;
    }
}
