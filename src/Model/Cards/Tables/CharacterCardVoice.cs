/*
 * Describes a row of character_card_voices, which links a sound id and a voice condition to a
 * file.
 */
namespace Quorvin.Model.Master;

[MasterTable("character_card_voices")]
public class CharacterCardVoice : MasterRecord
{
    public int soundId;
    public int characterVoiceConditionId;
    public string file = "";
}
