using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A component that shows the picture of an item of any kind.
public interface IItemThumbnail
{
    void SetItem(ItemAwakeningMaterial item);
    void SetItem(ItemGachaTicket item);
    void SetItem(ItemRecoverItem item);
    void SetItem(ItemRankingTicket item);
    void SetItem(ItemSkipTicket item);
    void SetItem(ItemTrustRankMaterial item);
    void SetItem(ItemMedal item);
    void SetItem(ItemSkillBook item);
    void SetItem(ItemTrainingMaterial item);
    void SetItem(ItemAdventureSupport item);
}
