/*
 * Links a voice file to a character profile and a voice condition.
 */
namespace Quorvin.Model.Master;

[MasterTable("character_profile_voices")]
public class CharacterProfileVoice : MasterRecord
{
    public int characterProfileId;
    public int characterVoiceConditionId;
    public string file = "";
}
