/*
 * Exchanges points for a conversion item, then adds the received cards to the player's characters
 * and to the new ones, and passes on the updated conversion.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Takes a card for scout points.
public class GachaPointConversionsTask(uint pointId, uint conversionItemId, int conversionAmount)
    : ApiTask<PointExchange>(Put, $"/gacha/points/{pointId}/conversions/{conversionItemId}")
{
    public PointExchange? ResponseData => Answer;
    /// <summary>
    /// Empty without an answer, so UpdateModel can add it without a check.
    /// </summary>
    public List<Character> ConvertedCharactrers => Answer?.characters ?? [];

    protected override void PrepareRequest() => AddRequestBody("amount", conversionAmount);

    protected override void UpdateModel()
    {
        Player.Character.Characters.AddRange(ConvertedCharactrers);
        PlayerCharacter.newCharacter.Add(ConvertedCharactrers);
        if (Answer?.conversion is { } conversion) Player.Gacha.UpdateAndNotify(conversion);
    }
}
