using System.Diagnostics;

namespace Quorvin;

/// Runs before all other code of the game.
public static class ApplicationBootProcess
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void OnBoot()
    {
        Log.Least = GameDefine.isDebugBuild ? LogLevel.Info : LogLevel.Error;
        Log.Written -= ReportError;
        Log.Written += ReportError;
        CrashService.CheckDependencies().ContinueWith(check => CrashServiceStatus.Initialized = check is { IsCompletedSuccessfully: true, Result: true });
        InitDeviceInfo();
        AttributionTracker.Start();
        AttributionTracker.SendEvent(AttributionTracker.NoIncidentalParameterEvent.Launch);
        World.Current.FrameRate = SettingManager.TargetFrameRate;
        CleanAfterUpgrade();
        MarketingService.ClearBadge();
    }

    /// Runs before the account is used, and again after a change of the environment.
    public static void InitDeviceInfo()
    {
        if (!AuthUtil.HasSecrets()) AuthUtil.GenerateNewSecrets();
        var device = DeviceInfo.Instance;
        (device.UDIDSecret, device.IdentifierSecret) = (AuthUtil.UDIDSecret, AuthUtil.IdentifierSecret);
        device.IdentifierPath = AuthUtil.GetIdentifierPathByEnvironment();
    }

    // Reports the whole line, and again under the name before its first colon, by which the service groups errors.
    static void ReportError(LogLevel level, string line)
    {
        if (level != LogLevel.Error || !CrashServiceStatus.Initialized) return;
        var stack = new StackTrace(2);
        CrashService.Log($"[Error] {line}\n{stack}");
        string[] parts = line.Split(':', 2, StringSplitOptions.TrimEntries);
        CrashService.Log(parts.Length == 2 ? $"[{parts[0]}] {parts[1]}\n{stack}" : $"[Exception] {line}\n{stack}");
    }

    // A newer engine may be unable to read the old engine's cached files.
    static void CleanAfterUpgrade()
    {
        string key = $"Engine_UpdateCleaning_{typeof(World).Assembly.GetName().Version!.ToString(3).Replace('.', '_')}";
        if (Preferences.GetInt(key) != 0) return;
        AssetFileUtil.DeleteAllAssetFiles();
        Preferences.SetInt(key, 1);
        Preferences.Save();
    }
}
