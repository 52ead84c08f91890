/*
 * Holds a hit ball's path as whole numbers; unlike in LuaData.Ballistic, the direction is an int.
 */
namespace Quorvin.Model;

public class MatchBallistic
{
    public int direction;
    public int angle;
    public int area;
}
