namespace Quorvin.Model.Master;

public class CharacterHallOfFameSpeech : MasterRecord
{
    public int characterProfileId;
    public string hallOfFameSpeech = "";
}

public class CharacterHallOfFameSpeechContainer : ArrayContainer<CharacterHallOfFameSpeech>;
