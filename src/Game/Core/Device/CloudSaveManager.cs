namespace Quorvin;

/// Keeps a second copy of the account's key where another installation can find it. On a desktop this is
/// the save folder: the key can be restored from it when the settings are lost.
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

    /// "default" when nothing was saved.
    public string GetIdentifier() => Read(IdentifierSaveName);

    bool Write(string slot, string text) => slots.SetIdentifier(slot, text, BuildSettings.Get("CloudSaveSecret"));

    string Read(string slot) => slots.GetIdentifier(slot, BuildSettings.Get("CloudSaveSecret")) is { Length: > 0 } text ? text : Nothing;
}
