/*
 * Holds the numbers for the three states of a story page button.
 */
namespace Quorvin.Model.Constants;

public class Events
{
    public StoryPageButtonStatus storyPageButtonStatus = new();

    public class StoryPageButtonStatus
    {
        public int hide;
        public int inactive;
        public int active;
    }
}
