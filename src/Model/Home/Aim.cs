using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// Something that is worth doing today, because it is nearly reached or soon over.
public class Aim
{
    public enum Kind
    {
        Promotion, LeagueSet, Competition, Event, Chapter, Awakening, CupMatches, Platinum, Tactic, Story, Training,
        Trust, LineUp, Debut, Showdown, LeagueDay, Substitution, Scouting, DreamNine, Keepsakes, FirstTen, Practice,
        Growth, Together, Tickets, Ten, Ready, ReadyForRival, ReadyForStory,
    }

    public Kind kind;
    public string place = ""; // as in links
    public int number; // the wins that are missing, or the matches that are left
    public long endAt; // Unix seconds; 0 when it can wait

    /// Done in the club, to make the team stronger.
    [JsonIgnore] public bool IsForTeam =>
        kind is Kind.Awakening or Kind.Tactic or Kind.Trust or Kind.Training or Kind.Practice or Kind.LineUp or Kind.Substitution
            or Kind.Growth or Kind.Together;

    /// Or to the story before it.
    [JsonIgnore] public bool LeadsToMatch => !IsForTeam && kind is not (Kind.Scouting or Kind.FirstTen or Kind.DreamNine or Kind.Keepsakes
        or Kind.Tickets or Kind.Ten);

    /// On the steps or in the league, where the school always goes on.
    [JsonIgnore] public bool IsOnTheWay =>
        kind is Kind.Promotion or Kind.LeagueSet or Kind.LeagueDay or Kind.Platinum or Kind.Chapter or Kind.Showdown or Kind.Story;

    /// Who is meant.
    [JsonIgnore] public Character? Girl { get; init; }
}
