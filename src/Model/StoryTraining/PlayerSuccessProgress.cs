namespace Quorvin.Model;

public class PlayerSuccessProgress
{
    public int storyId;
    public int status; // 1 while a run waits to be resumed
}
