/*
 * Reads the school's relations to other schools from the document "sisters".
 */
namespace Quorvin.LocalServer;

public sealed partial class Save
{
    internal SisterState Sisters => documents.Get<SisterState>("sisters");
}
