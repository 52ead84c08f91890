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
            // The girl must not speak while another screen is in front.
            if (SceneManager.I.CurrentScene is MyPageScene) PlayNextVoice(character, voiceText);
            Repeat(character, voiceText);
        });
    }

    static void PlayNextVoice(Character character, CharacterVoiceText voiceText)
    {
        if (Status.Next(character) is { } voice) Status.Say(voice, voiceText);
    }

    protected override void OnDisabled() => AudioManager.I.StopVoice();

    /// What the girls at home have said, the latest last. Stored by text, because several voices share one.
    public static class Status
    {
        static readonly PerWorld<List<string>> Said = new(() => []);

        /// Among the lines that suit the time of day, she first says new ones, then the one that was heard longest ago.
        public static MyPageVoice.Voice? Next(Character character)
        {
            var conditions = MyPageVoiceExtension.MyPageCondition(login: true);
            return GetVoices(character).Where(voice => voice.IsMatchCondition(conditions)).MinBy(voice => Said.Value.IndexOf(voice.Words));
        }

        public static void Say(MyPageVoice.Voice voice, CharacterVoiceText? voiceText)
        {
            Said.Value.Remove(voice.Words);
            Said.Value.Add(voice.Words);
            AudioManager.I.StopVoice();
            voice.Play(voiceText);
        }

        public static IEnumerable<MyPageVoice.Voice> GetVoices(Character character) =>
            Master.CharacterCardVoice.ObjectList.Where(row => row.soundId == character.soundId).FilterByRarity(character.Rarity).ToVoice()
                .Concat(Master.CharacterProfileVoice.ObjectList.Where(row => row.characterProfileId == character.characterProfileId).ToVoice())
                .OrderByDescending(voice => voice.Condition.priority);
    }
}
