namespace Quorvin.Model;

/// A line of a girl that the player has won.
public class ExtraVoice
{
    public int id;
    public string title = "";
    public int cueId;
}
