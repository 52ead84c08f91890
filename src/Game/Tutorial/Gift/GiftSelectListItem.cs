using Quorvin.Card;
using Quorvin.Characters;

namespace Quorvin.Scene;

/// A girl who would like to come, or has come by herself.
public sealed class GiftSelectListItem : Component
{
    public const string Path = "Tutorial/CharacterGiftThumbnail";

    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly Image place = null!;
    [Layout] readonly Text nameText = null!, asKnownAsText = null!, strengthText = null!;

    /// <param name="pose">Unlike those beside her.</param>
    /// <param name="giftSelectListView">Where she is looked at more closely, if she is still to be chosen.</param>
    public void Set(Model.Master.Character character, string pose, GiftSelectListView? giftSelectListView = null)
    {
        figure.Shot = Match.Bearing.Greeting(figure.Shot, character) with { Pose = pose };
        place.Picture = CardPictures.Of(character, CardPart.Place);
        Get<MemberCard>()!.Show(character);
        (nameText.Value, asKnownAsText.Value) = (character.GetCharacterProfile()?.FullName ?? "", character.asKnownAs);
        if (giftSelectListView != null) strengthText.Value = Localize.I.Get($"GiftStrength{character.characterProfileId}");
        Get<Button>().OnOneClick(() => giftSelectListView?.Set(character, pose));
    }
}
