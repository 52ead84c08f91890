namespace Quorvin.GUI;

/// For screens that only set what a text says and whether it is there.
public sealed class TextObject : Component
{
    [Layout] Text? text;

    public Text UiText => text ??= Get<Text>()!;

    public string Text
    {
        get => UiText.Value;
        set => UiText.Value = value;
    }

    public bool ActiveSelf => Object.Active;
    public void SetActive(bool active) => Object.Active = active;
}
