namespace Quorvin.Model;

public class PlayerGlobalMenuCustomController : PlayerModelController<GlobalMenuCustomSettingCollection>
{
    /// The key of this setting on the server.
    public const string Key = "GlobalMenu";

    static readonly PerWorld<GlobalMenuCustomSettingCollection> Default =
        new(() => DataFiles.Load<GlobalMenuCustomSettingCollection>("GlobalMenu/DefaultSetting") ?? new());

    public GlobalMenuCustomSettingCollection DefaultSetting => Default.Value;

    /// New buttons were added since the arrangement was saved.
    public bool IsAddedDefaultData(GlobalMenuCustomSettingCollection data) =>
        data.globalMenuCustomSettings.Count < DefaultSetting.globalMenuCustomSettings.Count;

    public bool CheckCorrectData(GlobalMenuCustomSettingCollection data) =>
        data.globalMenuCustomSettings.Count <= DefaultSetting.globalMenuCustomSettings.Count && Names(data).SetEquals(Names(DefaultSetting));

    /// Validates the arrangement before the menu uses it.
    public void Init()
    {
        if (Data != null && IsAddedDefaultData(Data)) Data.AddNotApplicableDataFromOther(DefaultSetting);
        if (Data == null || !CheckCorrectData(Data)) Set(DefaultSetting.Clone());
    }

    static HashSet<string> Names(GlobalMenuCustomSettingCollection data) => [.. data.globalMenuCustomSettings.Select(setting => setting.gridName)];
}
