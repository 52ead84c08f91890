/*
 * Holds a fielder's statuses; suitability is kept out of the JSON.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

public class FielderStatus
{
    public int meet;
    public int power;
    public int agility;
    public int defence;
    [JsonIgnore] public FielderSuitability suitability = new();
}
