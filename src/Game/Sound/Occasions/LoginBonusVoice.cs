namespace Quorvin.PlayProfileVoice;

public static class LoginBonusVoice
{
    /// Haruka, who keeps the club's diary. The player has met her already.
    const int FirstCharacter = 11;

    static readonly string[] CharacterVoiceAtLoginBonus = ["voice_012", "voice_013"];

    /// <param name="isFirst">It is the player's first login bonus.</param>
    public static (int Profile, string Voice) PlayVoiceAtLoginBonus(bool isFirst = false) =>
        VoiceRandom.PlayProfileVoice(CharacterVoiceAtLoginBonus, isFirst ? FirstCharacter : VoiceRandom.PickRandom());
}
