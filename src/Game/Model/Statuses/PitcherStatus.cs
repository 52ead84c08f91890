/*
 * Holds a pitcher's statuses; suitability is kept out of the JSON.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

public class PitcherStatus
{
    public int ballSpeed; // km/h
    public int accuracy;
    public int stamina;
    [JsonIgnore] public PitcherSuitability suitability = new();
}
