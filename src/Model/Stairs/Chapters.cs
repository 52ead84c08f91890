/*
 * Wraps a list of chapters together with one flag for the day.
 */
namespace Quorvin.Model.OrivelleStairs;

public class Chapters
{
    public List<Chapter> chapters = [];
    public bool isSorvaneDay;
}
