/*
 * Carries one link, which stays null until something fills it in.
 */
namespace Quorvin.Model;

public sealed class MemorialLinkResponse
{
    public MemorialLink? memorialLink;
}
