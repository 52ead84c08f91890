using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Model;

/// Finds the strongest nine girls for a training story.
static class StrongestNine
{
    // More than the value of any girl.
    const float Wanted = 1_000_000;

    static readonly Position.Index[] Field =
    [
        Position.Index.Catcher, Position.Index.First, Position.Index.Second, Position.Index.Third,
        Position.Index.ShortStop, Position.Index.Left, Position.Index.Center, Position.Index.Right,
    ];

    /// <param name="isWanted">Cards that have to be included.</param>
    /// <returns>Null when there is nobody for a position.</returns>
    public static List<TeamCharacter>? Find(IEnumerable<Character> cards, Func<Character, bool> isWanted)
    {
        // One card per girl.
        var girls = cards.GroupBy(card => card.CharacterMaster!.groupId)
            .Select(same => same.MaxBy(card => card.Evaluation.EvaluationScoreRaw + (isWanted(card) ? Wanted : 0))!).ToList();
        var pitcher = girls.Where(girl => girl.IsPitcher()).MaxBy(girl => Worth(girl, Position.Index.Pitcher));
        var fielders = BestPlaces.Fill(girls.Where(girl => !girl.IsPitcher()), Field.Length, girl => [.. Field.Select(position => Worth(girl, position))]);
        return pitcher == null || fielders == null ? null
            : AutoFormation.ReorderStartingMember([Place(pitcher, Position.Index.Pitcher), .. fielders.Zip(Field, Place)]);

        float Worth(Character girl, Position.Index position) => new StartingCalculator(Place(girl, position)).Score + (isWanted(girl) ? Wanted : 0);
    }

    static TeamCharacter Place(Character girl, Position.Index position) => new()
    {
        id = girl.id, position = (int)position, pitcherTurn = position == Position.Index.Pitcher ? SuccessOrder.AllTurns : 0,
    };
}
