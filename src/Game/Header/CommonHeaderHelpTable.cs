namespace Quorvin.GUI;

/// Which screens have a page of help.
public sealed class CommonHeaderHelpTable
{
    public sealed class Record
    {
        public string SceneName = "", TitleStringKey = "", HelpPath = "";

        /// The page opens automatically at the first visit.
        public bool IsDisplayOnFirstTransition;
    }

    public List<Record> Records = [];
}
