namespace Quorvin.PlayProfileVoice;

public static class LoginBonusVoice
{
    static readonly string[] CharacterVoiceAtLoginBonus = ["voice_012", "voice_013"];

    public static (int Profile, string Voice) PlayVoiceAtLoginBonus() => VoiceRandom.PlayProfileVoice(CharacterVoiceAtLoginBonus);
}
