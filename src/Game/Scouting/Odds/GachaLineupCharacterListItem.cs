/*
 * Fills one row of the odds list, either the heading of a rarity or a girl with her own
 * probability. ScoutLineupDialog calls Show whenever its list displays a line, and Show switches
 * the parts of both kinds on or off each time. The card that it looks up is kept for the long
 * press, which opens her details at her maximum level.
 */
using System.Globalization;
using Quorvin.Card;

namespace Quorvin.GUI;

/// A line in the list of probabilities.
public sealed class GachaLineupCharacterListItem : Component
{
    [Layout] readonly SceneObject heading = null!, girl = null!, background = null!, pickupIcon = null!, canBeUR = null!;
    [Layout] readonly RarityPlate rarity = null!;
    [Layout] readonly Text share = null!, characterClassName = null!, characterName = null!, probability = null!;
    [Layout] readonly Image picture = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly Button details = null!;

    Model.Master.Character? card;

    protected override void OnCreated() => details.OnLongPress(() =>
    {
        if (card != null)
            CharacterDetailDialog.Open(new(card.CreateCharacter(card.GetMaxLevel(false))) { DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter });
    });

    internal void Show(ScoutLineupDialog.Line line, bool showBackground)
    {
        (heading.Active, girl.Active, background.Active) = (line.Girl == null, line.Girl != null, showBackground);
        rarity.Rarity = line.Rarity;
        share.Value = string.Create(CultureInfo.InvariantCulture, $"{line.Share:0.###}%");
        // A heading clears the card, so that a long press finds nothing to open.
        card = line.Girl is { } known ? Master.Character.Get(known.characterId) : null;
        if (line.Girl is not { } entry || card == null) return;
        position.Position = card.MarkedPosition;
        picture.Picture = CardPictures.Of(card, view: CardView.Head);
        characterClassName.Value = card.asKnownAs;
        characterName.Value = card.GetCharacterProfile()?.FullName ?? "";
        // Three decimals are written even when they are zeros, so 0.5 becomes "0.500%", while the
        // share above would become "0.5%".
        probability.Value = string.Create(CultureInfo.InvariantCulture, $"{entry.probability:0.000}%");
        (pickupIcon.Active, canBeUR.Active) = (entry.pickup, card.CanBeUR);
    }
}
