/*
 * Keeps the unlocked voice lines in a dictionary keyed by profile id, where Update replaces a
 * girl's whole list and Add extends it by one line.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// The voice lines that the player has unlocked, by girl.
public class PlayerCharacterVoiceController : PlayerModelController<Dictionary<int, CharacterVoiceList>>
{
    public void Update(int profileId, CharacterVoiceList voiceList) => Lists[profileId] = voiceList;

    public void Add(CharacterVoiceExtraVoice master)
    {
        if (!Lists.TryGetValue(master.characterProfileId, out var list)) Lists[master.characterProfileId] = list = new();
        // A line whose id is already in the list is skipped, so repeating an unlock changes
        // nothing.
        if (list.extraVoices.Exists(voice => voice.id == master.id)) return;
        list.extraVoices.Add(new() { id = master.id, title = master.title, cueId = master.cueId });
    }

    /// <summary>
    /// An unknown profile gives a new empty list that isn't stored, so changes made to it are lost.
    /// </summary>
    public CharacterVoiceList GetByProfileId(int profileId) => Data?.GetValueOrDefault(profileId) ?? new();

    Dictionary<int, CharacterVoiceList> Lists
    {
        get
        {
            if (Data == null) Set([]);
            return Data!;
        }
    }
}
