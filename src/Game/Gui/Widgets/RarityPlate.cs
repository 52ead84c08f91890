/*
 * Builds theme keys from the rarity's enum name; a value set before creation is only stored, until
 * OnCreated paints it.
 */
namespace Quorvin.GUI;

/// The slanted plate with a rarity.
public sealed class RarityPlate : Component
{
    [Layout] readonly Shape plate = null!;
    [Layout] readonly Text label = null!;

    [Layout] public RarityEnum Rarity
    {
        get;
        set
        {
            field = value;
            if (Created) Paint();
        }
    }

    protected override void OnCreated() => Paint();

    void Paint()
    {
        // UR gives "rarity.UR.plate right", another rarity just "rarity.{Rarity}.plate".
        plate.Fill = Fill.Parse($"rarity.{Rarity}.plate{(Rarity == RarityEnum.UR ? " right" : "")}");
        label.Color = Theme.Color($"rarity.{Rarity}.plateText");
        label.Value = $"{Rarity}";
    }
}
