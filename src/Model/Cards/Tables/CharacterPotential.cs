/*
 * Turns a row of twelve plain numbers into a Potential object, wrapping each number in a new value
 * of its own.
 */
namespace Quorvin.Model.Master;

/// The initial hidden abilities of a card.
[MasterTable("character_potentials")]
public class CharacterPotential : MasterRecord
{
    public int willpower;
    public int durability;
    public int lucky;
    public int intelligence;
    public int throwing;
    public int baseRunning;
    public int baseStealing;
    public int leadership;
    public int resiliency;
    public int stretch;
    public int sharpness;
    public int quick;

    /// <summary>
    /// Builds a new Potential on each call, so it shows the card's initial values only. A field
    /// added to the row reaches the model only when it is assigned here as well.
    /// </summary>
    public Potential ToModel() => new()
    {
        Willpower = new(willpower),
        Durability = new(durability),
        Lucky = new(lucky),
        Intelligence = new(intelligence),
        Throwing = new(throwing),
        BaseRunning = new(baseRunning),
        BaseStealing = new(baseStealing),
        Leadership = new(leadership),
        Resiliency = new(resiliency),
        Stretch = new(stretch),
        Sharpness = new(sharpness),
        Quick = new(quick),
    };
}
