namespace Quorvin.Model;

public class PlayerSuccessProgress
{
    public const int Running = 1;

    public int storyId;
    public int status;

    /// The matches of this run, in the current language.
    public SuccessMatch[] matches = [];
}
