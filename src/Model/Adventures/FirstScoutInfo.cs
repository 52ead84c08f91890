/*
 * Carries the square content ids of a first scouting offer; empty by default.
 */
namespace Quorvin.Model;

public class FirstScoutInfo
{
    public int[] adventureSquareContentIds = [];
}
