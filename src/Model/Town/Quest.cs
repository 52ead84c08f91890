using System.Globalization;
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// An errand in town.
public class Quest
{
    const string ParseFormat = "yyyy-MM-ddTHH:mm:ss.fff+09:00";

    [JsonPropertyName("questId")] public int QuestId;
    [JsonPropertyName("title")] public string Title = "";
    [JsonPropertyName("state")] public int State; // one of the server's codes
    public string endAt = "";
    public bool returns; // it can be repeated on another day

    (string Text, DateTime Date) end = ("", DateTime.MaxValue);

    /// In the game's time zone. Without a date it never ends.
    public DateTime EndAt
    {
        get
        {
            if (end.Text != endAt) end = (endAt, Parse(endAt));
            return end.Date;
        }
    }

    static DateTime Parse(string text) =>
        DateTime.TryParseExact(text, ParseFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
        || DateTime.TryParse(text, CultureInfo.InvariantCulture, out date) ? date : DateTime.MaxValue;

    public List<Master.QuestStep> StartSteps => Manager.Master.QuestStep.GetStartStep(QuestId);
    public IReadOnlyList<Master.QuestStep> AllSteps => Manager.Master.QuestStep.GetAllStepByQuestId(QuestId);
    public bool IsHighLight => AllSteps.Any(step => step.HighlightStep);

    /// It can be repeated after it was completed, at once or on another day.
    public bool Repeats => returns || AllSteps.Any(step => step.LoopStep);

    public bool CanBeStart => State == SharedConstants.I.quest.state.start;
    public bool IsDone => State == SharedConstants.I.quest.state.finish;
    public bool InProgress => State == SharedConstants.I.quest.state.inProgress;

    /// The last day is included.
    public bool Timeout => EndAt < TimeManager.ToGameDate(TimeManager.Now);
}
