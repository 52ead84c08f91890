using Quorvin.Model.Master;
using Character = Quorvin.Model.Master.Character;

namespace Quorvin.Scene;

/// The lines that one girl still has to say, the most important first.
public sealed class MyPageVoice(Character character, IEnumerable<MyPageVoice.Voice> voices)
{
    readonly Queue<Voice> waiting = new(voices);

    public bool Same(Character other) => other.id == character.id;

    /// Whatever the hour. Null when she has said everything.
    public Voice? Next() => waiting.TryDequeue(out var voice) ? voice : null;

    /// Null when she has said everything.
    public Voice? Next(IReadOnlyDictionary<string, Func<bool>> conditions)
    {
        while (waiting.TryDequeue(out var voice))
            if (voice.IsMatchCondition(conditions)) return voice;
        return null;
    }

    /// One line: of a card by its sound set, or of a person by her profile.
    public abstract record Voice(int Id, string File, CharacterVoiceCondition Condition)
    {
        /// Shows the words, too, where there is a balloon.
        public abstract void Play(CharacterVoiceText? voiceText);

        public bool IsMatchCondition(IReadOnlyDictionary<string, Func<bool>> conditions) =>
            conditions.TryGetValue(Condition.condition, out var test) && test();
    }

    public sealed record CardVoice(int Id, string File, CharacterVoiceCondition Condition) : Voice(Id, File, Condition)
    {
        public override void Play(CharacterVoiceText? voiceText)
        {
            voiceText?.ContainsAndShowCardVoiceText(Id, File);
            AudioManager.I.PlayVoiceCard(Id, File);
        }
    }

    public sealed record ProfileVoice(int Id, string File, CharacterVoiceCondition Condition) : Voice(Id, File, Condition)
    {
        public override void Play(CharacterVoiceText? voiceText)
        {
            voiceText?.ContainsAndShowProfileVoiceText(Id, File);
            AudioManager.I.PlayVoiceProfile(Id, File, withDucking: false);
        }
    }
}
