/*
 * Maps a row of orivelle_match_point_rewards: a giftable with its quantity, its youthRank and its
 * requireTotalYell.
 */
namespace Quorvin.Model.Master;

[MasterTable("orivelle_match_point_rewards")]
public class OrivelleMatchPointReward : MasterRecord
{
    public string title = "";
    public int youthRank;
    public int requireTotalYell;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
}
