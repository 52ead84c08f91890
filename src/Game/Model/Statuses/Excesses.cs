namespace Quorvin.Model;

/// How often a card has broken the limit of each status.
public class Excesses
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public int ballSpeed;
    public int accuracy;
    public int stamina;
}
