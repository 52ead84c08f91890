/*
 * Reads the school's preferences, text by text key, from the document "preferences".
 */
namespace Quorvin.LocalServer;

public sealed partial class Save
{
    internal Dictionary<string, string> Preferences => documents.Get<Dictionary<string, string>>("preferences");
}
