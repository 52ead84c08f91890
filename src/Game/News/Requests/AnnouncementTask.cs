/*
 * Fetches one announcement by its id without authentication; AnnouncementWithAuthTask reuses it
 * with another path and turns authentication on.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// One notice that everybody may read.
public class AnnouncementTask(ulong announcementId, string path = "/announcements") : ApiTask<AnnouncementContent>(Get, $"{path}/{announcementId}")
{
    protected override bool RequireAuthDefault => false;

    public AnnouncementContent? Announcement => Answer;
}
