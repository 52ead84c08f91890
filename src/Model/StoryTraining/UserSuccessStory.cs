/*
 * Combines the player's progress in a training story with the fixed data of that story. Completed
 * copies the title, difficulty, unlock requirements and conversion rate from the tables into the
 * fields, and members such as CanBeSkip, DifficultyName and WhyLocked read those fields, so it has
 * to run before them. WhyLocked looks up the required story among the player's own, and
 * MatchesWonBy goes through the story's sections to compare a strength with their matches.
 */
using Quorvin.Success;

namespace Quorvin.Model;

/// A training story, with the player's access to it.
public partial class UserSuccessStory
{
    /// <summary>
    /// The values are single bits, so that a table value can name several elements: 10 is Butterfly
    /// and Moon, 2 + 8.
    /// </summary>
    [Flags]
    public enum ElementBitRecommend { None = 0, Flower = 1, Butterfly = 2, Wind = 4, Moon = 8 }

    /// <summary>
    /// The order has to match the numbers in the table, which Completed casts. The names are used,
    /// too: Hard leads to the text key StoryTrainingDifficultyHard, so a renamed value needs a
    /// renamed key.
    /// </summary>
    public enum Difficulty { Lite, Normal, Hard }

    public int storyId;
    public int requireStoryId; // the story that unlocks this one
    public int priority;
    public string title = "";
    public string summary = "";
    public int imageId;
    public long startAt;
    public long endAt;
    public int maxCompleteCount; // 0 for no limit
    public int requireAct;
    public int status;
    public bool preannounce;
    public bool unlocked;
    public int playCount;
    public int completeCount;
    public int finishCount;
    public int bestPointGrade;
    public List<UserSuccessLog> logs = [];
    public ElementBitRecommend recommendElements;
    public int groupId;
    public Difficulty StoryDifficulty;
    /// <summary>
    /// Below 1 no grade is asked for, and WhyLocked leaves the rank out of its text.
    /// </summary>
    public int RequireStoryPointGrade;
    public bool isEvent;
    public Master.SuccessPointConversionRate? conversionRateMaster;

    public bool FirstPlay => finishCount == 0 && completeCount == 0;
    /// <summary>
    /// Hard can be skipped from the start; Lite and Normal only once finishCount or completeCount
    /// is above zero.
    /// </summary>
    public bool CanBeSkip => !FirstPlay || StoryDifficulty == Difficulty.Hard;

    public string DifficultyName => Localize.I.Get($"StoryTrainingDifficulty{StoryDifficulty}");

    /// Null when the story is no longer listed.
    public string WhyLocked => unlocked || Player.SuccessStory.GetStory(requireStoryId) is not { } required ? ""
        : RequireStoryPointGrade < 1 ? Localize.I.Format("SuccessStoryIsUnlockedBy", required.title, required.DifficultyName)
        : Localize.I.Format("SuccessStoryIsUnlockedByWithRank", required.title, required.DifficultyName,
            Master.SuccessPointGrade.LetterOf(RequireStoryPointGrade));

    /// How many of its matches a team would win by its strength alone, and the total number.
    public (int Won, int Matches) MatchesWonBy(int strength)
    {
        // OfType drops the null of a section without a match, so the total can be smaller than the
        // number of sections.
        var needed = Manager.Master.SuccessSection.GetByStoryId(storyId).Select(section => section.Match).OfType<Master.SuccessMatch>()
            .Select(match => new RequirementConditions(match.conditionGroup).GradeScore).ToList();
        // Equal strength is enough: with needed scores of 100, 200 and 300, a strength of 200
        // gives (2, 3). A story without matches gives (0, 0).
        return (needed.Count(score => strength >= score), needed.Count);
    }

    /// Special practices can be played automatically.
    public bool CanStartWithMasterMode =>
        completeCount >= 1 && bestPointGrade >= SharedConstants.I.success.masterModeRequirePointGrate || StoryDifficulty == Difficulty.Hard;

    /// Adds the data from the tables.
    public UserSuccessStory Completed()
    {
        // A story that is missing from the table keeps its fields as they are, and the caller gets
        // no sign of it but the unchanged values.
        if (Manager.Master.SuccessStory.Get(storyId) is not { } story) return this;
        (title, summary, imageId, groupId, priority) = (story.title, story.summary, story.imageId, story.groupId, story.priority);
        (StoryDifficulty, recommendElements, isEvent) = ((Difficulty)story.difficulty, (ElementBitRecommend)story.recommendElements, story.IsEvent);
        (requireStoryId, RequireStoryPointGrade) = (story.requireStoryId, story.requireStoryPointGrade);
        // Null when the table has no such rate, so users of the field have to check.
        conversionRateMaster = Manager.Master.SuccessPointConversionRate.Get(story.pointConversionRateId);
        // The same object, changed in place and returned so that the call can be chained.
        return this;
    }

    /// The maximum number of runs is reached.
    public bool PlayOuted => maxCompleteCount >= 1 && finishCount >= maxCompleteCount;

    public Master.SuccessEventShopItem? SuccessEventShopItem => Manager.Master.SuccessEventShopItem.GetByStoryId(storyId);
}
