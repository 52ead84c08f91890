/*
 * Lists codes for the "serials" record; the list itself doesn't reject duplicates.
 */
namespace Quorvin.LocalServer;

public sealed class RedeemedCodes
{
    public List<string> codes = [];
}
