/*
 * Puts a character profile into a lottery group, which MemorialPhotoLootBox names by
 * characterProfileLotteryGroupId.
 */
namespace Quorvin.Model.Master;

public class MemorialPhotoLootBoxCharacterProfileLotteries : MasterRecord
{
    public int groupId;
    public int characterProfileId;
}

public class MemorialPhotoLootBoxCharacterProfileLotteriesContainer : ArrayContainer<MemorialPhotoLootBoxCharacterProfileLotteries>;
