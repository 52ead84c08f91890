namespace Quorvin.GUI;

/// The voice of any of the player's nine.
public sealed class InOrderCharacterVoicePlayer : PlayAudio
{
    const int DefaultCharacterId = 1, DefaultSoundId = 101001, Nine = 9;

    [Layout] int overrideProfileId, successStoryId;
    [Layout] readonly int overrideSoundId;

    public void OverrideProfileId(int id) => overrideProfileId = id;
    public void OverrideStoryId(int storyId) => successStoryId = storyId;

    public void PlayVoiceProfile(string voiceName)
    {
        if (overrideProfileId >= 1) PlayVoiceProfile(overrideProfileId, voiceName);
        else if (!Player.Team.IsValid()) PlayVoiceProfile(DefaultCharacterId, voiceName);
        else if (AnyOf(successStoryId >= 1 ? Player.SuccessOrder.GetOrderByStoryId(successStoryId)?.Characters : Starters) is { } card)
            PlayVoiceProfile(card.CharacterProfileId, voiceName);
    }

    public void PlayVoiceCard(string voiceName)
    {
        if (overrideSoundId >= 1) PlayVoiceCard(overrideSoundId, voiceName);
        else if (!Player.Team.IsValid()) PlayVoiceCard(DefaultSoundId, voiceName);
        else if (AnyOf(Starters)?.CharacterMaster is { } row) PlayVoiceCard(row.soundId, voiceName);
    }

    static List<TeamCharacter> Starters => Player.Team.Data!.order!.GetStartingMembers();

    // An animation calls this: it must go on without a voice.
    Character? AnyOf(List<TeamCharacter>? members)
    {
        var card = members?.ElementAtOrDefault(World.Random.Next(Nine))?.Character;
        if (card == null) Log.Warning($"[InOrderCharacterVoicePlayer] there is nobody to speak among {members?.Count ?? 0}");
        return card;
    }
}
