/*
 * Presents the girl just chosen and leads back into the tutorial. GiftSelectListView activates
 * this view and then calls SetCharacter with her and the finished debut text. The welcome button
 * opens TutorialScene at CharacterGiftDone, the same step that was reported when she was chosen.
 */
using Quorvin.Characters;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The chosen girl has joined the club, together with others.
public sealed class GiftSelectResultView : Component
{
    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly MemberCard card = null!;
    [Layout] readonly Text characterName = null!, characterAsKnownAs = null!, nextMatchText = null!;
    [Layout] readonly Button welcomeButton = null!;

    protected override void OnCreated() => welcomeButton.OnOneClick(() => TutorialScene.ChangeScene(new(TutorialProgress.CharacterGiftDone)));

    /// <param name="debut">Where she plays in the next match.</param>
    public void SetCharacter(Model.Master.Character character, string debut)
    {
        // Glad works on the shot that Greeting returns, so Greeting has to come first.
        figure.Shot = Match.Bearing.Glad(Match.Bearing.Greeting(figure.Shot, character), character);
        card.Show(character);
        (characterName.Value, characterAsKnownAs.Value) = (character.GetCharacterProfile()?.FullName ?? "", character.asKnownAs);
        nextMatchText.Value = debut;
    }
}
