namespace Quorvin.Model;

/// The best players of a level.
public class LeagueTotalHeroine
{
    public int fielderCharacterId;
    public int pitcherCharacterId;
}
