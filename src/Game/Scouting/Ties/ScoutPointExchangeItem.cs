/*
 * Fills one row with an offer and turns its clicks into actions. Set must run before a click,
 * because both handlers read the stored offer only when clicked, so a later Set also redirects
 * them. The exchange itself is left to whoever assigns OnExchange.
 */
using Quorvin.Card;

namespace Quorvin.GUI;

/// A girl who can be exchanged for scouting ties.
public sealed class ScoutPointExchangeItem : Component
{
    PointConversion? offer;

    [Layout] readonly Image characterImage = null!;
    [Layout] readonly Text characterClassName = null!, title = null!, requiredPoint = null!;
    [Layout] readonly Button characterDetailButton = null!, exchangeButton = null!;

    public Action<PointConversion>? OnExchange { get; set; }

    protected override void OnCreated()
    {
        exchangeButton.OnOneClick(() => OnExchange?.Invoke(offer!));
        characterDetailButton.OnOneClick(() => CharacterDetailDialog.Open(new(Master.Character.Get(offer!.characterId)!.CreateCharacter(1))
        {
            DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter,
        }));
    }

    public void Set(PointConversion offer, uint held)
    {
        this.offer = offer;
        if (Master.Character.Get(offer.characterId) is not { } card) return;
        characterImage.Picture = CardPictures.Of(card, view: CardView.Head);
        characterClassName.Value = card.asKnownAs;
        title.Value = card.GetCharacterProfile()?.FullName ?? "";
        requiredPoint.Value = $"{offer.resourceAmount:N0}";
        // With 30 ties held and a price of 50, the button gets a reason and the missing 20. From
        // 50 ties on, the reason is null.
        exchangeButton.OpenUnless(held >= offer.resourceAmount ? null : "ScoutTiesMissing", offer.resourceAmount - held);
    }
}
