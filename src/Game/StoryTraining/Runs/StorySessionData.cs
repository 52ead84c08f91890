using System.Text.Json;
using Quorvin.Success.SkillSelection;
using Quorvin.SuccessCardGame;

namespace Quorvin.Success.Data;

/// What is kept of a run, so that it outlives the program.
public sealed class StorySessionData
{
    public UserSuccessStory story = new();
    public Supporter? supporter;
    public SuccessCardGameData? cardGameData;
    public StorySessionStep currentStep;
    public StoryResultStatus resultStatus;
    public SerializableSuccessScore finalScore = new();
    public int? logNumber;
    public string? engineVersion;
    public bool tutorial;

    /// The answer with which the run began, as it came. Missing while nobody knows whether there was one.
    public string? responseText;
    public int teamGradeScore;

    /// How far the cards have come, for who looks at the run from outside. 0 before the first day.
    public int month, daysLeft;

    /// The section that comes, while the run stands between two. Otherwise 0.
    public int nextSection;

    /// Skills that the player wants, one after the other.
    public List<SkillAim> aims = [];

    /// The request that began the run. The server may have taken the stamina, and its answer be lost.
    public string startRequest = "";

    /// Dramas that were seen to their end.
    public List<int> seenDramas = [];

    /// False when the answer can't be read any more.
    public bool IsWhole
    {
        get
        {
            try { return responseText == null || response != null; }
            catch (JsonException) { return false; }
        }
    }

    public StoryStartResponse? response => field ??= responseText == null ? null : GameJson.Read<StoryStartResponse>(responseText);
}
