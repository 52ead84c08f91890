namespace Quorvin.Model;

public class PlayerAdventure
{
    public Adventure? adventure; // none while no adventure is on
}
