namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;
using Inning = Quorvin.Match.NeoLogic.LuaData.Inning;
using Position = Quorvin.Model.Position;
using Team = Quorvin.Match.NeoLogic.LuaData.Team;

/// Finds the players who may come in or leave in a substitution.
public static class SubstitutionCandidates
{
    static readonly Position.Index[] Fielders =
    [
        Position.Index.Catcher, Position.Index.First, Position.Index.Second, Position.Index.ShortStop,
        Position.Index.Third, Position.Index.Left, Position.Index.Center, Position.Index.Right,
    ];

    // In percent. A player who is better by no more than this doesn't replace the one recommended before.
    const int Alike = 1;

    /// The players on the bench who may come in, the best first. Players who would leave a gap in the field come last. If the
    /// pitcher was pinch-hit for, the last available reliever is kept for the mound.
    /// <param name="outlook">Set for a card, which doesn't offer players who would leave a gap.</param>
    public static List<PlayerBase> ComingIn(Tactics tactic, AtBatOutlook? outlook = null)
    {
        var match = Context.LogicCore.Simulator!;
        var team = match.PlayerTeam();
        var rested = Rested(team);
        if (tactic.ToPitcher())
        {
            ulong next = LuaHelper.GetReliever(match);
            ulong? foretold = Context.GameData!.stopSetting.Pitchers.Foretold;
            outlook ??= new();
            var pitchers = rested.Where(IsPitcher).Select(member => new Pitcher(LuaHelper.GetAtBatWith(tactic.Id, member.memberId).pitcher, isOpponent: false));
            return [.. pitchers.OrderByDescending(member => outlook.Of(tactic, member)?.Main.Gain + (member.memberId == foretold ? Alike : 0))
                .ThenByDescending(member => member.memberId == foretold).ThenByDescending(member => member.memberId == next)];
        }
        bool isLastWaiting = !tactic.ToDefence() && rested.Count(IsPitcher) == 1
            && !IsPitcher(new(team.order.PositionAt((int)Position.Index.Pitcher)!, isOpponent: false));
        // Another card of a girl who already plays would look like the same girl twice.
        var playing = Enumerable.Range((int)Position.Index.Pitcher, MyOrder.StartingMemberOrderMax).Select(team.order.PositionAt).OfType<Character>()
            .Select(member => GirlOf(new(member, isOpponent: false))).ToHashSet();
        var members = rested.Where(member => !isLastWaiting || !IsPitcher(member)).OrderBy(member => playing.Contains(GirlOf(member)));
        if (!tactic.ToHitter()) return [.. members.ThenByDescending(member => WorthFor(tactic, member.LuaModel!))];
        var now = outlook ?? new();
        var hitters = members.ThenByDescending(member => now.Of(tactic, member)?.Main.Gain).ThenByDescending(member => WorthFor(tactic, member.LuaModel!))
            .Select(member => new PlayerBase(LuaHelper.GetAtBatWith(tactic.Id, member.memberId).hitter, isOpponent: false))
            .ToLookup(member => !now.IsInLastHalf && LeavesGap(member, Context.AtBat.Batter));
        return outlook == null ? [.. hitters[false], .. hitters[true]] : [.. hitters[false]];
    }

    /// In the next half, a player would have to take a position that she can't play.
    static bool LeavesGap(PlayerBase coming, PlayerBase leaving) =>
        LuaHelper.GetNextFielders(coming.memberId, leaving.memberId).Exists(fielder => fielder.IsGap);

    /// The reliever whom the bench would choose.
    public static PlayerBase? NextPitcher => LuaHelper.GetReliever(Context.LogicCore.Simulator!) is var next
        ? Rested(Context.LogicCore.Simulator!.PlayerTeam()).Find(member => member.memberId == next) : null;

    /// The reliever who will be the first choice in the next half in the field, as strong as she will be then.
    public static PlayerBase? NextInField => Rested(Context.LogicCore.Simulator!.PlayerTeam()).Where(IsPitcher)
        .MinBy(member => LuaHelper.GetReachInField(member.memberId).FirstOrDefault()) is { memberId: var next }
        ? new Pitcher(LuaHelper.GetPitcherInField(next), isOpponent: false) : null;

    /// The pitcher is at bat and can't be replaced, because the bench has no other pitcher for the next half.
    public static bool HasPitcherToBat => Context.AtBat is { IsPlayerTurn: true, Batter.Position: Position.Index.Pitcher }
        && Rested(Context.LogicCore.Simulator!.PlayerTeam()) is { Count: > 0 } rested
        && !rested.Exists(IsPitcher) && !Context.LogicCore.GetActiveTactics().Exists(order => order.Substitution && order.ToHitter());

    static double WorthFor(Tactics tactic, Character member) => tactic.ToHitter() ? member.Meet + member.Power
        : tactic.ToDefence() ? member.Defence
        : member.Agility;

    public static List<PlayerBase> Leaving(Tactics tactic, Inning inning)
    {
        var atBat = Context.AtBat;
        var players = new List<PlayerBase>();
        if (tactic.ToPitcher()) players.Add(atBat.Pitcher);
        if (tactic.ToHitter()) players.Add(atBat.Batter);
        if (tactic.ToDefence()) Add(Fielders.Select(position => inning.defenceTeam.order.PositionAt((int)position)));
        if (tactic.ToAllRunner()) Add(new[] { inning.ground.First(), inning.ground.Second(), inning.ground.Third() }.Where(CanLeave));
        return players;

        // The pitcher can only leave if another one is available.
        bool CanLeave(Character? runner) => runner?.position != (int)Position.Index.Pitcher || Rested(inning.offenceTeam).Exists(IsPitcher);

        void Add(IEnumerable<Character?> somebody) =>
            players.AddRange(somebody.OfType<Character>().Select(member => new PlayerBase(member, isOpponent: false)));
    }

    /// The player who leaves unless the user chooses another: the only possible one, or the fielder in whose place the new player
    /// helps most.
    public static PlayerBase? FirstToLeave(Tactics tactic, PlayerBase? coming, List<PlayerBase> leaving) => leaving is [var only] ? only
        : coming != null && tactic.ToDefence() && LuaHelper.GetAtBatWith(tactic.Id, coming.memberId).fielder is { position: var place }
            ? leaving.Find(member => (int)member.Position == place) : null;

    /// The players on the bench who haven't played yet.
    static List<PlayerBase> Rested(Team team) =>
        [.. team.order.position.benches.Where(member => !member.appearance).Select(member => new PlayerBase(member, isOpponent: false))];

    static int? GirlOf(PlayerBase member) => member.PlayerCharacter?.CharacterProfileId;

    static bool IsPitcher(PlayerBase member) => member.PlayerCharacter?.IsPitcher() == true;
}
