/*
 * Shows which cards could be linked to the given one. Set gathers them through Linkable.For,
 * chooses between the list and its two messages, and splits them by type into three groups that
 * Fill rebuilds.
 */
using System.Numerics;
using Type = Quorvin.Model.Master.MemorialLink.Type;

namespace Quorvin.Dialog.RelationChecker;

/// The cards to which this one could be linked, grouped by the effect.
public sealed class CharacterRelationLinkableList : Component
{
    [Layout] readonly ScrollView mainContent = null!;
    [Layout] readonly SceneObject statusListParent = null!, skillListParent = null!, positionListParent = null!, noMemberMessage = null!,
        underSRMessage = null!;
    [Layout] readonly CharacterRelationLinkableListItem listItemPrefab = null!;

    public void Set(ICharacter card)
    {
        // Below SSR the search is skipped and only underSRMessage shows, not noMemberMessage.
        bool tooCommon = card.Rarity < RarityEnum.SSR;
        List<Linkable> found = tooCommon ? [] : [.. Linkable.For(card)];
        (underSRMessage.Active, noMemberMessage.Active, mainContent.Object.Active) = (tooCommon, !tooCommon && found.Count == 0, found.Count > 0);
        Fill(statusListParent, found.FindAll(other => other.Type == Type.Status));
        Fill(skillListParent, found.FindAll(other => other.Type == Type.Skill));
        // Takes each type other than Status and Skill, so a newly added type would still appear
        // here.
        Fill(positionListParent, found.FindAll(other => other.Type is not (Type.Status or Type.Skill)));
        mainContent.NormalizedPosition = Vector2.One;
    }

    // The heading stands above the rows in a separate block.
    void Fill(SceneObject rows, List<Linkable> found)
    {
        // Without this, a second Set would add its rows to those of the previous card.
        rows.DestroyChildren();
        rows.Parent!.Active = found.Count > 0;
        foreach (var other in found) listItemPrefab.Object.Copy<CharacterRelationLinkableListItem>(rows).Set(other.Card);
    }
}
