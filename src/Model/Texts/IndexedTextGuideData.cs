namespace Quorvin.GUI;

/// A glossary word with its position in a text.
public sealed record IndexedTextGuideData(Model.Master.TextGuide data, int startIndex)
{
    public int WordLength => data.word.Length;
    public int EndIndex => startIndex + WordLength - 1;
}
