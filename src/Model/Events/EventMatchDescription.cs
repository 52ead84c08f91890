/*
 * Holds the title and the marked-up text that describe an event match.
 */
namespace Quorvin.Model;

public class EventMatchDescription
{
    public string title = "";
    public string content = ""; // with markup
}
