namespace Quorvin.LocalServer;

/// The leaders of other schools, and their relations to the player.
sealed class SisterBook
{
    const int DaysOfSilence = 7, DaysAWeek = 7;
    const int FullSchools = 5; // every fifth school has no room for guests this week
    const int LateBy = 40 * 60;
    const int StrengthOfCoach = 500, WorstCoach = 10; // the chance in percent that a guest learns something

    // Never the id of an owned card.
    const ulong FirstLeader = 2_000_000;

    readonly Call c;
    readonly Lazy<int> strength;

    public SisterBook(Call c)
    {
        this.c = c;
        strength = new(() => Orders.Of(c).teamGradeScore);
        Answer();
        Ask();
    }

    SisterState State => c.Save.Sisters;
    Table<Sister> All => c.Content.Table<Sister>();

    public bool IsFull => State.friends.Count >= c.Constants.friend.maxCount;
    public IEnumerable<Sister> Friends => State.friends.Select(Find).OfType<Sister>();

    /// For features that accept any school. Captains whom the player hasn't met come last.
    public IEnumerable<Sister> FriendsFirst => Friends.Concat(All.OrderBy(sister => sister.person != 0 && !Wishes(sister))).Distinct();

    /// Schools of simulated players accept all guests.
    public IEnumerable<Sister> Skippers => All.Where(sister => sister.person == 0);

    public Sister Named(ulong id) => (id <= int.MaxValue ? All.Get((int)id) : null) ?? throw new Refusal(Reason.UnknownSchool);

    /// Null if only a newer version has her.
    public Sister? Find(int id)
    {
        var sister = All.Get(id);
        if (sister == null) Log.WarningOnce($"[Server] There is no school {id}");
        return sister;
    }

    /// Everybody who is a friend or has a pending request.
    public List<Friendship> Known() =>
    [
        .. Friends.Select(Of),
        .. State.asking.Concat(State.asked.Keys).Select(Find).OfType<Sister>().Select(Of),
    ];

    public Friendship.FriendCategory CategoryOf(Sister sister) =>
        State.friends.Contains(sister.id) ? Friendship.FriendCategory.Friend
        : State.asking.Contains(sister.id) ? Friendship.FriendCategory.Requested
        : State.asked.ContainsKey(sister.id) ? Friendship.FriendCategory.Requesting : 0;

    /// Her girls play like the one of her teams that is nearest in strength to the player's.
    public Squad SquadOf(Sister sister) => sister.person != 0 ? TeamOf(sister).Squad
        : TeamOf(sister).Squad.PlayedBy(Namesake.Of(c.Content, sister.localId, sister.suffix).Roster);

    School TeamOf(Sister sister) => sister.Teams.Select(id => c.Content.Table<School>().Get(id)!).MinBy(team => Math.Abs(team.strength - strength.Value))!;

    public Friendship Of(Sister sister)
    {
        var squad = SquadOf(sister);
        var captain = squad.Leader;
        var leader = Newcomers.Make(captain.Card, captain.Level);
        (leader.id, leader.isNew, leader.skinCharacterId, leader.uniform) = (FirstLeader + (ulong)sister.id, false, captain.Look.id, squad.Uniform);
        return new()
        {
            id = (ulong)sister.id,
            name = sister.FullName,
            schoolName = sister.school,
            schoolSuffix = sister.suffix,
            lastLoggedInAt = $"{LastSeen(sister)}",
            friendCategory = (int)CategoryOf(sister),
            localId = sister.localId,
            exhibitionAllow = sister.HasOpenRoom,
            coachingPower = Math.Max(WorstCoach, TeamOf(sister).strength / StrengthOfCoach),
            usherPolicy = sister.usherPolicy,
            leaderCharacter = leader,
            epithetId = sister.epithetId,
            requestedCount = RequestsTo(sister),
        };
    }

    public void Befriend(Sister sister)
    {
        Refusal.Unless(!IsFull, Reason.FullOfSisters);
        Forget(sister);
        State.friends.Add(sister.id);
        State.parted.Remove(sister.id);
    }

    public void Part(Sister sister)
    {
        Forget(sister);
        State.parted[sister.id] = c.Today;
    }

    public void Request(Sister sister)
    {
        Refusal.Unless(CategoryOf(sister) != Friendship.FriendCategory.Friend, Reason.AlreadySisters);
        Refusal.Unless(!IsFull, Reason.FullOfSisters);
        if (CategoryOf(sister) == Friendship.FriendCategory.Requested) Befriend(sister);
        else
        {
            Refusal.Unless(RequestsTo(sister) < c.Constants.friend.requestLimit, Reason.FullOfRequests);
            State.asked.TryAdd(sister.id, c.Today);
        }
    }

    void Forget(Sister sister)
    {
        State.friends.Remove(sister.id);
        State.asking.Remove(sister.id);
        State.asked.Remove(sister.id);
    }

    // Requests are accepted on the next day, as soon as there is room.
    void Answer()
    {
        foreach (int id in State.asked.Where(asked => asked.Value != c.Today).Select(asked => asked.Key).ToList())
            if (Find(id) is { } sister && !IsFull) Befriend(sister);
    }

    // Adds one request per day, so that the player can remember each school.
    void Ask()
    {
        if (State.requests.On(c.Today) > 0 || State.asking.Count >= c.Constants.friend.requestLimit) return;
        if (All.FirstOrDefault(sister => Wishes(sister) && CategoryOf(sister) == 0
            && Math.Abs(c.Today - State.parted.GetValueOrDefault(sister.id)) >= DaysOfSilence) is not { } next) return;
        State.asking.Add(next.id);
        State.requests.Add(c.Today, 1);
    }

    bool Wishes(Sister sister) => sister.afterStage > 0 && c.Save.Stair.stages.GetValueOrDefault(sister.afterStage) is { wins: > 0 }
        || sister.youthRank > 0 && c.Save.User.youthRank >= sister.youthRank;

    int RequestsTo(Sister sister) => (sister.id + c.Today / DaysAWeek) % FullSchools * c.Constants.friend.requestLimit / (FullSchools - 1);

    // She is online at her two times of day, with small variations.
    long LastSeen(Sister sister) => (from day in new[] { c.Today - 1, c.Today }
        from hour in sister.Hours
        let late = new Random(Seed(sister.id, day, hour)).Next(-LateBy, LateBy)
        let time = c.StartOf(day) + (hour - c.Constants.startTimeOfDay + TimeSpan.HoursPerDay) % TimeSpan.HoursPerDay * TimeSpan.SecondsPerHour + late
        where time <= c.Now
        select time).DefaultIfEmpty(c.StartOf(c.Today - 1)).Max();

    static int Seed(int id, int day, int hour) => (day * TimeSpan.HoursPerDay + hour) * 10_000 + id;
}
