using Quorvin.Model.Auth;

namespace Quorvin.Network;

/// Asks for a new password that opens this school elsewhere.
public class LinksPasswordTask() : ApiTask<LinksCreate>(Post, "/zell/links_neo")
{
    public LinksCreate? ResponseLinksCreate => Answer;
}
