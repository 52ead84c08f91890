/*
 * Bounds a bonus period; Chapter counts startAt as inside and expireAt as outside.
 */
namespace Quorvin.Model.OrivelleStairs;

public class Bonus
{
    public int startAt;
    public int expireAt;
    public int priority;
}
