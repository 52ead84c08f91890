using System.Numerics;
using R3;

namespace Quorvin.Dirarorev;

/// Two to four answers that the player can choose by pointer or key.
public sealed class DirarorevSelectorDefault : Component
{
    /// An answer. Missing sizes, styles or colors have default values.
    public sealed record Option(string text, int? fontSize = null, string? fontStyle = null, string? fontColor = null);

    [Layout] readonly List<Button> selectors = [];
    [Layout] readonly Rect column = null!;
    IReadOnlyList<Option> options = [];
    Vector2? place;

    public int Answers => options.Count;

    /// Whether the answers cover this point, or leave only a small gap.
    public bool Hides(Vector2 place) =>
        selectors.Exists(answer => answer.Object.Active && answer.Rect.ShareAt(place) is { X: >= 0 and <= 1, Y: >= -0.5f and <= 1.5f });

    protected override void OnCreated()
    {
        for (int i = 0; i < selectors.Count; i++)
        {
            int number = i + 1;
            selectors[i].OnOneClick(() => Choose(number));
        }
    }

    /// <param name="aside">The offset from their usual position.</param>
    public void BeginSelector(IReadOnlyList<Option> answers, Vector2 aside)
    {
        options = answers;
        column.Position = (place ??= column.Position) + aside;
        for (int i = 0; i < selectors.Count; i++)
        {
            selectors[i].Object.Active = i < options.Count;
            if (i < options.Count) Fill(selectors[i].Object.Find<Text>("label"), options[i]);
        }
        Object.Active = true;
        Get<Group>()!.Appear();
        DirarorevManager.I!.HideDownloadScreen();
        DirarorevManager.I.InternalPause(true);
    }

    static void Fill(Text label, Option option)
    {
        label.Value = option.text;
        if (option.fontSize is { } size) label.FontSize = size;
        if (option.fontStyle is { } style) label.Style = label.Style with { Font = style is "Bold" or "BoldAndItalic" ? "label" : "text" };
        if (option.fontColor is { } color) label.Color = DramaColor.Parse(color);
    }

    protected override void OnFrame()
    {
        if (DialogManager.FrontDialog != null) return;
        for (int i = 0; i < options.Count; i++)
            if (AnswerKeys.Pressed(i + 1)) Choose(i + 1);
    }

    void Choose(int number)
    {
        if (!Object.Active) return;
        DirarorevManager.VariableSetValue("_SELECTION", number);
        // Logs all answers, with the chosen one in yellow.
        DirarorevManager.I!.EnqueueLog(string.Join('\n',
            options.Select((option, i) => $"<color={(i + 1 == number ? "yellow" : "#999999ff")}>{option.text}</color>")));
        Object.Active = false;
        DirarorevManager.I.InternalPause(false);
        DirarorevManager.I.MainScene?.ApplyFastForward();
    }
}
