/*
 * Loads and saves the menu arrangement as a preference under one shared key. The value travels as
 * JSON in UTF-8, wrapped in Base64, so Decode and the saving task must change together.
 */
using System.Text;

namespace Quorvin.Network;

/// Loads the player's arrangement of the menu.
public class GlobalMenuCustomGetTask() : ApiTask<PreferenceResponse>(Get, "/user/client_preferences")
{
    /// <summary>
    /// Loading is available only while no arrangement is held.
    /// </summary>
    public override bool Available => Player.GlobalMenuCustom.Data == null;

    protected override void PrepareRequest() => AddRequestBody("preferenceType", PlayerGlobalMenuCustomController.Key);

    protected override void UpdateModel() => Player.GlobalMenuCustom.Set(Decode(Answer?.preference ?? "") ?? Player.GlobalMenuCustom.DefaultSetting);

    // Null when there is no arrangement, or an unreadable one.
    static GlobalMenuCustomSettingCollection? Decode(string preference)
    {
        try
        {
            // An empty answer is an ordinary case and is not logged. Invalid Base64 or JSON is
            // logged below. Both give null, and UpdateModel then uses the default setting.
            if (preference == "") return null;
            var stored = GameJson.Read<GlobalMenuCustomSettingCollection>(Encoding.UTF8.GetString(Convert.FromBase64String(preference)));
            // A stored arrangement without entries counts as none.
            return stored?.globalMenuCustomSettings is { Count: > 0 } ? stored : null;
        }
        catch (Exception e)
        {
            Log.Error($"The arrangement of the menu can't be read: {e.Message}");
            return null;
        }
    }
}

/// Saves the player's arrangement of the menu.
public class GlobalMenuCustomPutTask(GlobalMenuCustomSettingCollection settingCollection) : ApiTask(Put, "/user/client_preferences")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("preferenceType", PlayerGlobalMenuCustomController.Key);
        AddRequestBody("preference", Convert.ToBase64String(Encoding.UTF8.GetBytes(GameJson.Write(settingCollection))));
    }
}
