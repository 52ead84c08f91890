namespace Quorvin.Manager;

public sealed partial class AudioManager
{
    /// A registered cue sheet and its file.
    public sealed record CueSheetData(string CueSheetName, string AcbPath);
}
