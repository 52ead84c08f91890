/*
 * Holds the numbers that stand for the four elements.
 */
namespace Quorvin.Model.Constants;

public class Element
{
    public int element1;
    public int element2;
    public int element3;
    public int element4;
}
