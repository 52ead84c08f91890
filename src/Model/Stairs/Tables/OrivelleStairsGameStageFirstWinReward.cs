/*
 * Maps a row of orivelle_stairs_game_stage_first_win_rewards: a giftable and its quantity, tied to
 * a gameStageId.
 */
namespace Quorvin.Model.Master;

[MasterTable("orivelle_stairs_game_stage_first_win_rewards")]
public class OrivelleStairsGameStageFirstWinReward : MasterRecord
{
    public int gameStageId;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
    public bool isAttractive;
}
