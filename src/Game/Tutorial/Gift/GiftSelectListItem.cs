using Quorvin.Card;
using Quorvin.Characters;

namespace Quorvin.Scene;

/// A girl who wants to join, or who has joined.
public sealed class GiftSelectListItem : Component
{
    public const string Path = "Tutorial/CharacterGiftThumbnail";

    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly Image place = null!;
    [Layout] readonly Text nameText = null!, asKnownAsText = null!, strengthText = null!;

    /// <param name="giftSelectListView">The view with her details, if she can still be chosen.</param>
    public void Set(Model.Master.Character character, GiftSelectListView? giftSelectListView = null)
    {
        figure.Shot = Match.Bearing.Greeting(figure.Shot, character);
        place.Picture = CardPictures.Of(character, CardPart.Place);
        Get<MemberCard>()!.Show(character);
        (nameText.Value, asKnownAsText.Value) = (character.GetCharacterProfile()?.FullName ?? "", character.asKnownAs);
        if (giftSelectListView != null) strengthText.Value = Localize.I.Get($"GiftStrength{character.characterProfileId}");
        Get<Button>().OnOneClick(() => giftSelectListView?.Set(character));
    }
}
