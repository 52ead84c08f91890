namespace Quorvin.Model;

/// How far the player has come in the tutorial.
public partial class PlayerTutorialProgress
{
    public int progress;
    public bool finished;
    public bool isOldTutorialUser;
}
