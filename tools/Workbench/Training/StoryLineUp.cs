using System.Collections;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench.Training;

/// The line-up for a training story, in a school that has played it before.
static class StoryLineUp
{
    public static IEnumerator Enter(int id)
    {
        using var server = WholeGame.OpenSchool();
        yield return WholeGame.ComeHome();
        var story = new UserSuccessStory { storyId = id, unlocked = true, finishCount = 1, endAt = TimeUtil.ToUnixTime(TimeManager.Now.AddDays(1)) };
        Player.SuccessStory.Set([story]);
        SuccessPreparationScene.TransitionToSuccessOrderCompositionScene(id, new() { story = story });
        while (true) yield return null;
    }
}
