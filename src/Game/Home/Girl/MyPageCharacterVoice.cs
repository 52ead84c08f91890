using Character = Quorvin.Model.Master.Character;

namespace Quorvin.Scene;

/// Lets the girl at home speak: a greeting after each login, then her lines in turn.
public sealed class MyPageCharacterVoice : Component
{
    const float Repetition = 600;

    IDisposable? timer;

    public void PlayVoice(Character character, CharacterVoiceText voiceText)
    {
        if (AtFirstAfterLoggedInVoice.IsAtFirstAfterLoggedIn) AtFirstAfterLoggedInVoice.PlayVoiceAtFirstAfterLoggedIn(character, voiceText);
        else PlayNextVoice(character, voiceText);
        Repeat(character, voiceText);
    }

    void Repeat(Character character, CharacterVoiceText voiceText)
    {
        timer?.Dispose();
        timer = After(Repetition, () =>
        {
            // Nobody speaks from behind another screen.
            if (SceneManager.I.CurrentScene is MyPageScene) PlayNextVoice(character, voiceText);
            Repeat(character, voiceText);
        });
    }

    static void PlayNextVoice(Character character, CharacterVoiceText voiceText)
    {
        var conditions = MyPageVoiceExtension.MyPageCondition(login: true);
        var voice = Status.GetInstance(character).Next(conditions);
        if (voice == null)
        {
            Status.Reset();
            voice = Status.GetInstance(character).Next(conditions);
        }
        if (voice == null) return;
        AudioManager.I.StopVoice();
        voice.Play(voiceText);
    }

    protected override void OnDisabled() => AudioManager.I.StopVoice();

    /// What the girl who spoke last has left to say. The next home goes on with it.
    public static class Status
    {
        static readonly PerWorld<MyPageVoice?> instance = new(() => null);

        public static MyPageVoice GetInstance(Character character)
        {
            if (instance.Value is { } held && held.Same(character)) return held;
            var conditions = MyPageVoiceExtension.MyPageCondition(login: instance.Value == null);
            return instance.Value = new(character, GetVoices(character).Where(voice => voice.IsMatchCondition(conditions)));
        }

        public static void Reset() => instance.Value = null;

        public static IEnumerable<MyPageVoice.Voice> GetVoices(Character character) =>
            Master.CharacterCardVoice.ObjectList.Where(row => row.soundId == character.soundId).FilterByRarity(character.Rarity).ToVoice()
                .Concat(Master.CharacterProfileVoice.ObjectList.Where(row => row.characterProfileId == character.characterProfileId).ToVoice())
                .OrderByDescending(voice => voice.Condition.priority);
    }
}
