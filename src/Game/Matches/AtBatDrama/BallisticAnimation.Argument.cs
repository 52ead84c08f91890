namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Play;
using Ballistic = Quorvin.Match.Data.Ballistic;
using Position = Quorvin.Model.Position;

public sealed partial class BallisticAnimation
{
    /// The players in the scene.
    /// <param name="First">The player who covers first base.</param>
    /// <param name="DefenceCharacter">The fielder who deals with the ball.</param>
    public sealed record Argument(bool IsSafe, bool IsPlayerTurn, PlayerBase? Batter, PlayerBase? First, PlayerBase? DefenceCharacter, PlayerBase Pitcher)
    {
        public PlayerBase? Catcher { get; init; }

        /// The runner who starts from first.
        public PlayerBase? OnFirst { get; init; }
        public PlayerBase? OnSecond { get; init; }

        /// The runners who go home, the leading one first. She may be out there.
        public IReadOnlyList<PlayerBase> Homecomers { get; init; } = [];

        /// Poses with which the batter may celebrate. If empty, any pose will do.
        public IReadOnlyList<string> Joys { get; init; } = [];

        /// Null when the pitcher has left the mound for the ball or a base, or to make room for the catcher.
        public PlayerBase? OnMound => Pitcher.memberId == First?.memberId || Pitcher.memberId == DefenceCharacter?.memberId
            || DefenceCharacter?.PlaceNow == Position.Index.Catcher ? null : Pitcher;

        /// For a batted ball.
        /// <param name="fielder">The position that deals with it.</param>
        public static Argument Of(IUsableAtBat atBat, Position.Index fielder)
        {
            // After the last out, the simulator has already switched the sides.
            var match = Context.LogicCore.Simulator!;
            var (batting, fielders) = atBat.IsPlayerTurn ? (match.PlayerTeam().order, match.OpponentTeam().order)
                : (match.OpponentTeam().order, match.PlayerTeam().order);
            var (pitcher, catcher) = (atBat.Pitcher, At(Position.Index.Catcher));
            if (atBat.IsPlayAtHome())
                return new(atBat.IsOffenceScored(), atBat.IsPlayerTurn, atBat.Batter, null, fielder == Position.Index.Catcher ? pitcher : At(fielder), pitcher)
                {
                    Catcher = catcher,
                    Homecomers = [.. (atBat.IsOffenceScored() ? atBat.GetReturnedPlayers() : [atBat.ForcedOutRunnerId()]).Select(Runner).OfType<PlayerBase>()],
                };
            // If the first baseman fields the ball, the pitcher covers first base.
            bool pitcherCovers = fielder == Position.Index.First
                && atBat.Ballistic is { Area: Ballistic.AreaEnum.Infield, Angle: Ballistic.AngleEnum.Grounder };
            Argument people = new(!atBat.IsOut(), atBat.IsPlayerTurn, atBat.Batter,
                pitcherCovers ? pitcher : At(Position.Index.First), At(fielder), pitcher)
            {
                Catcher = catcher, Joys = Feelings.JoysAfter(atBat), Homecomers = [.. atBat.GetReturnedPlayers().Select(Runner).OfType<PlayerBase>()],
                OnFirst = Runner(atBat.BeforeGameSituation?.baseSituation.firstMemberId ?? 0),
                OnSecond = Runner(atBat.BeforeGameSituation?.baseSituation.secondMemberId ?? 0),
            };
            if (!atBat.IsForceOut() || Runner(atBat.ForcedOutRunnerId()) is not { } runner) return people;
            var goal = atBat.ForceOutReceiver(fielder);
            return people with { Catcher = goal == fielder ? pitcher : At(goal), Homecomers = [runner] };

            PlayerBase? At(Position.Index place) => fielders.PositionAt((int)place) is { } girl ? new(girl, atBat.IsPlayerTurn) : null;
            PlayerBase? Runner(ulong id) => batting.characters.Find(member => member.id == id) is { } found ? new(found, !atBat.IsPlayerTurn) : null;
        }

        public static Argument OfSteal(IUsableAtBat atBat)
        {
            var match = Context.LogicCore.Simulator!;
            var tagger = match.DefenceTeam().order.PositionAt((int)Figures.TaggerOf(atBat));
            ulong id = atBat.IsStealBaseThird() ? atBat.StealBaseThirdRunnerId() : atBat.StealBaseSecondRunnerId();
            var runner = match.OffenceTeam().order.characters.Find(member => member.id == id);
            return new(atBat.IsSuccessStealBase(), atBat.IsPlayerTurn, null, null, null, atBat.Pitcher)
            {
                Catcher = tagger == null ? null : new(tagger, atBat.IsPlayerTurn), Homecomers = runner == null ? [] : [new(runner, !atBat.IsPlayerTurn)],
            };
        }
    }
}
