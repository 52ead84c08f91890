using Quorvin.Model;

namespace Quorvin.Network;

/// Takes a card for scout points.
public class GachaPointConversionsTask(uint pointId, uint conversionItemId, int conversionAmount)
    : ApiTask<GachaPointConversionsTask.Response>(Put, $"/gacha/points/{pointId}/conversions/{conversionItemId}")
{
    public sealed class Response
    {
        public List<Character>? characters;
        public GachaConversion? conversion;
    }

    public Response? ResponseData => Answer;
    public List<Character> ConvertedCharactrers => Answer?.characters ?? [];

    protected override void PrepareRequest() => AddRequestBody("amount", conversionAmount);

    protected override void UpdateModel()
    {
        Player.Character.Characters.AddRange(ConvertedCharactrers);
        PlayerCharacter.newCharacter.Add(ConvertedCharactrers);
        if (Answer?.conversion is { } conversion) Player.Gacha.UpdateAndNotify(conversion);
    }
}
