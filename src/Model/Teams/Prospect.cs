namespace Quorvin.Model;

/// Somebody who plays nowhere, but would make the team stronger.
/// <param name="IsReady">Else only after what the club can do for her now.</param>
public sealed record Prospect(Character Girl, bool IsReady)
{
    /// Of the team's strength. Less isn't worth a word.
    const double LeastGain = 0.01;

    // What the club can do for a girl takes a while to find out.
    const int MostTried = 6;

    /// The best of them, if there is any.
    public static Prospect? Find()
    {
        var cells = Player.Team.GetTeamCharacters();
        var weakest = WeakestOf(Playing(cells));
        int least = (int)(Player.Team.StrengthOf(cells) * (1 + LeastGain));
        var tried = Promising(Playing(cells), weakest);
        return tried.Find(girl => StrengthWith(girl) > least) is { } ready ? new(ready, true)
            : tried.Find(girl => girl.NextGrowth?.After is { } grown && StrengthWith(grown) > least) is { } growing ? new(growing, false) : null;

        int StrengthWith(Character girl)
        {
            var place = weakest[girl.GetThumbnailPositionIndex()];
            return Player.Team.StrengthOf(cells.FindAll(cell => cell.id != girl.id).ConvertAll(cell => cell == place ? cell.PlayedBy(girl) : cell));
        }
    }

    /// Who can be trained now, and at her highest level would play better than a starter does.
    public static Character? ToRaise()
    {
        var playing = Playing(Player.Team.GetTeamCharacters());
        return Promising(playing, WeakestOf(playing)).Find(girl => girl.NextGrowth != null);
    }

    static List<TeamCharacter> Playing(List<TeamCharacter> cells) => cells.FindAll(cell => cell is { Plays: true, Character: not null });

    static Dictionary<Position.Index, TeamCharacter> WeakestOf(List<TeamCharacter> playing) =>
        playing.GroupBy(cell => cell.TargetPosition).ToDictionary(place => place.Key, place => place.MinBy(cell => cell.EvaluationScore)!);

    static List<Character> Promising(List<TeamCharacter> playing, Dictionary<Position.Index, TeamCharacter> weakest) =>
    [
        .. Player.Character.Trainable.Where(girl => playing.TrueForAll(cell => cell.CanCoexistWith(girl)))
            .Select(girl => (Girl: girl, Lead: weakest.TryGetValue(girl.GetThumbnailPositionIndex(), out var rival)
                ? girl.GrownTo(girl.GetMaxLevel()).Evaluation.EvaluationScore - rival.EvaluationScore : 0))
            .Where(choice => choice.Lead > 0).OrderByDescending(choice => choice.Lead).Take(MostTried).Select(choice => choice.Girl),
    ];
}
