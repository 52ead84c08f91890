namespace Quorvin.Dialog;

/// Shows an announcement.
public sealed class MatchEventDetailsDialog : DialogBase<MatchEventDetailsDialog, MatchEventDetailsDialog.Argument, bool>
{
    public sealed class Argument
    {
        public string title = "";
        public string body = ""; // marked up
    }
}
