namespace Quorvin.Network;

/// Loads one public announcement.
public class AnnouncementTask(ulong announcementId, string path = "/announcements") : ApiTask<AnnouncementContent>(Get, $"{path}/{announcementId}")
{
    protected override bool RequireAuthDefault => false;

    public AnnouncementContent? Announcement => Answer;
}

/// Loads one announcement for this player.
public class AnnouncementWithAuthTask(ulong announcementId) : AnnouncementTask(announcementId, "/announcements_with_auth")
{
    protected override bool RequireAuthDefault => true;
}

/// Loads the public announcements.
public class AnnouncementsTask(string path = "/announcements") : ApiTask<AnnouncementContents>(Get, path)
{
    protected override bool RequireAuthDefault => false;

    public AnnouncementContents? Announcements => Answer;
}

/// Loads the announcements for this player.
public class AnnouncementsWithAuthTask() : AnnouncementsTask("/announcements_with_auth")
{
    protected override bool RequireAuthDefault => true;
}

/// Loads the operator's apologies, and marks the gifts with them as received.
public class ApologiesTask() : ApiTask<Apologies>(Post, "/apologies")
{
    public bool IsReceived => Answer?.apologies.Count > 0;

    protected override void UpdateModel() => UserDataModified = IsReceived;
}

/// Loads the news.
public class BroadcastsTask() : ApiTask<Broadcasts>(Get, "/broadcasts")
{
    public Broadcasts? BroadcastsResponse => Answer;

    protected override void UpdateModel() => Player.Broadcasts.Set(Answer);
}

/// Loads the description of a match event.
public class EventMatchDescriptionTask(uint id) : ApiTask<EventMatchDescription>(Get, $"/events/announcements/{id}")
{
    public EventMatchDescription? EventMatchDescription => Answer;
}
