namespace Quorvin.LocalServer;

/// Where the club scouts, whom it meets there and how likely.
public sealed class ScoutPlan
{
    /// Those that never end.
    public List<Gacha> gachas = [];

    /// One begins every week, in turn.
    public List<Theme> themes = [];
    public List<GachaVariation> themeVariations = [];

    /// By the id of the variation.
    public Dictionary<int, Draw> draws = [];

    /// The percent of each rarity.
    public Dictionary<string, Dictionary<string, float>> odds = [];

    /// Who can be met, by rarity.
    public Dictionary<string, int[]> cards = [];

    public string freeAgain = "";
    public string tieTitle = "";
    public string themeTieTitle = "";
    public uint mostTies;
    public uint tiesForAny;
    public uint tiesForThemed;
    public float themedShare; // percent for each girl of a theme

    public int announcementId;
    public int themeWeeks;
    public int exchangeDays; // after the end of a theme
    public int newcomerDays; // from the first visit
    public int darumas; // an SSR girl who is new brings so many of her element

    /// The theme of a week, counted from the first of all.
    public Theme ThemeOf(int week) => themes[week % themes.Count];

    public sealed class Theme
    {
        public int id;
        public string title = "";
        public string description = "";
        public string place = "";
        public int[] girls = [];

        public string Poster => $"scouting/{place}/{string.Join('-', girls)}";
    }

    public sealed class Draw
    {
        public string odds = "";
        public string? last; // odds of the last girl
        public List<ScoutFreebie> freebies = [];
    }
}
