namespace Quorvin.Model;

public class EventMatchDescription
{
    public uint id;
    public string title = "";
    public string category = "";
    public string content = ""; // marked up
    public uint priority;
    public uint startAt; // Unix seconds
}
