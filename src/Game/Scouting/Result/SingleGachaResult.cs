using Quorvin.Characters;
using Quorvin.Dirarorev.Data;

namespace Quorvin.GUI;

/// One of those who have come, large and in full.
public sealed class SingleGachaResult : Component
{
    Model.Master.Episode? meeting;

    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly RarityPlate rarity = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly SceneObject newIcon = null!;
    [Layout] readonly Text characterName = null!, characterClassName = null!, words = null!;

    [Layout] readonly Button meetingButton = null!;

    protected override void OnCreated() => meetingButton.OnOneClick(() =>
        DirarorevMainScene.ChangeScene(new DirarorevParameter
        {
            File = meeting!.scriptName, Label = meeting.startLabel, EnableSkipAll = true, FinishCallback = () => { },
        }, SceneOption.Additive));

    public void SetCharacter(ICharacter character)
    {
        if (character.CharacterMaster is not { } card || card.IsMaterial() || card.GetCharacterProfile() is not { } profile) return;
        figure.Shot = card.Arriving();
        rarity.Rarity = character.Rarity;
        position.Position = (Position.Index)card.thumbnailPrimaryPosition;
        newIcon.Active = character is Character { isNew: true };
        characterName.Value = profile.FullName;
        characterClassName.Value = card.asKnownAs;
        words.Value = Player.Character.Characters.Exists(other => other.id != character.Id && other.CanExcess(character) && !other.Excesses.IsMax())
            ? Localize.I.Get("ScoutSecondCard") : profile.description;
        // Nobody is met for the first time twice.
        meeting = newIcon.Active ? Master.Episode.Get(card.firstTimeEncounterEpisodeId) : null;
        meetingButton.Object.Active = meeting != null;
    }
}
