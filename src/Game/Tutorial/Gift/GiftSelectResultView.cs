using Quorvin.Characters;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// She has joined the club.
public sealed class GiftSelectResultView : Component
{
    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly MemberCard card = null!;
    [Layout] readonly Text characterName = null!, characterAsKnownAs = null!;
    [Layout] readonly Button fullScreenButton = null!;

    protected override void OnCreated() => fullScreenButton.OnOneClick(ShowCommentary);

    public void SetCharacter(Model.Master.Character character)
    {
        figure.Shot = Match.Bearing.Glad(Match.Bearing.Greeting(figure.Shot, character), character);
        card.Show(character);
        (characterName.Value, characterAsKnownAs.Value) = (character.GetCharacterProfile()?.FullName ?? "", character.asKnownAs);
    }

    static void ShowCommentary() =>
        TutorialCommentaryDialog.Ask([CommentaryData.Layout("Tutorial/Latecomers"), CommentaryData.Words("characterGiftResult", position: CommentaryPosition.Upside)],
            _ => TutorialScene.ChangeScene(new(TutorialProgress.CharacterGiftDone)));
}
