namespace Quorvin.Network;

/// One notice that everybody may read.
public class AnnouncementTask(ulong announcementId, string path = "/announcements") : ApiTask<AnnouncementContent>(Get, $"{path}/{announcementId}")
{
    protected override bool RequireAuthDefault => false;

    public AnnouncementContent? Announcement => Answer;
}

/// One notice for this player.
public class AnnouncementWithAuthTask(ulong announcementId) : AnnouncementTask(announcementId, "/announcements_with_auth")
{
    protected override bool RequireAuthDefault => true;
}

/// The notices that everybody may read.
public class AnnouncementsTask(string path = "/announcements") : ApiTask<AnnouncementContents>(Get, path)
{
    protected override bool RequireAuthDefault => false;

    public AnnouncementContents? Announcements => Answer;
}

/// The notices for this player.
public class AnnouncementsWithAuthTask() : AnnouncementsTask("/announcements_with_auth")
{
    protected override bool RequireAuthDefault => true;
}

/// What the operator has to apologise for. The gifts with it count as received then.
public class ApologiesTask() : ApiTask<Apologies>(Post, "/apologies")
{
    public bool IsReceived => Answer?.apologies.Count > 0;

    protected override void UpdateModel() => UserDataModified = IsReceived;
}

/// The news.
public class BroadcastsTask() : ApiTask<Broadcasts>(Get, "/broadcasts")
{
    public Broadcasts? BroadcastsResponse => Answer;

    protected override void UpdateModel() => Player.Broadcasts.Set(Answer);
}

/// What a match event is about.
public class EventMatchDescriptionTask(uint id) : ApiTask<EventMatchDescription>(Get, $"/events/announcements/{id}")
{
    public EventMatchDescription? EventMatchDescription => Answer;
}
