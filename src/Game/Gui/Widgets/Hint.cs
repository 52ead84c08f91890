namespace Quorvin.GUI;

/// Words above a widget, also while it is disabled: that is the place to say why.
/// A press ends them: then the player looks at what that has changed.
public sealed class Hint : HoverBalloon, IPointerPress
{
    [Layout] public string Words { get; set; } = "";

    /// The key of the words in the player's language.
    [Layout] public string? WordsKey { get; set; }

    public void OnPressed(PointerEvent e)
    {
        if (Get<Selectable>()?.CanUse == true) Hide();
    }

    public void OnReleased(PointerEvent e) { }

    protected override SceneObject? Make(SceneObject canvas)
    {
        string words = WordsKey != null ? Texts.Get(WordsKey) : Words;
        if (words == "") return null;
        var bubble = Layouts.Get("Common/SpeechBubble").Copy(canvas);
        bubble.InChildren<Text>()!.Value = words;
        return bubble;
    }
}
