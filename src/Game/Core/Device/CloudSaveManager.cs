namespace Quorvin;

/// Keeps a second copy of the account where another device could find it. Here that place is the folder of the schools:
/// whoever has one still has its key, also when the settings are lost.
public sealed class CloudSaveManager
{
    const string IdentifierSaveName = "server/sorvane", DeviceInfoSaveGame = "server/sorvane_device";

    public const string Nothing = "default";

    readonly IdentifierImpl slots = new();

    public bool Keep(string identifier) => Write(IdentifierSaveName, identifier);

    public void Forget()
    {
        slots.DeleteIdentifier(IdentifierSaveName);
        slots.DeleteIdentifier(DeviceInfoSaveGame);
    }

    /// "default" when nothing was kept.
    public string GetIdentifier() => Read(IdentifierSaveName);

    bool Write(string slot, string text) => slots.SetIdentifier(slot, text, BuildSettings.Get("CloudSaveSecret"));

    string Read(string slot) => slots.GetIdentifier(slot, BuildSettings.Get("CloudSaveSecret")) is { Length: > 0 } text ? text : Nothing;
}
