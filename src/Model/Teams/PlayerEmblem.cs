/*
 * Holds the emblems of a player, starting with an empty list.
 */
namespace Quorvin.Model;

public class PlayerEmblem
{
    public List<Emblem> emblems = [];
}
