using Quorvin.Characters;

namespace Quorvin.Scene;

/// A girl who would like to come.
public sealed class GiftSelectListItem : Component
{
    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly Text nameText = null!, asKnownAsText = null!;

    public void Set(Model.Master.Character character, GiftSelectListView giftSelectListView)
    {
        figure.Person = PersonIds.Of(character.characterProfileId);
        Get<MemberCard>()!.Show(character);
        (nameText.Value, asKnownAsText.Value) = (character.GetCharacterProfile()?.FullName ?? "", character.asKnownAs);
        Get<Button>().OnOneClick(() => giftSelectListView.Set(character));
    }
}
