namespace Quorvin.Model;

/// An apology by the makers of the game.
public class Apology
{
    public string title = "";
    public string message = "";
}
