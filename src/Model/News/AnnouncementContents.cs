/*
 * Wraps the list of announcements, which starts empty rather than null.
 */
namespace Quorvin.Model;

public class AnnouncementContents
{
    public List<AnnouncementContent> announcements = [];
}
