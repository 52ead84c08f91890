namespace Quorvin.Network;

/// One notice for this player.
public class AnnouncementWithAuthTask(ulong announcementId) : AnnouncementTask(announcementId, "/announcements_with_auth")
{
    protected override bool RequireAuthDefault => true;
}
