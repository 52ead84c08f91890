/*
 * Holds the player's limits and rates: star exchange, act recovery, both capacities and the money
 * caps.
 */
namespace Quorvin.Model.Constants;

public class User
{
    public int starPieceExchaneRate; // pieces for one star
    public int starForRecoverAct;
    public CharacterCapacity characterCapacity = new();
    public WarehouseCapacity warehouseCapacity = new();
    public int maxClubBudget;
    public int maxPocketMoney;
}
