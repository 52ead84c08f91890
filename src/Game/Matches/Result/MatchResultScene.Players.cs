using System.Collections;
using Quorvin.Match.Data;
using Quorvin.Scene.MatchResult;

namespace Quorvin.Scene;

// Cheers, the best performers, and what everybody has learnt.
public sealed partial class MatchResultScene
{
    const float SecondsOfGrowth = 4;

    /// What a captain may say of a victory.
    static readonly string[] WinVoices = ["voice_015", "voice_016"];

    [Layout] readonly YellContent valuationComponent = null!;
    [Layout] readonly ButtonYellDetail yellDetailButton = null!;
    [Layout] readonly HeroineCharacter heroineCharacter = null!;
    [Layout] readonly DeckCharacterComponent deckCharacterComponent = null!;

    bool experienceApplied;

    public static void LetCaptainCheer(Game match)
    {
        if (match.playerTeam.GetMember(match.playerTeam.captainId)?.character is { } captain)
            AudioManager.I.PlayVoiceCard(captain.soundId, WinVoices.Sample()!);
    }

    /// As everybody was before the match: the cards may be fetched anew before anybody sees them learn.
    void SetDeck(Argument argument) =>
        deckCharacterComponent.InitializeDeckMember(argument.Result?.gainCharacterExp ?? 0, Player.Team.Data?.order);

    IEnumerator ShowPlayers(Argument argument)
    {
        ShowValuation(argument);
        if (argument.Mode.BringsExperience && deckCharacterComponent.AnybodyRises) yield return ShowExpResult();
    }

    /// What the match has taught everybody, and how many have reached a new level by it.
    (int Experience, int Risen) Learnt(Argument argument) =>
        argument.Mode.BringsExperience && deckCharacterComponent.AnybodyLearns ? (argument.Result!.gainCharacterExp, deckCharacterComponent.Risen) : default;

    /// Cheers are only told of while there is something to be had for them.
    void ShowValuation(Argument argument)
    {
        valuationComponent.Object.Active = argument.Mode.Earns == MatchMode.Currency.Score || argument.Mode.PointRewards(argument)?.Next != null;
        if (valuationComponent.Object.Active) valuationComponent.Set(argument);
        yellDetailButton.Set(argument);
    }

    IEnumerator ShowExpResult()
    {
        deckCharacterComponent.ShowDeckMember(true);
        deckCharacterComponent.PlayLevelupAnimation();
        yield return Taps(() => deckCharacterComponent.IsDone, deckCharacterComponent.Complete, SecondsOfGrowth);
        deckCharacterComponent.ShowDeckMember(false);
    }

    /// The server has done the same with its cards. Observers of the order hear of it.
    void ApplyToCharacters(Argument argument)
    {
        if (experienceApplied || argument.Result is not { } result || Player.Team.Data?.order is not { } order) return;
        experienceApplied = true;
        // Cards that were fetched anew have learnt it already.
        if (cards is not { Success: true })
            foreach (var cell in order.Characters) cell.Character?.UpdateByAdditionalExperience(result.gainCharacterExp);
        Player.Team.Set(new() { order = new() { Characters = order.Characters, CaptainId = order.CaptainId, AvailableBench = order.AvailableBench } });
    }
}
