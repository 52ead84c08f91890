using Quorvin.Characters;
using Quorvin.Dirarorev.Data;

namespace Quorvin.GUI;

/// One of those who have come, large and in full.
public sealed class SingleGachaResult : Component
{
    Model.Master.Episode? meeting;
    Character? first; // with whose card hers can be merged
    ulong shown;

    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly RarityPlate rarity = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly SceneObject newIcon = null!;
    [Layout] readonly Text characterName = null!, characterClassName = null!, words = null!, best = null!;

    [Layout] readonly Button meetingButton = null!, mergeButton = null!;

    protected override void OnCreated()
    {
        meetingButton.OnOneClick(() => DirarorevMainScene.ChangeScene(new DirarorevParameter
        {
            File = meeting!.scriptName, Label = meeting.startLabel, EnableSkipAll = true, FinishCallback = () => { },
        }, SceneOption.Additive));
        mergeButton.OnOneClick(() => CharacterTrainingScene.ChangeScene(first!.id, [shown], []));
    }

    public void SetCharacter(ICharacter character)
    {
        if (character.CharacterMaster is not { } card || card.IsMaterial() || card.GetCharacterProfile() is not { } profile) return;
        figure.Shot = card.Arriving();
        rarity.Rarity = character.Rarity;
        position.Position = (Position.Index)card.thumbnailPrimaryPosition;
        newIcon.Active = character is Character { isNew: true };
        characterName.Value = profile.FullName;
        characterClassName.Value = card.asKnownAs;
        shown = character.Id;
        first = newIcon.Active || !TutorialData.GetTutorialFinished() ? null : Player.Character.Characters
            .Where(other => other.id != shown && other.CanExcess(character) && !other.Excesses.IsMax()).MaxBy(other => other.Evaluation.EvaluationScoreRaw);
        words.Value = first != null ? Localize.I.Get("ScoutSecondCard") : profile.description;
        mergeButton.Object.Active = first != null;
        best.Value = $"{BestOf(card)}\n{NextOf(card)}";
        // Nobody is met for the first time twice.
        meeting = newIcon.Active ? Master.Episode.Get(card.firstTimeEncounterEpisodeId) : null;
        meetingButton.Object.Active = meeting != null;
    }

    static string NextOf(Model.Master.Character card) => Master.Awakening.GetByBaseCharacterId(card.id) is { } step
        ? Localize.I.Format("ScoutNextAwakening", card.GetMaxLevel(false), Master.Character.Get(step.resultCharacterId)?.Rarity)
        : Localize.I.Get("ScoutNextMerge");

    /// What can become of her, and whom she will then outdo.
    static string BestOf(Model.Master.Character card)
    {
        var awakened = Master.Character.Get(Master.Awakening.GetUpperLimitAwakeningCharacterId(card.id)) ?? card;
        var grown = awakened.CreateCharacter(awakened.GetMaxLevel(false)).Evaluation;
        var rival = Player.Team.GetTeamCharacters().Select(cell => cell.Character).OfType<Character>()
            .Where(girl => girl.GetThumbnailPositionIndex() == (Position.Index)card.thumbnailPrimaryPosition && girl.CharacterProfileId != card.characterProfileId)
            .MaxBy(girl => girl.Evaluation.EvaluationScoreRaw);
        return rival == null || grown.EvaluationScoreRaw <= rival.Evaluation.EvaluationScoreRaw
            ? Localize.I.Format("ScoutBest", $"{grown.EvaluationScore:N0}")
            : Localize.I.Format("ScoutBestBeside", $"{grown.EvaluationScore:N0}", rival.ProfileMaster?.CardName);
    }
}
