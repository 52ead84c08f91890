/*
 * Joins what the device reports about itself with the stored account identifier.
 * ApplicationBootProcess.InitDeviceInfo sets both secrets and the path; before that, UDIDForVendor
 * and reading or writing the identifier throw.
 */
namespace Quorvin;

/// This device, and the account data that is kept outside the preferences.
public sealed class DeviceInfo
{
    const int SecretKeyLength = 32;

    static readonly PerWorld<DeviceInfo> Only = new(() => new());

    readonly DeviceInfoImpl device = new();
    readonly IdentifierImpl identifiers = new();

    public static DeviceInfo Instance => Only.Value;

    public string? UDIDSecret { get; set; }
    public string? IdentifierSecret { get; set; }

    /// Each environment has its own account.
    public string IdentifierPath { get; set; } = "identifier";

    public string Platform() => device.Platform();
    public string Device() => device.Device();
    public string DeviceName() => device.DeviceName();
    public string OSVersion() => device.OSVersion();
    public string AppVersionName() => device.AppVersionName();
    public string AppVersionCode() => device.AppVersionCode();
    public string PackageName() => device.PackageName();

    public string UDIDForVendor()
    {
        // Only a guard: the secret isn't used for the id, but no id is read or created before the
        // secrets are set.
        Checked(UDIDSecret, nameof(UDIDSecret));
        return device.UDIDForVendor();
    }

    /// Empty without an account.
    public string GetIdentifier() => identifiers.GetIdentifier(IdentifierPath, Checked(IdentifierSecret, nameof(IdentifierSecret)));

    /// False when it could not be written.
    public bool SetIdentifier(string identifier) =>
        identifiers.SetIdentifier(IdentifierPath, identifier, Checked(IdentifierSecret, nameof(IdentifierSecret)));

    /// <summary>
    /// Also drops the installation's id, so the next UDIDForVendor creates a new one. The result
    /// speaks only for the identifier.
    /// </summary>
    public bool DeleteIdentifier()
    {
        device.DeleteUDIDForVendor();
        return identifiers.DeleteIdentifier(IdentifierPath);
    }

    /// <summary>
    /// Null fails the pattern as well, and so does any length other than 32, such as 31.
    /// </summary>
    static string Checked(string? secret, string name) =>
        secret is { Length: SecretKeyLength } ? secret : throw new SecretKeyDoesNotSetException($"{name} is not set.");
}
