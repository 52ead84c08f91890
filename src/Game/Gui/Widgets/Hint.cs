using R3;

namespace Quorvin.GUI;

/// Words above a widget. A press ends them: then the player looks at what that has changed. On a closed one it brings them.
public sealed class Hint : HoverBalloon
{
    /// Narrower where there is something beside it to see.
    [Layout] readonly float widest = 480;

    [Layout] public string Words { get; set; } = "";

    /// The key of the words in the player's language.
    [Layout] public string? WordsKey { get; set; }

    /// Said instead as long as the widget is closed: <see cref="ButtonExtensions.OpenUnless"/>.
    public string? WhyNot { get; set; }

    // Without a widget of its own it leaves the press to what it lies in. Where nothing else hears one, who presses wants to know, too.
    protected override void OnCreated()
    {
        if (Get<Selectable>() == null && (Object.InParents<IPointerPress>() != null || Object.InParents<IPointerClick>() != null)) return;
        Own(Object.GetOrAdd<PressStreams>().Pressed.Subscribe(_ =>
        {
            if (Get<Selectable>() is not { } widget)        // it may have become a button since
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
