namespace Quorvin.Scene.MyPage.EasterEgg;

/// The birthdays of the girls, and the animations with which the others celebrate. The build adds the birthdays of the club.
public sealed class BirthdayJackLibrarian : DataLibrary<BirthdayJackLibrarian>, IDataLibrary
{
    public static string Path => "AnimationPrefabs/EasterEgg/BirthdayJackLibrarian";

    public List<CommonAsset> commonAssets = [];

    // Seconds.
    public float waitTimeToStart, randomWaitTimeMin, randomWaitTimeMax, fadeBgmTime;
    public float fadeBgmVolumeTo;

    /// Where the birthday girl appears, alone or as one of two.
    public float[] positionFirst = [0, 0], positionDouble = [0, 0];
    public List<ProfileSetting> profileSettings = [];
    public List<BirthdaySetting> settings = [];

    public List<BirthdaySetting> GetAvailableJack() => settings.FindAll(setting => setting.Available);

    public IEnumerable<string> GetCommonAssetNames() => commonAssets.Select(asset => asset.path).Where(path => path != "").Distinct();
}
