namespace Quorvin.Model.Master;

public class CharacterSerifInVoice : MasterRecord
{
    public int characterProfileId;
    public int soundId;
    public int cueId;
    public string serif = "";
}

public class CharacterSerifInVoiceContainer : ArrayContainer<CharacterSerifInVoice>;
