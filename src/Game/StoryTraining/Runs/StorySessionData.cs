using System.Text.Json;
using Quorvin.Success.SkillSelection;
using Quorvin.SuccessCardGame;

namespace Quorvin.Success.Data;

/// The saved data of a run, with which it can be resumed.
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

    /// The original answer of the server that started the run. Null while it is unknown whether there was one.
    public string? responseText;
    public int teamGradeScore;

    /// The progress of the card game, for code that doesn't load it. 0 before the first day.
    public int month, daysLeft;

    /// The next section, while the run is between two. Otherwise 0.
    public int nextSection;

    /// The skills that the player wants, in order.
    public List<SkillAim> aims = [];

    /// The request that started the run. The server may have subtracted the stamina even if its answer was lost.
    public string startRequest = "";

    /// Dramas that were seen to the end.
    public List<int> seenDramas = [];

    /// False when the saved answer is unreadable.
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
