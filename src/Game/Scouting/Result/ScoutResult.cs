/*
 * Builds one item for each card of a draw and passes taps and long presses on to its owner.
 * SetCharacters replaces the whole row: it destroys the earlier items, then copies the template
 * once per card. The two callbacks are read at the moment of the tap, so they can be assigned
 * after the items exist.
 */
namespace Quorvin.GUI;

/// The cards of a draw, in their order.
public sealed class ScoutResult : Component
{
    [Layout] readonly ScoutResultCharacterItem card = null!;
    [Layout] readonly SceneObject place = null!;

    /// The position for a single card.
    [Layout] readonly SceneObject? placeAlone;

    readonly List<ScoutResultCharacterItem> resultItems = [];

    public Action<ScoutResultCharacterItem>? OnScoutResultItemClick { get; set; }
    public Action<ScoutResultCharacterItem>? OnScoutResultItemLongPress { get; set; }

    /// <summary>
    /// Filtered anew on each enumeration, so an item drops out as soon as its IsSold is true.
    /// </summary>
    public IEnumerable<ScoutResultCharacterItem> RemainItems => resultItems.Where(item => !item.IsSold);

    public void SetCharacters(IEnumerable<ICharacter> characters)
    {
        foreach (var item in resultItems) item.Object.Destroy();
        resultItems.Clear();
        var models = characters.ToList();
        foreach (var model in models)
        {
            // A single card goes to placeAlone if the layout has one; ten cards go to place.
            var item = card.Object.Copy<ScoutResultCharacterItem>(models.Count == 1 && placeAlone != null ? placeAlone : place);
            item.SetCharacter(model);
            // The details of a sold card can't be opened.
            item.OnClick(() => { if (!item.IsSold) OnScoutResultItemClick?.Invoke(item); });
            item.OnLongPress(() => { if (!item.IsSold) OnScoutResultItemLongPress?.Invoke(item); });
            resultItems.Add(item);
        }
    }
}
