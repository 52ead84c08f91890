namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Data;
using static Quorvin.Match.Game.Play.Figures;
using Order = Quorvin.Match.NeoLogic.LuaData.Order;
using Position = Quorvin.Model.Position;

/// Has workers draw both nines in what they will do in this half, so that nobody has to wait for it in the match.
/// All that they ever do would take twice as much memory.
sealed class Rehearsal(Figures figures)
{
    const float Room = 1.3f; // whoever comes closer is drawn in coarse steps

    static readonly DefenseMotion[] WithBall = [.. Enum.GetValues<DefenseMotion>().Where(motion => motion != DefenseMotion.Posture)];

    /// A part of it in each frame.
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
        // Everybody's first pose comes before anybody's second one.
        for (int part = 0; part < nines.Max(at => at.Parts.Length); part++)
        {
            foreach (var (member, isOwn, gaze, parts) in nines)
                if (part < parts.Length && member.PlayerCharacter is { } player)
                    DressedFigure.Prepare(player, isOwn, FigureMotion.Of(parts[part].Motion, player), parts[part].Size * World.Current.PixelScale, gaze);
            yield return null;
        }
    }

    /// Whoever plays now, substitutes included.
    static IEnumerable<(Member Member, Position.Index Position)> NineOf(Team team, Order order)
    {
        for (var position = Position.Index.Pitcher; position <= Position.Index.Right; position++)
            if (order.PositionAt((int)position) is { } fielder && team.GetMember(fielder.id) is { } member) yield return (member, position);
    }

    /// Also how she begins the next half.
    IEnumerable<(string Motion, Vector2 Size)> PartsOf(Member member, Position.Index position, bool bats, string bench)
    {
        var (batting, fielding) = (AtBat(member, bench), InField(member, position));
        return bats ? batting.Concat(fielding.Take(1)) : fielding.Concat(batting.Take(2));
    }

    IEnumerable<(string Motion, Vector2 Size)> AtBat(Member member, string bench)
    {
        var (box, onBase) = (figures.BoxPlaceOf(member).Rect.Size, figures.ThirdLead.Rect.Size); // which also serves for the smaller bases
        yield return ($"BatterFrom{bench}", box);
        yield return ("BatterPosture", box);
        yield return ("BatterSwing", box);
        yield return ($"BatterBack{bench}", box);
        yield return ("BatterPractises", figures.Home.Rect.Size);
        yield return ("RunnerAway", box);
        yield return ("RunnerLeadLeft", onBase);
        yield return ("RunnerLeadBack", onBase);
        yield return ("RunnerLeft", onBase);
        yield return ("RunnerRight", onBase);
        // Nobody stands there before, so until she is drawn she would be nowhere.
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
