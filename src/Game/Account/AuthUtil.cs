namespace Quorvin;

/// What this installation knows about its account.
public static class AuthUtil
{
    const int LongestUDID = 255;
    const string
        UDIDSecretKey = "Auth.UDIDSecret",
        IdentifierSecretKey = "Auth.IdentifierSecret",
        RegisteredKey = "Auth.IdentifierRegistered",
        UserIdKey = "Auth.UserId",
        UsedAuthDataKey = "Tutorial.UsedAuthData";

    static readonly PerWorld<ulong?> OldUser = new(() => null);

    /// The account that the player did not want back. The next registration names it.
    public static ulong? TempOldUserId
    {
        get => OldUser.Value;
        set => OldUser.Value = value;
    }

    // The UDID and its secret stay on this device and are never logged.
    public static string UDIDSecret
    {
        get => PrefUtil.GetString(UDIDSecretKey);
        set => Store(UDIDSecretKey, value);
    }

    public static string IdentifierSecret
    {
        get => PrefUtil.GetString(IdentifierSecretKey);
        set => Store(IdentifierSecretKey, value);
    }

    public static bool HasSecrets() => PrefUtil.HasKey(UDIDSecretKey) && PrefUtil.HasKey(IdentifierSecretKey);

    /// Creates the secrets that are missing.
    public static void GenerateNewSecrets()
    {
        if (UDIDSecret == "") UDIDSecret = RandomId();
        if (IdentifierSecret == "") IdentifierSecret = RandomId();
    }

    public static string GetIdentifierPathByEnvironment() => $"identifier_{$"{EnvironmentSetting.Environment.preset}".ToLowerInvariant()}";

    /// Whether there is an account on this device.
    public static bool IsRegistered()
    {
        try { return DeviceInfo.Instance.GetIdentifier() != ""; }
        catch (Exception e)
        {
            Log.Error($"[AuthUtil] {e.Message}");
            return false;
        }
    }

    /// The account was restored automatically, and the player has not confirmed yet that she wants to keep it.
    public static bool HasAuthenticationInfoWithoutRegistration() => IsRegistered() && !PrefUtil.HasKey(RegisteredKey);

    public static void DeleteIdentifierPrefs()
    {
        DeviceInfo.Instance.DeleteIdentifier();
        foreach (string key in (string[])[UDIDSecretKey, IdentifierSecretKey, RegisteredKey, UserIdKey]) PrefUtil.DeleteKey(key);
        PrefUtil.Save();
    }

    /// Identifies this device to the server.
    public static string RandomUDID()
    {
        string id = RandomId() + DeviceInfo.Instance.UDIDForVendor();
        return id[..Math.Min(id.Length, LongestUDID)];
    }

    /// Takes over an account. The next request logs in with it.
    public static void SetIdentifier(string identifier)
    {
        // Deleting an account deletes the secrets, too.
        if (!HasSecrets()) ApplicationBootProcess.InitDeviceInfo();
        bool stored = DeviceInfo.Instance.SetIdentifier(identifier);
        OAuth2MacToken.Instance.ExpireAt = 0;
        if (stored)
        {
            new CloudSaveManager().Keep(identifier);
            SetRegistered();
        }
        else Log.Error("[AuthUtil] The account could not be stored on this device");
    }

    /// Restores the account of an installation that has lost its settings. The player has to confirm it.
    public static void RestoreIdentifier()
    {
        if (!IsRegistered() && new CloudSaveManager().GetIdentifier() is var kept and not CloudSaveManager.Nothing) DeviceInfo.Instance.SetIdentifier(kept);
    }

    /// Another save folder was copied here, together with its key. The player has to confirm it. False when there is no other key.
    public static bool TakeKeyOfOtherSchools()
    {
        if (new CloudSaveManager().GetIdentifier() is var kept && (kept == CloudSaveManager.Nothing || kept == DeviceInfo.Instance.GetIdentifier()))
            return false;
        foreach (string key in (string[])[RegisteredKey, UsedAuthDataKey]) PrefUtil.DeleteKey(key);
        OAuth2MacToken.Instance.ExpireAt = 0;
        return DeviceInfo.Instance.SetIdentifier(kept);
    }

    public static void SetRegistered()
    {
        PrefUtil.SetInt(RegisteredKey, 1);
        PrefUtil.Save();
    }

    public static bool GetCloudAuthData() => PrefUtil.HasKey(UsedAuthDataKey);
    public static void SetCloudAuthDataUsed() => PrefUtil.SetInt(UsedAuthDataKey, 1);

    /// Empty before the first login.
    public static string GetUserId() => PrefUtil.GetString(UserIdKey);
    public static void SetUserId(string value)
    {
        if (GetUserId() is var before && before != value) SavedLineUps.Exchange(before, value);
        PrefUtil.SetString(UserIdKey, value);
    }

    static string RandomId() => $"{Guid.NewGuid():N}";

    static void Store(string key, string value)
    {
        PrefUtil.SetString(key, value);
        PrefUtil.Save();
    }
}
