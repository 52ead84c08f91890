/*
 * Holds a voice condition as text, together with a priority number.
 */
namespace Quorvin.Model.Master;

[MasterTable("character_voice_conditions")]
public class CharacterVoiceCondition : MasterRecord
{
    public string condition = "";
    public int priority;
}
