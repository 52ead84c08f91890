using System.Collections;
using Quorvin.Manager;
using Quorvin.Scene;
using Quorvin.Tutorial;

namespace Quorvin.Workbench;

/// The training of a girl in a school that has some of all that can be used up for her.
static class SupplyRoom
{
    /// <param name="girl">By the number of her card in the school, from 1; 0 is the first training of all.</param>
    public static IEnumerator Enter(int girl) => AdvancedSchool.Enter(() => girl == 0 ? [] : new()
    {
        ["materials"] = new
        {
            materials = Master.Character.ObjectList.Where(card => card.combineStuffCharacter > 0)
                .Select((card, i) => new { id = i + 1, characterId = card.id, amount = 2 + i * 7 % 31 }),
        },
    }, () =>
    {
        TutorialData.SetTipsDisplayed([TutorialTipsType.CharacterTrainingExplanation, TutorialTipsType.OrivelleAwaking], true);
        if (girl == 0) BeginTutorial();
        else LevelupSetupView.UpdatePossessionMaterials(() => CharacterTrainingScene.ChangeScene((ulong)girl));
    });

    // With what the first match has brought.
    static void BeginTutorial()
    {
        Player.MaterialCharacter.Set(new() { materials = [] });
        foreach (var reward in Master.OrivelleStairsGameStageFirstWinReward.Where(row => row.gameStageId == SharedConstants.I.orivelleStairs.tutorialStageId
            && row.giftableType == "Character"))
        {
            Player.MaterialCharacter.Add(reward.giftableId, reward.quantity);
        }
        CharacterTrainingScene.ChangeTutorial();
    }
}
