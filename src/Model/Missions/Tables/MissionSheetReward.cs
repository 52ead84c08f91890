/*
 * Holds the rewards for whole sheets; a sheet without rows has none.
 */
namespace Quorvin.Model.Master;

[MasterTable("mission_sheet_rewards")]
public class MissionSheetReward : MasterRecord
{
    public int missionSheetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
