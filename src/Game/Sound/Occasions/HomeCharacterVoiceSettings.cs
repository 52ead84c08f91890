namespace Quorvin.PlayProfileVoice;

/// The girl on the home screen also speaks on other screens.
public static class HomeCharacterVoiceSettings
{
    const string CharacterVoiceProfileIdHomeKey = "CharacterVoiceProfileIdHome";
    const int CharacterVoiceProfileIdDefault = 1;

    public static int Get() => Preferences.GetInt(CharacterVoiceProfileIdHomeKey, CharacterVoiceProfileIdDefault);

    public static void Set(int id)
    {
        Preferences.SetInt(CharacterVoiceProfileIdHomeKey, id);
        Preferences.Save();
    }

    public static void SetDefault() => Set(CharacterVoiceProfileIdDefault);

    /// Updates the setting to the player's current home character, if known.
    public static void Update()
    {
        if (Player.Mypage.Data?.mypage is not { } home || Player.Character.GetCharacterById(home.playerHomeCharacterId) is not { } character) return;
        if (Master.Character.Get(character.characterId) is { } row) Set(row.characterProfileId);
    }
}
