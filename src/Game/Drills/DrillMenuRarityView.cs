/*
 * Fills the header of a drill panel. SetDrill takes the texts from a field's drill, hands them to
 * Set and picks the look for the rarity, while Set alone leaves the look unchanged.
 */
namespace Quorvin.Scene.Drill;

/// The header of a drill panel: the field and its drill. Rare drills look different.
public sealed class DrillMenuRarityView : Component
{
    static readonly string[] FieldIcons = ["glove", "pitch", "bat", "runner"];

    [Layout] readonly Text fieldName = null!, drillTitle = null!, drillDescription = null!;
    [Layout] readonly Image fieldIcon = null!;
    [Layout] readonly List<SceneObject> menuTypes = [];

    public void SetDrill(DrillField field)
    {
        var drill = field.drill?.DrillMaster;
        Set(field.drillFieldId, drill?.title ?? "", drill?.DescriptionText ?? "");
        // The rarity is the index of its look. Without a drill no index equals null, so all looks
        // are turned off.
        foreach (var (rarity, look) in menuTypes.Index()) look.Active = rarity == drill?.rarity;
    }

    public void Set(int drillFieldId, string title, string words)
    {
        (fieldName.Value, drillTitle.Value, drillDescription.Value) = (Localize.I.Get($"DrillField{drillFieldId}"), title, words);
        // Field ids start at 1, so field 2 gets "pitch"; an id outside 1 to 4 throws.
        fieldIcon.Picture = Picture.Find($"ui/icons/{FieldIcons[drillFieldId - 1]}");
    }
}
