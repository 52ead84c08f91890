/*
 * Holds the numbers for the three states of a quest.
 */
namespace Quorvin.Model.Constants;

public class Quest
{
    public State state = new();

    public class State
    {
        public int start;
        public int inProgress;
        public int finish;
    }
}
