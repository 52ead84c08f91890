namespace Quorvin;

/// Keeps a second copy of the account where another device could find it. Here that place is a folder of this machine.
public sealed class CloudSaveManager
{
    const string identifierSaveName = "sorvane", deviceInfoSaveGame = "sorvane_device";

    readonly IdentifierImpl slots = new();
    bool dialogShowed;

    public void SetIdentifier(string identifier) => ShowResult(Write(identifierSaveName, identifier));

    public void SetDeviceInfo(string deviceInfo)
    {
        if (Write(deviceInfoSaveGame, deviceInfo)) ShowResult(true);
        else Log.Error("ゲームデータが開けませんでした");
    }

    /// "default" when nothing was kept.
    public string GetIdentifier() => Read(identifierSaveName);
    public string GetDeviceinfo() => Read(deviceInfoSaveGame);

    bool Write(string slot, string text) => slots.SetIdentifier(slot, text, BuildSettings.Get("CloudSaveSecret"));

    string Read(string slot) => slots.GetIdentifier(slot, BuildSettings.Get("CloudSaveSecret")) is { Length: > 0 } text ? text : "default";

    // Two slots are written together, but one message is enough.
    void ShowResult(bool saved)
    {
        if (dialogShowed) return;
        dialogShowed = true;
        string result = Localize.I.Get(saved ? "DataTakeoverSuccess" : "DataTakeoverFailure");
        DialogUtil.showOkDialog(Localize.I.Get("DataTakeoverConfirm"), result, () => dialogShowed = false);
    }
}
