namespace Quorvin.Model.Master;

/// What a girl's trust adds to all her cards.
[MasterTable("trust_effects")]
public class TrustEffect : MasterRecord
{
    public int characterProfileId;
    public int rank;
    public int level;
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public int ballSpeed;
    public int accuracy;
    public int stamina;

    public FielderStatus ToFielderStatus() => new() { meet = meet, power = power, agility = agility, defence = defence };

    public PitcherStatus ToPitcherStatus() => new() { ballSpeed = ballSpeed, accuracy = accuracy, stamina = stamina };
}
