using System.Runtime.InteropServices;

namespace Quorvin;

/// The data that a desktop computer reports about itself.
sealed class DeviceInfoImpl
{
    const string IdKey = "UDIDForVendor";

    // The server selects its constants and notices by this name.
    public string Platform() => "android";
    public string Device() => "desktop";
    public string DeviceName() => $"{CommonUtil.GetPlatformName()} {RuntimeInformation.OSArchitecture}";
    public string OSVersion() => Environment.OSVersion.Version.ToString();
    public string AppVersionName() => GameDefine.ApplicationVersion;
    public string AppVersionCode() => GameDefine.ApplicationVersion;
    public string PackageName() => "quorvin";

    /// Identifies this installation. Created on first use.
    public string UDIDForVendor()
    {
        if (Preferences.GetString(IdKey) == "")
        {
            Preferences.SetString(IdKey, $"{Guid.NewGuid()}");
            Preferences.Save();     // saved before the server receives it
        }
        return Preferences.GetString(IdKey);
    }

    public void DeleteUDIDForVendor() => Preferences.DeleteKey(IdKey);
}
