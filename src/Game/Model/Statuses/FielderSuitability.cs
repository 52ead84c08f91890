/*
 * Holds a value for each fielding position apart from the pitcher.
 */
namespace Quorvin.Model;

public class FielderSuitability
{
    public int catcher;
    public int first;
    public int second;
    public int third;
    public int shortstop;
    public int left;
    public int center;
    public int right;
}
