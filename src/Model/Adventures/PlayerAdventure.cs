namespace Quorvin.Model;

public class PlayerAdventure
{
    public Adventure? adventure; // null without a current adventure
}
