namespace Quorvin.Model;

/// A voice line that the player has unlocked.
public class ExtraVoice
{
    public int id;
    public string title = "";
    public int cueId;
}
