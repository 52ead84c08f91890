namespace Quorvin.PlayProfileVoice;

public static class LoginBonusVoice
{
    /// Haruka, who keeps the diary of the club. The player has met her.
    const int FirstCharacter = 11;

    static readonly string[] CharacterVoiceAtLoginBonus = ["voice_012", "voice_013"];

    /// <param name="isFirst">Nobody has handed out stamps before.</param>
    public static (int Profile, string Voice) PlayVoiceAtLoginBonus(bool isFirst = false) =>
        VoiceRandom.PlayProfileVoice(CharacterVoiceAtLoginBonus, isFirst ? FirstCharacter : VoiceRandom.PickRandom());
}
