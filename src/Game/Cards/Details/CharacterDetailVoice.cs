/*
 * Plays the next line of a card at each call and starts over after the last one. The list in use
 * is kept between calls and replaced when another card is asked for.
 */
using Character = Quorvin.Model.Master.Character;

namespace Quorvin.Scene;

/// Plays a card's lines one after another, and repeats them.
public sealed class CharacterDetailVoice : Component
{
    [Layout] readonly CharacterVoiceText voiceText = null!;

    MyPageVoice? instance;

    public void PlayVoice(Character card)
    {
        if (instance?.Same(card) != true) instance = GetMyPageVoice(card);
        // Next gives null at the end of the list, so a new list is made and its first line is
        // played. If that is null too, the card has no lines, and the method returns without
        // stopping a voice that is playing.
        var voice = instance.Next() ?? (instance = GetMyPageVoice(card)).Next();
        if (voice == null) return;
        AudioManager.I.StopVoice();
        voice.Play(voiceText);
    }

    /// <summary>
    /// Takes the rows that share the card's sound id and suit its rarity, with the highest priority
    /// first.
    /// </summary>
    static MyPageVoice GetMyPageVoice(Character card) => new(card,
        Master.CharacterCardVoice.ObjectList.Where(row => row.soundId == card.soundId).FilterByRarity(card.Rarity).ToVoice()
            .OrderByDescending(voice => voice.Condition.priority));

    /// <summary>
    /// Forgets the place in the list, so the next showing starts with the first line again.
    /// </summary>
    protected override void OnDisabled()
    {
        instance = null;
        AudioManager.I.StopVoice();
    }
}
