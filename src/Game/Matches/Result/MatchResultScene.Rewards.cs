using System.Collections;
using Quorvin.Scene.Stair;

namespace Quorvin.Scene;

// What the school gets.
public sealed partial class MatchResultScene
{
    [Layout] readonly YouthPointGainingComponent youthPointGainingComponent = null!;
    [Layout] readonly SceneObject youthPointGaining = null!, youthPointGained = null!;
    [Layout] readonly float waitBeforeButtons = 0.5f;

    CharactersTask? cards;

    /// Everything is booked already, and the game only has to hear of it. Nobody waits: until then it has done the sums itself.
    void FetchRewards(Argument argument)
    {
        if (argument.Result?.AllRewards.Count > 0 && TutorialData.GetTutorialFinished()) FetchCards();
    }

    void FetchCards() => NetworkManager.I.ConnectBackGround(new(cards = new(), new CharacterMaterialsTask(), new ItemsTask(), new CharacterProfilesTask()));

    IEnumerator ShowYouthPointGaining(Argument argument)
    {
        if (!argument.Mode.BringsYouthPoints) yield break;
        youthPointGainingComponent.Set(argument.PreYouthPoint, argument.PreYouthRank);
        // Only a new rank deserves a page of its own.
        if (!GainsYouthPoints(argument) || !argument.IsYouthRankUp) yield break;
        youthPointGaining.Active = youthPointGainingComponent.Object.Active = true;
        youthPointGained.Active = false;
        FillGauge(argument);
        yield return Taps(() => youthPointGainingComponent.IsCompleted, youthPointGainingComponent.Complete, SecondsOfGrowth);
        youthPointGaining.Active = youthPointGainingComponent.Object.Active = false;
    }

    static bool GainsYouthPoints(Argument argument) => argument.Result?.gainYouthPoint > 0 && !YouthUtility.IsYouthRankMax(argument.PreYouthRank)
        && !YouthPointGainingComponent.IsExcessiveYouthPoint(argument.PreYouthPoint, argument.PreYouthRank);

    static int YouthPointsWithoutGauge(Argument argument) =>
        argument is { Mode: { BringsYouthPoints: true, ShowsFinds: false }, IsYouthRankUp: false } && GainsYouthPoints(argument) ? argument.Result!.gainYouthPoint : 0;

    /// The last page has the gauge as well.
    static bool FillsGaugeLast(Argument argument) => argument is { Mode: { BringsYouthPoints: true, ShowsFinds: true }, IsYouthRankUp: false };

    void FillGauge(Argument argument) =>
        youthPointGainingComponent.Fire(argument.Result!.gainYouthPoint, argument.PreYouthPoint, argument.PreYouthRank, argument.Result.bonusRate);

    IEnumerator ShowPoints(Argument argument)
    {
        // The gauge of before stays below what was found.
        youthPointGainingComponent.Object.Active = argument.Mode is { BringsYouthPoints: true, ShowsFinds: true };
        youthPointGained.Active = true;
        if (FillsGaugeLast(argument) && GainsYouthPoints(argument)) FillGauge(argument);
        // A late tap for what stood here before presses no button.
        yield return Wait.Seconds(waitBeforeButtons);
    }
}
