/*
 * Reveals a line glyph by glyph; SkitController starts it with SetSerif and waits for End.
 */
namespace Quorvin.Skit;

/// Types a line, one character per frame.
public sealed class SkitMessage : Component
{
    [Layout] readonly Text messageText = null!;

    /// The line is complete.
    public bool End { get; private set; } = true;

    public void SetSerif(string line) => (messageText.Value, messageText.Visible, End) = (line, 0, false);

    public void OnTap()
    {
        messageText.Visible = -1;
        End = true;
    }

    protected override void OnFrame()
    {
        if (End) return;
        // An empty line ends on its first frame, since 0 is not below 0.
        if (messageText.Visible < messageText.Glyphs.Count) messageText.Visible++;
        else OnTap();
    }
}
