using Quorvin.Model;

namespace Quorvin.Network;

/// The notices that everybody may read.
public class AnnouncementsTask(string path = "/announcements") : ApiTask<AnnouncementContents>(Get, path)
{
    protected override bool RequireAuthDefault => false;

    public AnnouncementContents? Announcements => Answer;
}
