/*
 * Holds the player's item stacks, in a list that starts empty.
 */
namespace Quorvin.Model;

public class PlayerItem
{
    public List<Item> items = [];
}
