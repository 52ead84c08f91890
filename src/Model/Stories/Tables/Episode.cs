namespace Quorvin.Model.Master;

public class Episode : MasterRecord
{
    public string episodeCategory = "";
    public string title = "";
    public string description = "";
    public string scriptName = "";
    public string startLabel = "";
}

public class EpisodeContainer : ArrayContainer<Episode>;
