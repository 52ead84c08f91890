namespace Quorvin.Network;

/// The notices for this player.
public class AnnouncementsWithAuthTask() : AnnouncementsTask("/announcements_with_auth")
{
    protected override bool RequireAuthDefault => true;
}
