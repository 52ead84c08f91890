/*
 * Holds the success mode's tutorial story, rank limit and points, and the skip conditions with the
 * tickets required.
 */
namespace Quorvin.Model.Constants;

public class Success
{
    public int tutorialStoryId;
    public int youthRankLimit;
    public int masterModeRequirePointGrate;
    public int resetPoint;
    public Skip skip = new();

    public class Skip
    {
        public int requireGrade;
        public int numberMax;
        public int[] requireTicketNums = [];
    }
}
