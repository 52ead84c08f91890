using Quorvin.Characters;
using Quorvin.Dirarorev.Data;

namespace Quorvin.GUI;

/// One of the new cards, enlarged with all its details.
public sealed class SingleGachaResult : Component
{
    Model.Master.Episode? meeting;
    Character? first; // the girl's other card, with which this one can be merged

    /// Cards whose first meeting was watched.
    readonly HashSet<ulong> met = [];

    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly RarityPlate rarity = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly SceneObject newIcon = null!;
    [Layout] readonly Text characterName = null!, characterClassName = null!, words = null!, best = null!, level = null!;

    [Layout] readonly Button meetingButton = null!, mergeButton = null!, trainButton = null!;

    /// The current card.
    public ulong Shown { get; private set; }

    protected override void OnCreated()
    {
        meetingButton.OnOneClick(() =>
        {
            met.Add(Shown);
            meetingButton.Object.Active = false;
            DirarorevMainScene.ChangeScene(new DirarorevParameter
            {
                File = meeting!.scriptName, Label = meeting.startLabel, EnableSkipAll = true,
            }, SceneOption.Additive);
        });
        mergeButton.OnOneClick(() => CharacterTrainingScene.ChangeScene(first!.id, [Shown], []));
        trainButton.OnOneClick(() => CharacterTrainingScene.ChangeScene(Shown));
    }

    /// <param name="isNewcomer">It is the girl's first card in the club.</param>
    public void SetCharacter(ICharacter character, bool isNewcomer)
    {
        if (character.CharacterMaster is not { } card || card.IsMaterial() || card.GetCharacterProfile() is not { } profile) return;
        Shown = character.Id;
        figure.Shot = Match.Bearing.Greeting(new("") { Crop = "card-standing" }, card);      // on small figures the face is visible, too
        rarity.Rarity = character.Rarity;
        position.Position = card.MarkedPosition;
        characterName.Value = profile.FullName;
        level.Value = $"Lv {character.Level}";
        characterClassName.Value = card.asKnownAs;
        newIcon.Active = isNewcomer;

        var other = Forerunner.OtherCardOf(profile.id, Shown);
        // Another card from the same draw isn't in the team yet.
        var known = other is { isNew: true } && Player.Team.GetCharactersInOrder().TrueForAll(girl => girl.id != other.id) ? null : other;
        var promise = ScoutPromise.Of(character as Character ?? card.CreateCharacter(1), known);
        string? ready = promise.IsBetter ? ScoutPromise.ReadyFor(character) : null;
        bool isNew = character is Character { isNew: true };
        // Merging isn't suggested for a card that is better than the other one, now or when raised.
        first = isNew && promise.IsBetter ? null : CardToMerge(character);
        bool breaksLimit = CharacterLevelupExtensions.IsPossibleExcesses(character, first);
        words.Value = first != null ? Localize.I.Format(breaksLimit ? "ScoutSecondCard" : "ScoutWeaker", profile.CardName)
            : other == null ? profile.description : ready != null ? $"{promise.Words}\n{ready}" : promise.Words;
        mergeButton.Object.Find<Text>("label").Key = breaksLimit ? "TrainingBreaksTitle" : "MemberTrain";
        mergeButton.Object.Active = first != null;
        trainButton.Object.Active = first == null && !ScoutPromise.IsFirstEvening
            && (promise.IsBetter || character is Character { NextStep: GrowthStep.Training });
        // For a girl whom the club knows, only the gain by the new card is shown.
        best.Object.Parent!.Active = other == null;
        best.Value = $"{promise.Words}\n{ready ?? ScoutPromise.NextOf(card)}";
        // Nobody is met for the first time twice.
        meeting = isNew && other == null && !met.Contains(Shown) ? Master.Episode.Get(card.firstTimeEncounterEpisodeId) : null;
        meetingButton.Object.Active = meeting != null;
    }

    /// Her best other card, if this one would raise its limit or at least its level.
    public static Character? CardToMerge(ICharacter character)
    {
        var other = Forerunner.OtherCardOf(character.CharacterProfileId, character.Id);
        if (!TutorialData.GetTutorialFinished() || other == null || other.Rarity < character.Rarity) return null;
        return CharacterLevelupExtensions.IsPossibleExcesses(character, other) || !ScoutPromise.IsFirstEvening && !other.IsMaxLevel() ? other : null;
    }
}
