namespace Quorvin.LocalServer;

/// The school's scouting ties, and the girls they can be exchanged for. Each theme has its own
/// kind of ties, with the number of the theme; all other scoutings share one.
sealed class TieBook
{
    public const uint Everyday = 1;

    readonly Call c;
    readonly ScoutPlan plan;
    readonly ScoutState state;
    readonly ThemeCalendar themes;

    public TieBook(Call c)
    {
        (this.c, plan, state) = (c, c.Content.Record<ScoutPlan>(), c.Save.Scouting);
        themes = new(c, plan);
    }

    uint Held(uint kind) => state.ties.GetValueOrDefault(kind);

    /// At the maximum, no more ties are added. A draw that begins below the maximum adds all of them.
    public void Add(uint kind, uint ties)
    {
        if (Held(kind) < plan.mostTies) state.ties[kind] = Held(kind) + ties;
    }

    public GachaConversion Conversion(uint kind) => new()
    {
        pointId = kind,
        point = Held(kind),
        title = TitleOf(kind),
        highestPoint = (int)plan.mostTies,
        price = PriceIn(kind),
        endAt = (ulong)(kind == Everyday ? ThemeCalendar.Never : themes.EndOf((int)kind)),
    };

    public IEnumerable<GachaConversion> Conversions => themes.Open.Select(theme => (uint)theme).Prepend(Everyday).Select(Conversion);

    uint PriceIn(uint kind) => kind == Everyday ? plan.tiesForAny : plan.tiesForThemed;

    string TitleOf(uint kind) => kind == Everyday ? plan.tieTitle : string.Format(plan.themeTieTitle, plan.ThemeOf((int)kind).title);

    /// The remaining ties of past themes.
    public IEnumerable<RemainderConversion> Remainders =>
        from held in state.ties
        where held.Value > 0 && IsOver(held.Key)
        select new RemainderConversion
        {
            pointId = held.Key,
            title = TitleOf(held.Key),
            point = held.Value,
            status = CanStillExchange(held.Key) && held.Value >= plan.tiesForThemed ? RemainderConversion.Status.InPeriod
                : RemainderConversion.Status.OutOfPeriod,
            endAt = (ulong)themes.EndOfExchange((int)held.Key),
        };

    bool IsOver(uint kind) => kind != Everyday && themes.EndOf((int)kind) <= c.Now;

    bool CanStillExchange(uint kind) => kind == Everyday || themes.EndOfExchange((int)kind) > c.Now;

    bool IsKnown(uint kind) => kind == Everyday || themes.Open.Contains((int)kind) || state.ties.ContainsKey(kind);

    /// The girls who are available for the ties, without a limit.
    public List<PointConversion> Offers(uint kind)
    {
        Refusal.Unless(IsKnown(kind) && CanStillExchange(kind), Reason.Ended);
        int[] girls = kind == Everyday ? plan.cards["ssr"] : plan.ThemeOf((int)kind).girls;
        return [.. girls.Select((id, i) => new PointConversion
        {
            id = (uint)id,
            resourcePointId = kind,
            resourceAmount = PriceIn(kind),
            characterId = id,
            characterLevel = 1,
            priority = girls.Length - i,
        })];
    }

    /// Removes all remaining ties of a past theme.
    public uint SpendRemainder(uint kind)
    {
        uint left = Held(kind);
        Refusal.Unless(left > 0 && IsOver(kind), Reason.NotPossible);
        Spend(kind, left);
        return left;
    }

    public void Spend(uint kind, uint ties)
    {
        Refusal.Unless(Held(kind) >= ties, Reason.NoItems);
        state.ties[kind] = Held(kind) - ties;
    }
}
