namespace Quorvin.Model;

/// What a card has gained in drills.
public class StatusEffort
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public int ballSpeed;
    public int accuracy;
    public int stamina;
}
