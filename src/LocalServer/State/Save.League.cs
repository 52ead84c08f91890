/*
 * Reads the school's league state from its document named "league".
 */
namespace Quorvin.LocalServer;

public sealed partial class Save
{
    internal LeagueState League => documents.Get<LeagueState>("league");
}
