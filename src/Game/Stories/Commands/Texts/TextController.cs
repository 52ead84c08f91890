namespace Quorvin.Dirarorev;

/// Types the text beside it. Its letters are in their final positions from the start.
public sealed class TextController : Component
{
    const int SkippingDelay = 8;
    const float FixedInterval = 0.02f;

    float timeUntilDisplay;
    double begun;
    int skippingDelayCounter;

    Text? Shown => Object.Get<Text>();

    public bool IsTyping { get; private set; }
    public bool IsCompleteDisplayText => !IsTyping;

    /// A tap has just completed the text, so the next tap has to wait a moment.
    public bool IsSkiping => skippingDelayCounter > 0;

    public string GetOriginalText() => Shown?.Value ?? "";

    /// Starts a new line.
    public void Prepare(string value)
    {
        if (Shown is not { } text) return;
        float interval = DirarorevManager.I is { IsMessageSpeedIgnored: true } ? FixedInterval : SettingManager.MessageSpeedValue;
        (text.Value, text.Visible) = (value, 0);
        (timeUntilDisplay, begun, IsTyping, skippingDelayCounter) = (interval * value.Length, World.Time, true, 0);
        ScriptVM.GetInstance().IsSkippingFrame = true;
        if (value == "") ShowAll();
    }

    public void ShowAll()
    {
        IsTyping = false;
        if (Shown is { } text) text.Visible = -1;
        DirarorevManager.I?.OnTextComplete();
    }

    protected override void OnEnabled() => DirarorevManager.I?.TypedTexts.Add(this);
    protected override void OnDisabled() => DirarorevManager.I?.TypedTexts.Remove(this);

    protected override void OnFrame()
    {
        if (skippingDelayCounter > 0) skippingDelayCounter--;
        if (!IsTyping) return;
        if (DirarorevManager.I is { OnOneClick: true } manager)
        {
            // This tap only completes the text.
            manager.OnOneClick = false;
            ScriptVM.GetInstance().IsSkippingFrame = true;
            skippingDelayCounter = SkippingDelay;
            ShowAll();
            return;
        }
        float share = (float)(World.Time - begun) / timeUntilDisplay;
        if (share >= 1) ShowAll();
        else if (Shown is { } text) text.Visible = (int)(text.Glyphs.Count * share);
    }
}
