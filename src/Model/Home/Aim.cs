using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// Something that is worth doing today, because it is nearly reached or soon over.
public class Aim
{
    public enum Kind { Promotion, LeagueSet, Competition, Event, Chapter, Awakening, CupMatches, Platinum, Tactic, Story, Training, Trust, Prospect, LineUp, Debut, Showdown, LeagueDay, Substitution, Scouting, DreamNine, Keepsakes, FirstTen }

    public Kind kind;
    public string place = ""; // as in links
    public int number; // the wins that are missing, or the matches that are left
    public long endAt; // Unix seconds; 0 when it can wait

    /// Who is meant.
    [JsonIgnore] public Character? Girl { get; init; }
}
