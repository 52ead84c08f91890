namespace Quorvin.Model.Master;

public class CharacterVoiceExtraVoice : MasterRecord
{
    public string title = "";
    public int characterProfileId;
    public int cueId;
}

public class CharacterVoiceExtraVoiceContainer : ArrayContainer<CharacterVoiceExtraVoice>;
