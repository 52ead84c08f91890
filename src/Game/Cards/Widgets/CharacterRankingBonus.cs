namespace Quorvin.GUI;

/// The badge for a bonus with one decimal place.
public sealed class CharacterRankingBonus : Component
{
    [Layout] readonly Text scoreInteger = null!, scoreDecimal = null!;

    public void Set(int scoreBonus)
    {
        Object.Active = scoreBonus != 0;
        (scoreInteger.Value, scoreDecimal.Value) = ($"{scoreBonus / 10}", scoreBonus % 10 == 0 ? "" : $".{scoreBonus % 10}");
    }
}
