using System.Numerics;

namespace Quorvin.GUI;

/// Turns the letters of the text beside it against the clock, so that they stand upright in columns when the whole
/// text is turned with the clock.
public sealed class TextRotor : Component
{
    public sealed class ShiftChar
    {
        [Layout] public string targetChars = "";

        /// To the right and upwards.
        [Layout] public Vector2 shiftPos;
    }

    const string HypFrontCharList = "、。";

    Text text = null!;
    string written = "";        // with the breaks that were put in
    int indentIndex = -1, indents;

    /// These keep lying, such as dashes.
    [Layout] readonly string ignoreChars = "";
    [Layout] readonly int kerning;
    [Layout] readonly List<ShiftChar> shiftChars = [];

    protected override void OnCreated()
    {
        text = Get<Text>()!;
        text.Mover = Turn;
    }

    // A letter that stands takes more room than one that lies, so lines may need more breaks than they have.
    protected override void OnFrame()
    {
        if (text.Value != written) (written, indents) = (text.Value, 0);
        if (indentIndex > 0 && indentIndex < written.Length && indents++ < written.Length) text.Value = written = written.Insert(indentIndex, "\n");
        indentIndex = -1;
    }

    void Turn(Span<GlyphPlace> letters)
    {
        float size = text.FontSize > 0 ? text.FontSize : text.Style.Size, advance = 0, last = float.MinValue;
        indentIndex = -1;
        for (int i = 0; i < letters.Length; i++)
        {
            ref var letter = ref letters[i];
            var box = letter.Box;
            if (box.Left <= last) advance = 0;
            last = box.Left;

            char character = letter.Character;
            bool turned = !ignoreChars.Contains(character);
            float extra = turned ? Math.Max(0, size - box.Width) : 0;
            var shift = shiftChars.Find(some => some.targetChars.Contains(character))?.shiftPos ?? Vector2.Zero;
            box.Offset(advance + extra / 2 + kerning * i + shift.X, -shift.Y);
            if (turned) letter.Turn = -90;
            letter.Box = box;
            advance += extra;
            if (indentIndex < 0 && text.Wrap && box.MidX > Rect.Width) indentIndex = HypFrontCharList.Contains(character) ? letter.Index - 1 : letter.Index;
        }
    }
}
