using System.Runtime.InteropServices;

namespace Quorvin;

/// What a desktop computer tells about itself.
sealed class DeviceInfoImpl
{
    const string IdKey = "UDIDForVendor";

    // The server looks its constants and notices up by this name.
    public string Platform() => "android";
    public string Device() => "desktop";
    public string DeviceName() => $"{CommonUtil.GetPlatformName()} {RuntimeInformation.OSArchitecture}";
    public string OSVersion() => Environment.OSVersion.Version.ToString();
    public string AppVersionName() => GameDefine.ApplicationVersion;
    public string AppVersionCode() => GameDefine.ApplicationVersion;
    public string PackageName() => "quorvin";

    /// Tells this installation from others; made at the first question.
    public string UDIDForVendor()
    {
        if (Preferences.GetString(IdKey) == "")
        {
            Preferences.SetString(IdKey, $"{Guid.NewGuid()}");
            Preferences.Save();     // before the server hears of it
        }
        return Preferences.GetString(IdKey);
    }

    public void DeleteUDIDForVendor() => Preferences.DeleteKey(IdKey);
}
