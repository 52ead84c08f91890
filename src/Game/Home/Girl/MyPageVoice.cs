using Quorvin.Model.Master;
using Character = Quorvin.Model.Master.Character;

namespace Quorvin.Scene;

/// A girl's remaining lines, the most important first.
public sealed class MyPageVoice(Character character, IEnumerable<MyPageVoice.Voice> voices)
{
    readonly Queue<Voice> waiting = new(voices);

    public bool Same(Character other) => other.id == character.id;

    /// Null when she has said everything.
    public Voice? Next() => waiting.TryDequeue(out var voice) ? voice : null;

    /// One line, which belongs to a card by its sound set, or to a girl by her profile.
    public abstract record Voice(int Id, string File, CharacterVoiceCondition Condition)
    {
        public abstract string Words { get; }

        /// Also shows the text, if there is a balloon.
        public abstract void Play(CharacterVoiceText? voiceText);

        public bool IsMatchCondition(IReadOnlyDictionary<string, Func<bool>> conditions) =>
            conditions.TryGetValue(Condition.condition, out var test) && test();
    }

    public sealed record CardVoice(int Id, string File, CharacterVoiceCondition Condition) : Voice(Id, File, Condition)
    {
        public override string Words => AudioManager.I.CardLine(Id, File)?.Text ?? "";

        public override void Play(CharacterVoiceText? voiceText)
        {
            voiceText?.ContainsAndShowCardVoiceText(Id, File);
            AudioManager.I.PlayVoiceCard(Id, File);
        }
    }

    public sealed record ProfileVoice(int Id, string File, CharacterVoiceCondition Condition) : Voice(Id, File, Condition)
    {
        public override string Words => AudioManager.I.ProfileLine(Id, File)?.Text ?? "";

        public override void Play(CharacterVoiceText? voiceText)
        {
            voiceText?.ContainsAndShowProfileVoiceText(Id, File);
            AudioManager.I.PlayVoiceProfile(Id, File, withDucking: false);
        }
    }
}
