/*
 * Holds the point cap of a chapter, the ids of special stages and the page denominator.
 */
namespace Quorvin.Model.Constants;

public class OrivelleStairs
{
    public int chapterProgressMaxPoint;
    public int tutorialStageId;
    public int firstStoryStageId;
    public int firstGameStageId;
    public int pageDenominator;
}
