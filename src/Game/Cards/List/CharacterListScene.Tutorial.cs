using System.Collections;
using System.Numerics;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

// Newcomers come here to train the girl who has just won the match for them.
public sealed partial class CharacterListScene
{
    IEnumerator LeadToTraining()
    {
        var cells = gridViewController.GetAllCharacterListItems().OfType<CharacterListItemRectangular>().ToList();
        var cell = cells.Find(cell => cell.Model?.Id == CharacterTrainingScene.TutorialCharacterId) ?? cells.FirstOrDefault();
        while (cell != null && cell.Rect.Scale != Vector2.One) yield return null;   // she is still popping up
        yield return GuidedTap.On(cell?.Object, "reinforce1", GuideFingerData.Direction.Behind, Sound.Press,
            readable: [.. cells.Select(cell => cell.Object), characterNurtureStatus.Object]);
        CharacterTrainingScene.ChangeTutorial();
    }
}
