namespace Quorvin.LocalServer;

/// The school's current scoutings and their cards.
sealed class ScoutBook
{
    readonly Call c;
    readonly ScoutPlan plan;
    readonly ScoutState state;
    readonly ThemeCalendar themes;

    public ScoutBook(Call c)
    {
        (this.c, plan, state) = (c, c.Content.Record<ScoutPlan>(), c.Save.Scouting);
        themes = new(c, plan);
        Gachas = [.. plan.gachas.Select(Opened).Concat(themes.Open.Select(Themed)).Where(IsOpen).OrderBy(Rank)];
    }

    /// In the order for the player: free daily draws, offers for new players, the newest theme. Using one doesn't change the order.
    public List<Gacha> Gachas { get; }

    public bool HasFreeDraw => Gachas.Exists(IsFree);

    /// The gems for the offer to new clubs. 0 when it is over.
    public int PriceOfWelcome => Gachas.Find(gacha => gacha.IsStartDash())?.variations.Sum(way => way.discountedResourceAmount) ?? 0;

    public int UsableTickets => Gachas.SelectMany(gacha => gacha.variations)
        .Where(way => way is { resourceType: GachaVariation.ResourceType.GachaTicket, IsDrawPossible: true }
            && HeldTickets(way) >= way.discountedResourceAmount)
        .DistinctBy(way => way.resourceId).Sum(HeldTickets);

    public int NewestTheme => themes.Newest;

    static bool IsFree(Gacha gacha) => IsDaily(gacha) && gacha.variations.Exists(way => way.IsDrawPossible);

    static bool IsDaily(Gacha gacha) => gacha.variations.Exists(way => way.type == GachaVariation.GachaVariationType.Daily);

    static int Rank(Gacha gacha) => gacha switch
    {
        _ when IsDaily(gacha) => 0,
        _ when gacha.IsStartDash() => 1,
        _ when gacha.pointId != TieBook.Everyday => 2,
        _ => 3,
    };

    // Offers for new players can't be repeated.
    bool IsOpen(Gacha gacha) => gacha.endAt > c.Now && !(gacha.IsStartDash() && state.newcomers > 0);

    Gacha Opened(Gacha gacha) => new()
    {
        id = gacha.id,
        title = gacha.title,
        description = gacha.description,
        announcementId = plan.announcementId,
        startAt = c.Save.Founded,
        endAt = gacha.IsStartDash() ? c.StartOf(c.DayOf(c.Save.Founded) + plan.newcomerDays) : ThemeCalendar.Never,
        variations = [.. gacha.variations.Where(way => !LacksTickets(way)).Select(way => Now(gacha, way))],
        pointId = TieBook.Everyday,
        individualType = gacha.individualType,
        thumbnailImagePath = gacha.backgroundImagePath,
        backgroundImagePath = gacha.backgroundImagePath,
        backgroundMaskImagePath = gacha.backgroundImagePath,
        noticeGuarantee = true,
    };

    GachaVariation Now(Gacha gacha, GachaVariation way) =>
        way.type == GachaVariation.GachaVariationType.Daily ? Today(way)
        : gacha.IsStartDash() ? way.With(new GachaDrawLimit { total = 1 - state.newcomers, today = 1 - state.newcomers })
        : TakesAllTickets(way) ? way.For(Math.Min(HeldTickets(way), way.packCount))
        : way;

    // If a ten-card draw has no advantage, several tickets can be used at once.
    bool TakesAllTickets(GachaVariation way) => way.type == GachaVariation.GachaVariationType.Ticket2 && way.packCount == way.resourceAmount
        && plan.draws[way.id].last == null;

    bool LacksTickets(GachaVariation way) => TakesAllTickets(way) && HeldTickets(way) < 2;

    int HeldTickets(GachaVariation way) => Prices.Held(c, ItemType.GachaTicket, way.resourceId);

    GachaVariation Today(GachaVariation way)
    {
        int left = 1 - state.free.On(c.Today);
        var today = way.With(new GachaDrawLimit { total = int.MaxValue, today = left });
        if (left < 1) today.description = plan.freeAgain;
        return today;
    }

    Gacha Themed(int number)
    {
        var theme = plan.ThemeOf(number);
        return new()
        {
            id = number,
            title = theme.title,
            description = theme.description,
            announcementId = plan.announcementId,
            startAt = themes.StartOf(number),
            endAt = themes.EndOf(number),
            variations = plan.themeVariations,
            pointId = (uint)number,
            thumbnailImagePath = theme.Poster,
            backgroundImagePath = theme.Poster,
            backgroundMaskImagePath = theme.Poster,
            noticeGuarantee = true,
        };
    }

    public Gacha Find(int id) => Gachas.Find(gacha => gacha.id == id) ?? throw new Refusal(Reason.ScoutingEnded);

