namespace Quorvin.Model;

public class PlayerSuccessProgress
{
    public const int Running = 1;

    public int storyId;
    public int status;

    /// Of this run, in the language of today.
    public SuccessMatch[] matches = [];
}
