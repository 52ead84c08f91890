using System.Collections;
using Quorvin.Match.Data;
using Quorvin.Scene.MatchResult;

namespace Quorvin.Scene;

// Shows the cheers, the best players, and the experience of the line-up.
public sealed partial class MatchResultScene
{
    const float SecondsOfGrowth = 4;

    /// The captain's voice lines after a win.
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

    /// The cards as they were before the match. They may be reloaded before their experience is shown.
    void SetDeck(Argument argument) =>
        deckCharacterComponent.InitializeDeckMember(argument.Result?.gainCharacterExp ?? 0, Player.Team.Data?.order);

    IEnumerator ShowPlayers(Argument argument)
    {
        ShowValuation(argument);
        if (argument.Mode.BringsExperience && deckCharacterComponent.AnybodyRises) yield return ShowExpResult();
    }

    /// The experience of the line-up, and how many players reached a new level.
    (int Experience, int Risen) Learnt(Argument argument) =>
        argument.Mode.BringsExperience && deckCharacterComponent.AnybodyLearns ? (argument.Result!.gainCharacterExp, deckCharacterComponent.Risen) : default;

    /// Cheers are only shown while they can earn a reward.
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

    /// Adds the experience to the cards as the server did, and notifies observers of the line-up.
    void ApplyToCharacters(Argument argument)
    {
        if (experienceApplied || argument.Result is not { } result || Player.Team.Data?.order is not { } order) return;
        experienceApplied = true;
        // Reloaded cards already include the experience.
        if (cards is not { Success: true })
            foreach (var cell in order.Characters) cell.Character?.UpdateByAdditionalExperience(result.gainCharacterExp);
        Player.Team.Set(new() { order = new() { Characters = order.Characters, CaptainId = order.CaptainId, AvailableBench = order.AvailableBench } });
    }
}
