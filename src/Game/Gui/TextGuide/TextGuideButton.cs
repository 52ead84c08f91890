using SkiaSharp;

namespace Quorvin.GUI;

/// Underlines a glossary word in a text and makes it clickable.
public sealed class TextGuideButton : Component
{
    Action? onClickAction;

    [Layout] readonly Button button = null!;

    protected override void OnCreated() => button.OnOneClick(() => onClickAction?.Invoke());

    /// <param name="place">Within the box of the text.</param>
    public void Set(SKRect place, Action onClick)
    {
        var text = Object.Parent!.Rect.Size;
        Rect.Size = new(place.Width, place.Height);
        Rect.Position = new(place.MidX - text.X / 2, text.Y / 2 - place.MidY);
        onClickAction = onClick;
    }
}
