using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// A news item from the broadcasting club.
[ServerTable("server/news.csv")]
public sealed class NewsLine : MasterRecord
{
    public string category = "";
    public string title = "";
    public string text = "";
    public int day; // of the school, starting at 1
    public string comic = ""; // the picture of a news item with a comic
}
