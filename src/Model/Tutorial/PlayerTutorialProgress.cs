namespace Quorvin.Model;

/// How far the player has come in the tutorial.
public partial class PlayerTutorialProgress
{
    public int progress;
    public bool finished;
    public bool isOldTutorialUser;

    /// Where the girl whom the player has chosen begins, and for whom.
    public int debutPosition, relievedProfileId;

    /// Who stood there before, if she plays elsewhere now.
    public int movedProfileId, movedPosition;
}
