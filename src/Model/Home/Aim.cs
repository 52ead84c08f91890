using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// A suggestion for today, because a goal is nearly reached or something ends soon.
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
    public int number; // the missing victories, or the remaining matches
    public long endAt; // Unix seconds; 0 without an end

    /// It makes the team stronger, without a match.
    [JsonIgnore] public bool IsForTeam =>
        kind is Kind.Awakening or Kind.Tactic or Kind.Trust or Kind.Training or Kind.Practice or Kind.LineUp or Kind.Substitution
            or Kind.Growth or Kind.Together;

    /// Also true for the story before a match.
    [JsonIgnore] public bool LeadsToMatch => !IsForTeam && kind is not (Kind.Scouting or Kind.FirstTen or Kind.DreamNine or Kind.Keepsakes
        or Kind.Tickets or Kind.Ten);

    /// On the steps or in the league, the two modes that always continue.
    [JsonIgnore] public bool IsOnTheWay =>
        kind is Kind.Promotion or Kind.LeagueSet or Kind.LeagueDay or Kind.Platinum or Kind.Chapter or Kind.Showdown or Kind.Story;

    /// The girl that it is about.
    [JsonIgnore] public Character? Girl { get; init; }
}
