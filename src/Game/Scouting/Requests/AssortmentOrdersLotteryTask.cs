/*
 * Posts a draw for one friend id, then adds the card from the answer to the player's characters
 * and to the new ones.
 */
using Quorvin.Model;
using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.Network;

/// Draws a card that a sister school has wished for.
public class AssortmentOrdersLotteryTask(int friendId) : ApiTask<AssortmentOrdersLottery>(Post, $"/assortment_orders/lottery/{friendId}")
{
    public Character? ResultCharacter => Answer?.character;

    protected override void UpdateModel()
    {
        // Without a card in the answer, both collections stay unchanged.
        if (ResultCharacter is not { } character) return;
        Player.Character.Characters.Add(character);
        PlayerCharacter.newCharacter.Add(character);
    }
}
