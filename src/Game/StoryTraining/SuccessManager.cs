namespace Quorvin.Success;

/// Looks after the runs of the story training.
public static class SuccessManager
{
    /// Offers to go on with a run that was broken off. False when there is none; otherwise another screen comes.
    public static bool TryAndAskResume() => false;
}
