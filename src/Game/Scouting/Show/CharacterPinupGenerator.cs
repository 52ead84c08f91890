/*
 * Renders one card to an image by way of a short-lived layout. Generate copies the layout under
 * the canvas of the current scene, fills it through SetCharacter, takes a snapshot and destroys
 * the copy. It needs a current scene and a card with a CharacterMaster.
 */
using Quorvin.Card;
using SkiaSharp;

namespace Quorvin.GUI;

/// Draws a new girl as a picture to share.
public sealed class CharacterPinupGenerator : Component
{
    const string SelfResourcePath = "Scouting/PinUp";

    [Layout] readonly Image situationImage = null!;
    [Layout] readonly RarityPlate rarity = null!;
    [Layout] readonly SceneObject newIcon = null!;
    [Layout] readonly Text fullnameText = null!, knownNameText = null!;
    [Layout] readonly MemberValues values = null!;

    public static SKImage Generate(Character character)
    {
        var one = Layouts.Get(SelfResourcePath).Copy<CharacterPinupGenerator>(SceneManager.I.CurrentScene!.Canvas.Object);
        try
        {
            one.SetCharacter(character);
            // The snapshot has to be taken before the finally block removes the copy, which
            // happens even when filling or rendering throws.
            return Renderer.Snapshot(one.Object);
        }
        finally { one.Object.DestroyNow(); }
    }

    void SetCharacter(Character character)
    {
        var card = character.CharacterMaster!;
        situationImage.Picture = CardPictures.Of(card, view: CardView.Wide);
        (rarity.Rarity, newIcon.Active) = (character.Rarity, character.isNew);
        (fullnameText.Value, knownNameText.Value) = (character.ProfileMaster?.FullName ?? "", card.asKnownAs);
        values.Show(character);
    }
}
