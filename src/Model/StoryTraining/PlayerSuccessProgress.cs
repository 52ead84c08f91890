namespace Quorvin.Model;

public class PlayerSuccessProgress
{
    public const int Running = 1;

    public int storyId;
    public int status;
}
