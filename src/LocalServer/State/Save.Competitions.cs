/*
 * Reads the school's competition state from its document named "competitions".
 */
namespace Quorvin.LocalServer;

public sealed partial class Save
{
    internal CompetitionState Competitions => documents.Get<CompetitionState>("competitions");
}
