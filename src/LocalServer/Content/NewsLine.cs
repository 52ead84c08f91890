using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// A piece of news from the broadcasting club.
[ServerTable("server/news.csv")]
public sealed class NewsLine : MasterRecord
{
    public string category = "";
    public string title = "";
    public string text = "";
    public int day; // of the school, from 1 on
    public string comic = ""; // its picture, for those that tell one
}
