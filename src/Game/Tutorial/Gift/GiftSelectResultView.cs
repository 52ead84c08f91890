using Quorvin.Characters;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// She has joined the club, and others with her.
public sealed class GiftSelectResultView : Component
{
    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly MemberCard card = null!;
    [Layout] readonly Text characterName = null!, characterAsKnownAs = null!, nextMatchText = null!;
    [Layout] readonly Button welcomeButton = null!;

    protected override void OnCreated() => welcomeButton.OnOneClick(() => TutorialScene.ChangeScene(new(TutorialProgress.CharacterGiftDone)));

    public void SetCharacter(Model.Master.Character character)
    {
        figure.Shot = Match.Bearing.Glad(Match.Bearing.Greeting(figure.Shot, character), character);
        card.Show(character);
        (characterName.Value, characterAsKnownAs.Value) = (character.GetCharacterProfile()?.FullName ?? "", character.asKnownAs);
        var debut = Player.TutorialProgress.Data;
        var relieved = Master.CharacterProfile.Get(debut?.relievedProfileId ?? 0);
        nextMatchText.Object.Active = relieved != null;
        if (relieved == null) return;
        var moved = Master.CharacterProfile.Get(debut!.movedProfileId);
        nextMatchText.Value = Localize.I.Format(moved == null ? "GiftJoined" : "GiftJoinedWithMove",
            Position.GetPositionName((Position.Index)debut.debutPosition), relieved.firstName, moved?.firstName, Position.GetPositionName((Position.Index)debut.movedPosition).ToLowerInvariant());
    }
}