    /// Also works after the last draw. If only one ticket is left, returns the draw for one.
    public GachaVariation Current(Gacha gacha, GachaVariation way) =>
        LacksTickets(way) ? gacha.variations[0] : plan.draws.ContainsKey(way.id) ? Now(gacha, way) : way;

    int[] FeaturedAt(Gacha gacha) => gacha.pointId == TieBook.Everyday ? [] : plan.ThemeOf(gacha.id).girls;

    /// Without a theme, features the girls with the highest potential.
    public IEnumerable<int> Attention(Gacha gacha) =>
        FeaturedAt(gacha) is { Length: > 0 } girls ? girls : plan.cards["ssr"].Where(id => Master.Character.Get(id)!.CanBeUR);

    /// All draws use these probabilities.
    public GachaVariationProbability OddsOf(Gacha gacha, GachaVariation way)
    {
        var (odds, draw, featured) = (new ScoutOdds(CardsOf(gacha, way)), plan.draws[way.id], FeaturedAt(gacha));
        var last = gacha.IsStartDash() ? new ScoutOdds(Strangers) : odds;     // the first draw on the first evening has to bring a new girl
        return new()
        {
            id = way.id,
            normal = way.type == GachaVariation.GachaVariationType.SelectableTicket ? odds.OfChoice(plan.odds[draw.odds])
                : odds.Of(plan.odds[draw.odds], featured, plan.themedShare),
            fix = draw.last == null ? null : last.Of(plan.odds[draw.last], featured, plan.themedShare),
        };
    }

    IReadOnlyDictionary<string, int[]> CardsOf(Gacha gacha, GachaVariation way)
    {
        bool isDaily = way.type == GachaVariation.GachaVariationType.Daily, isFirstDay = c.DayOf(c.Save.Founded) == c.Today;
        // All girls in single draws on the first day are new, and each fills a gap in the team.
        if (isFirstDay && (isDaily || way.type == GachaVariation.GachaVariationType.Ticket1)) return Without([.. Known, .. Crowding]);
        // Later, at least the very first free draw brings a new girl.
        if (isDaily && state.free.day == 0) return Strangers;
        return gacha.IsStartDash() ? Reunion : plan.cards;
    }

    /// Rare cards of the girls who have won the first match with common cards, so that strangers don't replace them at once.
    Dictionary<string, int[]> Reunion
    {
        get
        {
            var first = c.Content.Record<NewPlayer>();
            var girls = first.characters.Where(girl => girl.Rarity == RarityEnum.N
                && first.order.Characters.Exists(cell => cell.id == girl.id && !cell.IsBenchMember))
                .Select(girl => girl.CharacterProfileId).ToHashSet();
            return Without(TurnedDown).ToDictionary(cards => cards.Key,
                cards => cards.Key == "r" ? cards.Value : Array.FindAll(cards.Value, id => girls.Contains(ProfileOf(id))));
        }
    }

    /// Cards of girls who aren't in the club yet.
    Dictionary<string, int[]> Strangers => Without(Known);

    IEnumerable<int> Known => c.Save.Cards.All.Select(card => card.CharacterProfileId).Concat(TurnedDown);

    /// New girls for positions in which the club already has more players than in others.
    IEnumerable<int> Crowding
    {
        get
        {
            var players = c.Save.Cards.All.DistinctBy(card => card.CharacterProfileId).CountBy(card => card.MainPosition).ToDictionary();
            var girls = Strangers["r"].ToLookup(id => players.GetValueOrDefault(Master.Character.Get(id)!.MainPosition), ProfileOf);
            return girls.Where(group => group.Key > girls.Min(other => other.Key)).SelectMany(group => group);
        }
    }

    /// A new player has chosen one of several girls. If the others followed at once, her choice would be meaningless.
    IEnumerable<int> TurnedDown => c.Constants.tutorial.distributionCharacterIds.Where(id => id != c.Save.Tutorial.giftCharacterId).Select(ProfileOf);

    /// Excludes cards, unless no others of the rarity are left.
    Dictionary<string, int[]> Without(IEnumerable<int> profiles)
    {
        var left = profiles.ToHashSet();
        return plan.cards.ToDictionary(rarity => rarity.Key,
            rarity => Array.FindAll(rarity.Value, id => !left.Contains(ProfileOf(id))) is { Length: > 0 } others ? others : rarity.Value);
    }

    static int ProfileOf(int card) => Master.Character.Get(card)!.characterProfileId;

    public List<ScoutFreebie> FreebiesOf(GachaVariation way) => plan.draws[way.id].freebies;

    public void CountDraw(Gacha gacha, GachaVariation way)
    {
        if (way.type == GachaVariation.GachaVariationType.Daily) state.free.Add(c.Today, 1);
        if (gacha.IsStartDash()) state.newcomers++;
        new TieBook(c).Add(gacha.pointId, (uint)way.packCount);
    }
}
