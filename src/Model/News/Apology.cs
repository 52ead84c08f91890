namespace Quorvin.Model;

/// What the makers are sorry for.
public class Apology
{
    public string title = "";
    public string message = "";
}
