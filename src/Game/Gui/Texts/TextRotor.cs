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
    string turned = "";         // what the place of the break was found in
    int indentIndex = -1;

    /// These keep lying, such as dashes.
    [Layout] readonly string ignoreChars = "";

    /// More room between two letters.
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
        if (indentIndex >= 0 && text.Value == turned) text.Value = turned.Insert(indentIndex, "\n");
        indentIndex = -1;
    }

    void Turn(Span<GlyphPlace> letters)
    {
        float size = text.FontSize > 0 ? text.FontSize : text.Style.Size, advance = 0, last = float.MinValue;
        int lineStart = 0;
        (turned, indentIndex) = (text.Value, -1);
        for (int i = 0; i < letters.Length; i++)
        {
            ref var letter = ref letters[i];
            var box = letter.Box;
            if (box.Left <= last) (advance, lineStart) = (0, i);
            last = box.Left;

            char character = letter.Character;
            bool stands = !ignoreChars.Contains(character);
            float extra = stands ? Math.Max(0, size - box.Width) : 0;
            var shift = shiftChars.Find(some => some.targetChars.Contains(character))?.shiftPos ?? Vector2.Zero;
            box.Offset(advance + extra / 2 + shift.X, -shift.Y);
            if (stands) letter.Turn = -90;
            letter.Box = box;
            advance += extra + kerning;
            if (indentIndex >= 0 || !text.Wrap || box.MidX <= Rect.Width) continue;
            // Where a line begins, one more break would only leave it empty.
            int next = HypFrontCharList.Contains(character) ? i - 1 : i;
            if (next > lineStart) indentIndex = letters[next].Index;
        }
    }
}
