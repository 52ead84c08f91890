namespace Quorvin.Network;

/// The player has seen how a pair grew closer.
public class BuddiesUnlockAnimationTask(int primaryProfileId, int secondaryProfileId, int level) : ApiTask(Post, "/buddies/unlock_animation")
{
    protected override void PrepareRequest()
    {
        // The server knows a pair by its smaller id first.
        AddRequestBody("primaryProfileId", Math.Min(primaryProfileId, secondaryProfileId));
        AddRequestBody("secondaryProfileId", Math.Max(primaryProfileId, secondaryProfileId));
        AddRequestBody("level", level);
    }
}
