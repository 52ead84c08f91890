/*
 * Carries a single id as text, null until it is assigned.
 */
namespace Quorvin.Model.Auth;

public class LinksShow
{
    public string? olg_id;
}
