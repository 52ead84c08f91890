namespace Quorvin.PlayProfileVoice;

public static class LoginBonusVoice
{
    static readonly string[] CharacterVoiceAtLoginBonus = ["voice_012", "voice_013"];

    public static void PlayVoiceAtLoginBonus() => VoiceRandom.PlayProfileVoice(CharacterVoiceAtLoginBonus);
}
