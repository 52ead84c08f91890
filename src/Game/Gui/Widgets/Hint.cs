using R3;

namespace Quorvin.GUI;

/// Explains a widget in a balloon. A press on the widget hides it; on a disabled widget, or one that isn't a button, a press shows it.
public sealed class Hint : HoverBalloon
{
    /// The longest line, in pixels.
    [Layout] readonly float widest = 480;

    [Layout] public string Words { get; set; } = "";

    /// A text key, instead of <see cref="Words"/>.
    [Layout] public string? WordsKey { get; set; }

    /// Replaces the text while the widget is disabled, see <see cref="ButtonExtensions.OpenUnless"/>.
    public string? WhyNot { get; set; }

    // A picture inside a button leaves presses to the button, and shows its hint only under the pointer.
    protected override void OnCreated()
    {
        if (Get<Selectable>() == null && (Object.InParents<IPointerPress>() != null || Object.InParents<IPointerClick>() != null)) return;
        Own(Object.GetOrAdd<PressStreams>().Pressed.Subscribe(_ =>
        {
            if (Get<Selectable>() is not { } widget)        // it may have become a button in the meantime
            {
                if (!IsBySurprise) Show();
            }
            else if (widget.Interactable) Hide();
            else Show();
        }));
    }

    float LongestLine(Text label)
    {
        label.Rect.Width = widest;
        return MathF.Ceiling(label.Glyphs.Max(glyph => glyph.Box.Right) - label.Glyphs.Min(glyph => glyph.Box.Left));
    }

    protected override SceneObject? Make(SceneObject canvas)
    {
        string words = WhyNot ?? (WordsKey != null ? Texts.Get(WordsKey) : Words);
        if (words == "") return null;
        var bubble = Layouts.Get("Common/SpeechBubble").Copy(canvas);
        var label = bubble.InChildren<Text>()!;
        label.Value = words;
        if (label.Measure(Axis.X).Preferred > widest) label.Object.Add<LayoutElement>().PreferredWidth = LongestLine(label);
        return bubble;
    }
}
