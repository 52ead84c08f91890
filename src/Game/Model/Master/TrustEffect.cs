/*
 * Lists the status values that go with a trust rank and level of a character profile, for fielding
 * and pitching alike.
 */
namespace Quorvin.Model.Master;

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
}

public class TrustEffectContainer : ArrayContainer<TrustEffect>;
