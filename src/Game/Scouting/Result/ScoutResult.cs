using Quorvin.Model;

namespace Quorvin.GUI;

/// The cards of a draw, as they came.
public sealed class ScoutResult : Component
{
    [Layout] readonly ScoutResultCharacterItem card = null!;
    [Layout] readonly SceneObject place = null!;

    readonly List<ScoutResultCharacterItem> resultItems = [];

    public Action<ScoutResultCharacterItem>? OnScoutResultItemClick { get; set; }
    public Action<ScoutResultCharacterItem>? OnScoutResultItemLongPress { get; set; }

    public IEnumerable<ScoutResultCharacterItem> RemainItems => resultItems.Where(item => !item.IsSold);

    public void SetCharacters(IEnumerable<ICharacter> characters)
    {
        place.DestroyChildren();
        resultItems.Clear();
        foreach (var model in characters)
        {
            var item = card.Object.Copy<ScoutResultCharacterItem>(place);
            item.SetCharacter(model);
            item.OnClick(() => OnScoutResultItemClick?.Invoke(item));
            item.OnLongPress(() => OnScoutResultItemLongPress?.Invoke(item));
            resultItems.Add(item);
        }
    }
}
