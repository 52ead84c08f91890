using System.Numerics;
using Type = Quorvin.Model.Master.MemorialLink.Type;

namespace Quorvin.Dialog.RelationChecker;

/// To whom a card could be bound, by what it would give.
public sealed class CharacterRelationLinkableList : Component
{
    [Layout] readonly ScrollView _mainContent = null!;
    [Layout] readonly SceneObject _statusListParent = null!, _skillListParent = null!, _positionListParent = null!, _noMemberMessage = null!,
        _underSRMessage = null!;
    [Layout] readonly CharacterRelationLinkableListItem _listItemPrefab = null!;

    public void Set(ICharacter card)
    {
        bool tooCommon = card.Rarity < RarityEnum.SSR;
        List<Linkable> found = tooCommon ? [] : [.. Linkable.For(card)];
        (_underSRMessage.Active, _noMemberMessage.Active, _mainContent.Object.Active) = (tooCommon, !tooCommon && found.Count == 0, found.Count > 0);
        Fill(_statusListParent, found.FindAll(other => other.Type == Type.Status));
        Fill(_skillListParent, found.FindAll(other => other.Type == Type.Skill));
        Fill(_positionListParent, found.FindAll(other => other.Type is not (Type.Status or Type.Skill)));
        _mainContent.NormalizedPosition = Vector2.One;
    }

    // Its heading stands above it in a block of its own.
    void Fill(SceneObject rows, List<Linkable> found)
    {
        rows.DestroyChildren();
        rows.Parent!.Active = found.Count > 0;
        foreach (var other in found) _listItemPrefab.Object.Copy<CharacterRelationLinkableListItem>(rows).Set(other.Card);
    }
}
