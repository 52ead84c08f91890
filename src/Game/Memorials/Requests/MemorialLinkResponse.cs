/*
 * Carries the link that a request returns, or null without one.
 */
namespace Quorvin.Network.MemorialLink;

public sealed class MemorialLinkResponse
{
    public Model.MemorialLink? memorialLink;
}
