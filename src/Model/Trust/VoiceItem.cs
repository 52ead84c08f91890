namespace Quorvin.Scene;

/// One line that a girl's portal can play.
public partial class VoiceItem
{
    public enum Category { System, Profile, Scene }
}
