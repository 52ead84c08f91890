using System.Collections;
using Quorvin.Manager;
using Quorvin.Scene;
using Quorvin.Tutorial;

namespace Quorvin.Workbench;

/// The training of a girl in a school that has some of every material.
static class SupplyRoom
{
    /// <param name="girl">The number of her card in the school, starting at 1.</param>
    public static IEnumerator Enter(int girl) => AdvancedSchool.Enter(() => new()
    {
        ["materials"] = new
        {
            materials = Master.Character.ObjectList.Where(card => card.IsCombine())
                .Select((card, i) => new { id = i + 1, characterId = card.id, amount = 2 + i * 7 % 31 }),
        },
    }, () =>
    {
        TutorialData.SetTipsDisplayed([TutorialTipsType.CharacterTrainingExplanation, TutorialTipsType.OrivelleAwaking], true);
        LevelupSetupView.UpdatePossessionMaterials(() => CharacterTrainingScene.ChangeScene((ulong)girl));
    });
}
