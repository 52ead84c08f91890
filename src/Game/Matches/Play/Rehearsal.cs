namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Data;
using static Quorvin.Match.Game.Play.Figures;
using Order = Quorvin.Match.NeoLogic.LuaData.Order;
using Position = Quorvin.Model.Position;

/// Has workers draw both teams in all motions that they will need in this half, so that the match doesn't have to wait. The
/// motions of the whole match would take twice the memory.
sealed class Rehearsal(Figures figures)
{
    const float Room = 1.3f; // room for figures that come closer, which are drawn in large steps

    static readonly DefenseMotion[] WithBall = [.. Enum.GetValues<DefenseMotion>().Where(motion => motion != DefenseMotion.Posture)];

    /// Spreads the work over several frames.
    public static IEnumerator Begin(Data.Game match, Figures figures)
    {
        if (match.LogicCore.Simulator is not { } now) yield break;
        var rehearsal = new Rehearsal(figures);
        bool ownBats = now.IsPlayerTurn();
        (Team Team, Order Now, bool Bats)[] sides = [(match.playerTeam, now.PlayerTeam().order, ownBats),
            (match.rivalTeam, now.OpponentTeam().order, !ownBats)];
        var nines = sides.SelectMany(side => NineOf(side.Team, side.Now)
            .Select(at => (at.Member, IsOwn: side.Team.isPlayer, Gaze: FigurePlace.Gaze(figures.PlaceOf(at.Position).Post, Depth.Plate),
            Parts: rehearsal.PartsOf(at.Member, at.Position, side.Bats, side.Team.isPlayer ? "Left" : "Right").ToArray()))).ToArray();
        // The first pose of every player comes before the second pose of any.
        for (int part = 0; part < nines.Max(at => at.Parts.Length); part++)
        {
            foreach (var (member, isOwn, gaze, parts) in nines)
                if (part < parts.Length && member.PlayerCharacter is { } player)
                    DressedFigure.Prepare(player, isOwn, FigureMotion.Of(parts[part].Motion, player), parts[part].Size * World.Current.PixelScale, gaze);
            yield return null;
        }
    }

    /// The current players, including substitutes.
    static IEnumerable<(Member Member, Position.Index Position)> NineOf(Team team, Order order)
    {
        for (var position = Position.Index.Pitcher; position <= Position.Index.Right; position++)
            if (order.PositionAt((int)position) is { } fielder && team.GetMember(fielder.id) is { } member) yield return (member, position);
    }

    /// Includes her first motion of the next half.
    IEnumerable<(string Motion, Vector2 Size)> PartsOf(Member member, Position.Index position, bool bats, string bench)
    {
        var (batting, fielding) = (AtBat(member, bench), InField(member, position));
        return bats ? batting.Concat(fielding.Take(1)) : fielding.Concat(batting.Take(2));
    }

    IEnumerable<(string Motion, Vector2 Size)> AtBat(Member member, string bench)
    {
        var (box, onBase) = (figures.BoxPlaceOf(member).Rect.Size, figures.ThirdLead.Rect.Size); // these pictures also serve for the smaller bases
        yield return ($"BatterFrom{bench}", box);
        yield return ("BatterPosture", box);
        yield return ("BatterSwing", box);
        yield return ($"BatterBack{bench}", box);
        yield return ("BatterPractices", figures.Home.Rect.Size);
        yield return ("RunnerAway", box);
        yield return ("RunnerLeadLeft", onBase);
        yield return ("RunnerLeadRight", onBase);
        yield return ("RunnerLeft", onBase);
        yield return ("RunnerRight", onBase);
        // No earlier motion could stand in for this one, so she would be invisible until it is drawn.
        yield return ("RunnerSlideLeft", figures.Slide.Rect.Size);
        yield return ("RunnerReturn0", figures.Home.Rect.Size);
        yield return ("RunnerOut", box);
    }

    IEnumerable<(string Motion, Vector2 Size)> InField(Member member, Position.Index position)
    {
        var place = figures.PlaceOf(position);
        var size = place.Rect.Size;
        string role = position == Position.Index.Catcher ? "Catcher" : "Defense";
        yield return (position == Position.Index.Pitcher ? "PitcherPosture" : $"{role}Posture", size);
        if (position == Position.Index.Pitcher)
            foreach (string motion in (string[])["PitcherPitch", "DefensePoints", "DefenseTurns", "DefenseRunLeft", "DefenseRunRight",
                "DefenseFist"]) yield return (motion, size);
        if (position == Position.Index.Catcher) yield return ("CatcherWatches", size);
        if (position > Position.Index.Catcher)
            foreach (string motion in (string[])["DefenseReady", "DefenseTurns", "DefenseRunLeft", "DefenseRunRight", "DefenseWithFist",
                "DefenseAtEase"]) yield return (motion, size);
        foreach (var motion in WithBall) yield return ($"{role}{motion}", size * place.CloseScale * Room);
        if (position is >= Position.Index.First and <= Position.Index.ShortStop)
            yield return (position == Position.Index.First ? "DefenseThrowLeft" : "DefenseThrowRight", size * place.CloseScale * Room);
        if (position is Position.Index.ShortStop or Position.Index.Third) yield return (TouchMotionOf(position, member), figures.Slide.Rect.Size);
    }
}
