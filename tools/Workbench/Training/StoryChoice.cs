/*
 * Opens the preparation of a story in a school where every story that isn't an event has been
 * finished once. The school's data is built in a callback, which also moves the clock for an event
 * story.
 */
using System.Collections;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Scene;

namespace Quorvin.Workbench.Training;

/// A school that has completed every training story, and has a visitor.
static class StoryChoice
{
    const int Rank = 30, Sister = 921;

    public static IEnumerator Enter(int story) => AdvancedSchool.Enter(() =>
    {
        if (Master.SuccessStory.Get(story) is { IsEvent: true }) GoToSaturday();
        return new()
        {
            ["user"] = new { youthRank = Rank, act = 100 },
            ["sisters"] = new { friends = new[] { Sister } },
            ["training"] = new
            {
                stories = Master.SuccessStory.Where(known => !known.IsEvent).ToDictionary(known => known.id, _ => new
                {
                    finishes = 1, bestGrade = 6,
                    logs = new[] { new { number = 1, pointPower = 900, pointSpeed = 900, pointTechnique = 900, bondsEvidencePower = 3, bondsEvidenceSpeed = 3,
                        bondsEvidenceTechnique = 3 } },
                }),
            },
        };
    }, () => SuccessPreparationScene.ChangeScene(new(story)));

    // Events run on weekends.
    static void GoToSaturday()
    {
        var clock = World.Current.Clock;
        // Sunday is 0 and Saturday 6, so a Wednesday moves three days ahead, a Saturday stays and
        // a Sunday moves six. The time of day is kept.
        clock.Start += TimeSpan.FromDays(DayOfWeek.Saturday - clock.GetUtcNow().DayOfWeek);
    }
}
