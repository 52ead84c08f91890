namespace Quorvin.Network;

/// Opens the emblem board to the player.
public class EmblemReleaseTask() : ApiTask(Post, "/emblems/release")
{
    protected override void UpdateModel()
    {
        if (Player.User.Data?.user is { } user) user.emblemReleasedAt = TimeManager.ClientTimeStamp;
        Player.Emblem.Set(new());
    }
}
