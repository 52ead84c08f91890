/*
 * Plays through starts of the game on one data folder. The constructor makes a host and loads the
 * device info; Restart saves the preferences and does the same again on the same folder, while the
 * test of a killed game leaves the saving out. Accounts are written through AuthUtil and read back
 * through DeviceInfo, and some tests damage or block the files that AccountFile names.
 */
namespace Quorvin;

/// What an installation stores about itself and its account between two starts.
public class InstallationTests
{
    readonly TestHost host = new();

    public InstallationTests() => ApplicationBootProcess.InitDeviceInfo();

    /// <summary>
    /// The empty suffix names the main file and ".copy" its twin.
    /// </summary>
    static string AccountFile(string copy = "") => DataFolder.Of($"identifier_production{copy}");

    /// Uses the same data folder in a new process.
    void Restart()
    {
        Preferences.Save();
        // The argument is read before the constructor runs, so the new host gets the folder of the
        // old one. The host itself isn't needed, as the tests go on through static members.
        _ = new TestHost(dataFolder: DataFolder.Root);
        ApplicationBootProcess.InitDeviceInfo();
    }

    [Fact]
    public void An_account_stays_through_a_restart_and_lies_nowhere_in_the_clear()
    {
        Assert.False(AuthUtil.IsRegistered());
        AuthUtil.SetIdentifier("c2VjcmV0OjEyMw==");
        OAuth2MacToken.Instance.ExpireAt = 5;
        Restart();
        Assert.Equal(("c2VjcmV0OjEyMw==", false), (DeviceInfo.Instance.GetIdentifier(), AuthUtil.HasAuthenticationInfoWithoutRegistration()));
        // Searches all files for the beginning of the identifier, so a file that holds just part
        // of it as plain text fails too.
        Assert.DoesNotContain(Directory.GetFiles(DataFolder.Root, "*", SearchOption.AllDirectories).Where(file => !file.EndsWith(".lock")),
            file => File.ReadAllText(file).Contains("c2VjcmV0"));
    }

    /// The server uses it to recognize a school without any login yet.
    [Fact]
    public void A_device_keeps_its_id_when_the_game_is_killed()
    {
        // Nothing calls Preferences.Save before the second host, so asking for the id must be
        // enough to store it.
        string id = DeviceInfo.Instance.UDIDForVendor();
        _ = new TestHost(dataFolder: DataFolder.Root);
        ApplicationBootProcess.InitDeviceInfo();
        Assert.Equal(id, DeviceInfo.Instance.UDIDForVendor());
    }

    [Fact]
    public void A_damaged_account_file_has_a_twin()
    {
        // Reading repairs: with the main file damaged, the twin answers and the main file is
        // written again, which is why emptying the twin does no harm afterwards. Once both are
        // damaged, nobody is registered.
        AuthUtil.SetIdentifier("me");
        File.WriteAllText(AccountFile(), "x");
        Assert.Equal("me", DeviceInfo.Instance.GetIdentifier());
        File.WriteAllText(AccountFile(".copy"), "");
        Assert.Equal("me", DeviceInfo.Instance.GetIdentifier());        // it was written again
        File.WriteAllText(AccountFile(), "x");
        Assert.False(AuthUtil.IsRegistered());
    }

    [Fact]
    public void An_account_that_could_not_be_stored_does_not_count()
    {
        // A folder with the file's name makes the writing fail. The registered flag must then stay
        // unset, or the next start would look for an account that was never stored.
        Directory.CreateDirectory(AccountFile());
        AuthUtil.SetIdentifier("me");
        Assert.False(PrefUtil.HasKey("Auth.IdentifierRegistered"));
    }

    [Fact]
    public void After_a_deletion_a_new_account_can_be_read_at_the_next_start()
    {
        AuthUtil.SetIdentifier("old");
        var deletion = host.World.Sequences.Run(DeleteAccount.Process());
        host.Until(() => deletion.Done);
        host.Step();
        Assert.False(AuthUtil.HasSecrets() || AuthUtil.IsRegistered());
        AuthUtil.SetIdentifier("new");
        Restart();
        Assert.Equal("new", DeviceInfo.Instance.GetIdentifier());
    }

    [Fact]
    public void Each_environment_has_an_account_of_its_own()
    {
        // InitDeviceInfo has to follow each change of preset, so that the device info is loaded
        // for the new environment. PreRelease doesn't see the account made under the starting
        // preset, but Staging does.
        AuthUtil.SetIdentifier("me");
        EnvironmentSetting.SetPreset(EnvironmentSetting.PresetType.PreRelease);
        ApplicationBootProcess.InitDeviceInfo();
        Assert.False(AuthUtil.IsRegistered());
        EnvironmentSetting.SetPreset(EnvironmentSetting.PresetType.Staging);
        ApplicationBootProcess.InitDeviceInfo();
        Assert.True(AuthUtil.IsRegistered());
    }

    [Fact]
    public void Settings_outlast_the_game()
    {
        SettingManager.MessageSpeedValue = 0.05f;
        SettingManager.PushActNotificationOn = false;
        SettingManager.SwitchTargetFrameRate();
        Restart();
        Assert.Equal((0.05f, false, 30),
            (SettingManager.MessageSpeedValue, SettingManager.PushActNotificationOn, SettingManager.TargetFrameRate));
        // These three were not touched before the restart, so they show the defaults.
        Assert.Equal((0.48f, true, false), (SettingManager.SeValue, SettingManager.BirthdayAnimationOn, SettingManager.MyPageSituationCardOn));
    }

    [Fact]
    public void Nothing_is_updated_before_the_server_has_named_its_assets()
    {
        // The version moves in two steps: an announcement makes an update possible, and
        // UpdateAssetBundleVersion carries it out. Without an announcement the update does
        // nothing, so the version stays empty here and doesn't change by accident.
        Assert.False(GameDefine.IsAssetBundleVersionUpdatable);
        GameDefine.UpdateAssetBundleVersion();
        Assert.Equal("", GameDefine.AssetBundleVersion);
        AssetCacheUtil.CurrentAssetVersion = "1";
        Assert.Equal("1", GameDefine.AssetBundleVersion);
        GameDefine.AnnounceAssetBundleVersion("2");
        Assert.True(GameDefine.IsAssetBundleVersionUpdatable);
        GameDefine.UpdateAssetBundleVersion();
        Assert.Equal(("2", false), (GameDefine.AssetBundleVersion, GameDefine.IsAssetBundleVersionUpdatable));
    }
}
