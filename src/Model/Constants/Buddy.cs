/*
 * Holds the highest level of a buddy.
 */
namespace Quorvin.Model.Constants;

public class Buddy
{
    public int levelMax;
}
