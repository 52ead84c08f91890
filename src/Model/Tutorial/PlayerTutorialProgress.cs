namespace Quorvin.Model;

/// The player's progress in the tutorial.
public partial class PlayerTutorialProgress
{
    public int progress;
    public bool finished;
    public bool isOldTutorialUser;
}
