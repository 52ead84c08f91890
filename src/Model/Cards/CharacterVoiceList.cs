/*
 * Wraps the extra voices in a list that starts empty.
 */
namespace Quorvin.Model;

public class CharacterVoiceList
{
    public List<ExtraVoice> extraVoices = [];
}
