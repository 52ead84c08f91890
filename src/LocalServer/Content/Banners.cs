namespace Quorvin.LocalServer;

/// The banners on the title and the home screen, with their links.
public sealed class Banners
{
    public List<Banner> banners = [];

    public sealed class Banner
    {
        /// The name of a layout below "Web/banners", without the "_m" at its end.
        public string picture = "";
        public string link = "";
        public string place = ""; // where the banner leads. The home screen hides it while the place is closed
        public string title = "";
        public int notice; // the banner is shown only during the event of this notice; 0 for always
        public int days; // days after the founding of the school for which it is shown; 0 for always
    }
}
