using System.Collections;
using Quorvin.Scene.Stair;

namespace Quorvin.Scene;

// What the school gets.
public sealed partial class MatchResultScene
{
    [Layout] readonly YouthPointGainingComponent youthPointGainingComponent = null!;
    [Layout] readonly float waitBeforeButtons = 0.5f;

    CharactersTask? cards;

    /// Everything is booked already, and the game only has to hear of it. Nobody waits: until then it has done the sums itself.
    void FetchRewards(Argument argument)
    {
        if (argument.Result?.AllRewards.Count > 0) FetchCards();
    }

    void FetchCards() => NetworkManager.I.ConnectBackGround(new(cards = new(), new CharacterMaterialsTask(), new ItemsTask(), new CharacterProfilesTask()));

    static bool GainsYouthPoints(Argument argument) => argument.Result?.gainYouthPoint > 0 && !YouthUtility.IsYouthRankMax(argument.PreYouthRank)
        && !YouthPointGainingComponent.IsExcessiveYouthPoint(argument.PreYouthPoint, argument.PreYouthRank);

    /// Those towards the school's next rank, where the result has no gauge for them.
    public static int YouthPointsWithoutGauge(Argument argument) =>
        argument.Mode is { BringsYouthPoints: true, ShowsYouthGauge: false } && GainsYouthPoints(argument) ? argument.Result!.gainYouthPoint : 0;

    /// Below what was found the gauge fills.
    IEnumerator ShowPoints(Argument argument)
    {
        if (argument.Mode.ShowsYouthGauge)
        {
            youthPointGainingComponent.Object.Active = true;
            youthPointGainingComponent.Set(argument.PreYouthPoint, argument.PreYouthRank);
            if (GainsYouthPoints(argument))
                youthPointGainingComponent.Fire(argument.Result!.gainYouthPoint, argument.PreYouthPoint, argument.PreYouthRank, argument.Result.bonusRate);
        }
        // A late tap for what stood here before presses no button.
        yield return Wait.Seconds(waitBeforeButtons);
        while (IsTooLate) yield return null;
    }
}
