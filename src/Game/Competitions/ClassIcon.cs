using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// The sign of a class in a tournament: its metal, and a star for each step within it.
public sealed class ClassIcon : Component
{
    static readonly string[] Signs = ["medal-bronze", "medal-silver", "medal-gold", "trophy-bronze", "trophy-silver", "trophy-gold"];

    [Layout] readonly Image sign = null!;
    [Layout] readonly Marks stars = null!;

    public void SetClass(CompetitionClass row)
    {
        sign.Picture = Picture.Find($"ui/items/{Signs[Math.Clamp(row.iconRank, 1, Signs.Length) - 1]}");
        stars.Value = row.iconLevel;
    }
}
