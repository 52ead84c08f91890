/*
 * Enabling, a new key or new values each write the text again. Values outlast a change of key;
 * without any, the localized string is used as it is, not as a format.
 */
namespace Quorvin.GUI;

/// Sets the text beside it by key, with optional values.
public sealed class LocalizeText : Component
{
    object?[] parameters = [];

    [Layout] public string Key { get; private set; } = "";

    protected override void OnEnabled() => Apply();

    public void SetKey(string key)
    {
        Key = key;
        Apply();
    }

    public void SetParameter(params object?[] values)
    {
        parameters = values;
        Apply();
    }

    public void Apply()
    {
        if (Get<Text>() is { } text) text.Value = parameters.Length > 0 ? Localize.I.Format(Key, parameters) : Localize.I.Get(Key);
    }
}
