/*
 * Puts the player's first girl into a practice at a school led by the second one, and opens the
 * participation screen on it. The practice data has to be in place before the scene changes.
 */
using Quorvin.Manager;
using Quorvin.Scene;
using Quorvin.Tutorial;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// A girl in away practice: "away", "back", or "skilled".
static class AwayPractice
{
    const int HalfAnHour = 1800, Lesson = 10011;

    public static void Enter(string state)
    {
        Endings.Begin();
        TutorialData.SetTipsDisplayed([TutorialTipsType.Participation], true);
        Player.SuccessOrder.Set(new());
        var girls = Player.Character.Characters;
        // Only "away" puts the return 1800 seconds ahead. With another state she is due at the
        // current time, and "skilled" adds a lesson to learn.
        Player.Participation.Set(new()
        {
            practice = new()
            {
                userCharacterId = girls[0].id,
                school = new() { id = 1001, name = "Yutaka", schoolName = "Nagiura", localId = 1, coachingPower = 30, usherPolicy = 1,
                    leaderCharacter = girls[1], epithetId = 1 },
                returnAt = TimeManager.ClientTimeStamp + (state == "away" ? HalfAnHour : 0),
                rewards = [new() { giftableType = "Item::GachaTicket", giftableId = 1, quantity = 1 }],
                learnableSkillId = state == "skilled" ? Lesson : null,
            },
        });
        ParticipationScene.ChangeScene();
    }
}
