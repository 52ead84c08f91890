namespace Quorvin.LocalServer;

/// The pictures that title and home show, and where they lead.
public sealed class Banners
{
    public List<Banner> banners = [];

    public sealed class Banner
    {
        /// A layout below "Web/banners", without the "_m" at its end.
        public string picture = "";
        public string link = "";
        public string place = ""; // what it is about. Home leads there, and has no banner of what is closed
        public string title = "";
        public int notice; // the banner hangs only while that is on of which this notice tells; 0 for always
        public int days; // of the school, after which it goes; 0 for never
    }
}
