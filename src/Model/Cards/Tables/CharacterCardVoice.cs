namespace Quorvin.Model.Master;

public class CharacterCardVoice : MasterRecord
{
    public int soundId;
    public int characterVoiceConditionId;
    public string file = "";
}

public class CharacterCardVoiceContainer : ArrayContainer<CharacterCardVoice>;
