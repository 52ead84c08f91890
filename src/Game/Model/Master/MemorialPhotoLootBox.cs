/*
 * Describes a photo loot box whose profile, level and skill tree draws are each named by a group
 * id.
 */
namespace Quorvin.Model.Master;

public class MemorialPhotoLootBox : MasterRecord
{
    public string title = "";
    public int characterProfileLotteryGroupId;
    public int levelLotteryGroupId;
    public int skillTreeLotteryGroupId;
    public bool canMixer;
}

public class MemorialPhotoLootBoxContainer : ArrayContainer<MemorialPhotoLootBox>;
