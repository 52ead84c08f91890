/*
 * Holds the read ids in the form that Announcement stores.
 */
namespace Quorvin.Model;

public class AnnouncementReadEntity
{
    public List<int> ids = [];
}
