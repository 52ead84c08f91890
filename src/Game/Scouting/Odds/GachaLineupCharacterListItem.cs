using System.Globalization;
using Quorvin.Card;
using Quorvin.Dialog;

namespace Quorvin.GUI;

/// A line of the odds.
public sealed class GachaLineupCharacterListItem : Component
{
    [Layout] readonly SceneObject heading = null!, girl = null!, background = null!, pickupIcon = null!, canBeUR = null!;
    [Layout] readonly RarityPlate rarity = null!;
    [Layout] readonly Text share = null!, characterClassName = null!, characterName = null!, probability = null!;
    [Layout] readonly Image picture = null!;

    internal void Show(ScoutLineupDialog.Line line, bool showBackground)
    {
        (heading.Active, girl.Active, background.Active) = (line.Girl == null, line.Girl != null, showBackground);
        rarity.Rarity = line.Rarity;
        share.Value = string.Create(CultureInfo.InvariantCulture, $"{line.Share:0.###}%");
        if (line.Girl is not { } entry || Master.Character.Get(entry.characterId) is not { } card) return;
        picture.Picture = CardPictures.Of(card, view: CardView.Head);
        characterClassName.Value = card.asKnownAs;
        characterName.Value = card.GetCharacterProfile()?.FullName ?? "";
        probability.Value = string.Create(CultureInfo.InvariantCulture, $"{entry.probability:0.000}%");
        (pickupIcon.Active, canBeUR.Active) = (entry.pickup, card.CanBeUR);
    }
}
