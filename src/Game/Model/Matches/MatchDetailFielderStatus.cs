/*
 * Carries a fielder's statuses in match details; suitability may be null.
 */
namespace Quorvin.Model;

public partial class MatchDetailFielderStatus
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public FielderSuitability? suitability;
}
