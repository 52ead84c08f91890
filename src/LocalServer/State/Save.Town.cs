/*
 * Reads the school's errand state from its document named "errands".
 */
namespace Quorvin.LocalServer;

public sealed partial class Save
{
    internal ErrandState Errands => documents.Get<ErrandState>("errands");
}
