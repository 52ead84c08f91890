namespace Quorvin.Model.Master;

public class CharacterProfileVoice : MasterRecord
{
    public int characterProfileId;
    public int characterVoiceConditionId;
    public string file = "";
}

public class CharacterProfileVoiceContainer : ArrayContainer<CharacterProfileVoice>;
