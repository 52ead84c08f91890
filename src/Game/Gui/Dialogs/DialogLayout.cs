/*
 * Applies the presets whenever the component is enabled: first the frame's size, then its
 * position, title, separator and bottom buttons. The title and separator are anchored to the
 * frame's upper edge and the buttons to its lower one, so they keep their distance from it at any
 * height. Other code can call Apply again, since repeating it gives the same result.
 */
using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// Gives a dialog's frame one of the standard sizes, and places its title, separator and buttons.
public sealed class DialogLayout : Component
{
    public enum WidthPreset { Unconstrained, Small, Medium, Large }
    public enum HeightPreset { Unconstrained, Small, Medium_1, Medium_2, Large }

    /// A taller frame wouldn't fit on the screen.
    public const float TallestFrame = 658;

    static readonly SKColor TitleColor = new(57, 57, 57);

    [Layout] readonly bool positionConstraint = true;
    [Layout] readonly WidthPreset widthPreset;
    [Layout] readonly HeightPreset heightPreset;
    [Layout] readonly Text? titleText;
    [Layout] readonly Image? separatorImage;
    [Layout] readonly List<Rect> bottomButtonRects = [];

    public static float? GetBaseWidth(WidthPreset preset) => preset switch
    {
        WidthPreset.Small => 574,
        WidthPreset.Medium => 774,
        WidthPreset.Large => 918,
        _ => null,
    };

    public static float? GetBaseHeight(HeightPreset preset) => preset switch
    {
        HeightPreset.Small => 328,
        HeightPreset.Medium_1 => 418,
        HeightPreset.Medium_2 => 488,
        HeightPreset.Large => TallestFrame,
        _ => null,
    };

    protected override void OnEnabled() => Apply();

    public void Apply()
    {
        // An unconstrained preset gives null and keeps the current size on that axis: Medium with
        // Unconstrained becomes 774 wide at the present height.
        Rect.Size = new(GetBaseWidth(widthPreset) ?? Rect.Width, GetBaseHeight(heightPreset) ?? Rect.Height);
        if (positionConstraint) Rect.Position = new(0, -4);
        if (titleText != null)
        {
            AlongTop(titleText.Rect, left: 34, right: 34, middle: 32, height: 60);
            (titleText.FontSize, titleText.Color, titleText.Wrap) = (27, TitleColor, true);
        }
        if (separatorImage != null) AlongTop(separatorImage.Rect, left: 15.5f, right: 25.5f, middle: 51, separatorImage.Rect.Height);
        foreach (var button in bottomButtonRects)
        {
            // Moving the anchors can change the height of a stretched button, so it is read before
            // and restored after.
            float height = button.Height;
            (button.AnchorMin, button.AnchorMax, button.Pivot) =
                (button.AnchorMin with { Y = 0 }, button.AnchorMax with { Y = 0 }, button.Pivot with { Y = 0.5f });
            button.Height = height;
            // The pivot is at half height, so this puts the button's middle 50 above the lower
            // edge.
            button.Position = button.Position with { Y = 50 };
        }
    }

    static void AlongTop(Rect rect, float left, float right, float middle, float height)
    {
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(0, 1), Vector2.One, new(0.5f));
        // Offsets count upwards from the top edge, hence the minus signs: the title, with middle
        // 32 and height 60, reaches from -62 to -2.
        rect.OffsetMin = new(left, -middle - height / 2);
        rect.OffsetMax = new(-right, -middle + height / 2);
    }
}
