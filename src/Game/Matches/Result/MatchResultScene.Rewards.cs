using System.Collections;
using Quorvin.Scene.Stair;

namespace Quorvin.Scene;

// Shows the rewards.
public sealed partial class MatchResultScene
{
    [Layout] readonly YouthPointGainingComponent youthPointGainingComponent = null!;
    [Layout] readonly float waitBeforeButtons = 0.5f;

    CharactersTask? cards;

    /// Reloads the player's data. Nobody has to wait for it, because the game has already calculated the new values itself.
    void FetchRewards(Argument argument)
    {
        if (argument.Result?.AllRewards.Count > 0) FetchCards();
    }

    void FetchCards() => NetworkManager.I.ConnectBackGround(new(cards = new(), new CharacterMaterialsTask(), new ItemsTask(), new CharacterProfilesTask()));

    static bool GainsYouthPoints(Argument argument) => argument.Result?.gainYouthPoint > 0 && !YouthUtility.IsYouthRankMax(argument.PreYouthRank)
        && !YouthPointGainingComponent.IsExcessiveYouthPoint(argument.PreYouthPoint, argument.PreYouthRank);

    /// The points towards the next school rank, if the result has no gauge for them.
    public static int YouthPointsWithoutGauge(Argument argument) =>
        argument.Mode is { BringsYouthPoints: true, ShowsYouthGauge: false } && GainsYouthPoints(argument) ? argument.Result!.gainYouthPoint : 0;

    /// Fills the gauge below the rewards.
    IEnumerator ShowPoints(Argument argument)
    {
        if (argument.Mode.ShowsYouthGauge)
        {
            youthPointGainingComponent.Object.Active = true;
            youthPointGainingComponent.Set(argument.PreYouthPoint, argument.PreYouthRank);
            if (GainsYouthPoints(argument))
                youthPointGainingComponent.Fire(argument.Result!.gainYouthPoint, argument.PreYouthPoint, argument.PreYouthRank, argument.Result.bonusRate);
        }
        // A late tap for the previous page mustn't press a button.
        yield return Wait.Seconds(waitBeforeButtons);
        while (IsTooLate) yield return null;
    }
}
