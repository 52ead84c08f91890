/*
 * Holds a reward that belongs to a total login bonus through totalLoginBonusId.
 */
namespace Quorvin.Model.Master;

[MasterTable("total_login_bonus_contents")]
public class TotalLoginBonusContent : MasterRecord
{
    public int totalLoginBonusId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
