namespace Quorvin.Manager;

public sealed partial class AudioManager
{
    /// A cue sheet that was made playable, and from where.
    public sealed record CueSheetData(string CueSheetName, string AcbPath);
}
