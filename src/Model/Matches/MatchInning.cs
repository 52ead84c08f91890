namespace Quorvin.Model;

public class MatchInning
{
    public List<MatchAtBat> top = [];
    public List<MatchAtBat> bottom = [];
}
