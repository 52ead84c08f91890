/*
 * Reads the school's event book from its document named "events".
 */
namespace Quorvin.LocalServer;

public sealed partial class Save
{
    public EventBook Events => documents.Get<EventBook>("events");
}
