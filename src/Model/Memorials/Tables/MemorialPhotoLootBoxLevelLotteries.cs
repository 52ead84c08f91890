namespace Quorvin.Model.Master;

public class MemorialPhotoLootBoxLevelLotteries : MasterRecord
{
    public int groupId;
    public int level;
}

public class MemorialPhotoLootBoxLevelLotteriesContainer : ArrayContainer<MemorialPhotoLootBoxLevelLotteries>;
