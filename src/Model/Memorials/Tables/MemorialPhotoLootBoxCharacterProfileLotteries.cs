namespace Quorvin.Model.Master;

public class MemorialPhotoLootBoxCharacterProfileLotteries : MasterRecord
{
    public int groupId;
    public int characterProfileId;

    public CharacterProfile? CharacterProfile => Manager.Master.CharacterProfile.Get(characterProfileId);
}

public class MemorialPhotoLootBoxCharacterProfileLotteriesContainer : ArrayContainer<MemorialPhotoLootBoxCharacterProfileLotteries>;
