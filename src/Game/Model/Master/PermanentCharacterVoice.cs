namespace Quorvin.Model.Master;

public class PermanentCharacterVoice : MasterRecord
{
    public int profileId;
    public int order;
    public string category = "";
    public string title = "";
    public int voiceId;
}

public class PermanentCharacterVoiceContainer : ArrayContainer<PermanentCharacterVoice>;
