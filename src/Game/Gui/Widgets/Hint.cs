namespace Quorvin.GUI;

/// Words above a widget. A press ends them: then the player looks at what that has changed. On a closed one it brings them.
public sealed class Hint : HoverBalloon, IPointerPress
{
    const float Widest = 480;

    [Layout] public string Words { get; set; } = "";

    /// The key of the words in the player's language.
    [Layout] public string? WordsKey { get; set; }

    /// Said instead as long as the widget is closed: <see cref="ButtonExtensions.OpenUnless"/>.
    public string? WhyNot { get; set; }

    public void OnPressed(PointerEvent e)
    {
        if (Get<Selectable>() is not { } widget) return;
        if (widget.CanUse) Hide();
        else if (!widget.Interactable) Show();
    }

    public void OnReleased(PointerEvent e) { }

    static float LongestLine(Text label)
    {
        label.Rect.Width = Widest;
        return MathF.Ceiling(label.Glyphs.Max(glyph => glyph.Box.Right) - label.Glyphs.Min(glyph => glyph.Box.Left));
    }

    protected override SceneObject? Make(SceneObject canvas)
    {
        string words = WhyNot ?? (WordsKey != null ? Texts.Get(WordsKey) : Words);
        if (words == "") return null;
        var bubble = Layouts.Get("Common/SpeechBubble").Copy(canvas);
        var label = bubble.InChildren<Text>()!;
        label.Value = words;
        if (label.Measure(Axis.X).Preferred > Widest) label.Object.Add<LayoutElement>().PreferredWidth = LongestLine(label);
        return bubble;
    }
}
