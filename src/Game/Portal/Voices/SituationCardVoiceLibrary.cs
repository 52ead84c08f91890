/*
 * Holds the table of card voice lines and picks those that a given card can play. A line must have
 * its cue in the card's sound sheet and fit the card's rarities.
 */
using Character = Quorvin.Model.Master.Character;

namespace Quorvin.Scene.CharacterPortalDetail;

/// The voice lines of the cards, with the rarity that unlocks each.
public sealed class SituationCardVoiceLibrary : DataLibrary<SituationCardVoiceLibrary>, IDataLibrary
{
    public static string Path => "Portal/Data/SituationCardVoiceLibrary";

    public List<Voice> voices = [];

    public IEnumerable<Voice> GetVoices(Character character)
    {
        string sheet = AudioManager.GetCardVoiceAcbFile(character.soundId);
        // Without a sheet the card has no lines.
        if (!AudioManager.I.AddCueSheet($"{sheet}.acb", addToCueSheetCacheController: false)) return [];
        var cues = AudioManager.I.AcbCueList($"{sheet}.acb").ToHashSet();
        // Sound id 1234 and voice 7 look for "character_001234_voice_007". Both ends of the rarity
        // range are included, and the base rarity has its own upper limit.
        return voices.Where(voice => cues.Contains($"character_{character.soundId:D6}_voice_{voice.voiceId:D3}")
            && voice.requireRarity <= character.Rarity && character.Rarity <= voice.upperCurrentRarity && character.BaseRarity <= voice.upperBaseRarity);
    }

    public sealed class Voice
    {
        public string titleKey = "";
        public int voiceId;
        public RarityEnum requireRarity, upperBaseRarity, upperCurrentRarity;

        public string Title => Localize.I.Get(titleKey);
    }
}
