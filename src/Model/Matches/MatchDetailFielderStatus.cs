/*
 * Holds an opponent's four fielder values and puts them into a new FielderStatus, with a default
 * suitability if there is none.
 */
namespace Quorvin.Model;

public class MatchDetailFielderStatus
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    public FielderSuitability? suitability;

    public FielderStatus ToFielderStatus() =>
        new() { meet = meet, power = power, agility = agility, defence = defence, suitability = suitability ?? new() };
}
