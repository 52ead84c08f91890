namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scene.OrderFormation.UI;
using SkiaSharp;

/// What to expect of the coming at-bat: the larger a colour is, the likelier.
public sealed class MeetGrid : Component
{
    const string Shown = "Shown", Hidden = "Hidden", Refreshing = "Refresh";
    const int Walks = 3; // where the scripts list them
    const float FirstHop = 0.05f, Slower = 1.2f; // seconds, and how much longer each hop takes than the one before

    [Layout] readonly Animator animator = null!, gridAnimator = null!;
    [Layout] readonly GridCells cells = null!;
    [Layout] readonly Text title = null!, unaided = null!, reason = null!;
    [Layout] readonly ScoreWithArrow chance = null!;
    [Layout] readonly GridLegend legend = null!;
    [Layout] readonly Button numbers = null!;

    /// Flashes where the ball has come to rest.
    [Layout] readonly SceneObject spark = null!;

    int shownType;

    protected override void OnCreated() => numbers.OnOneClick(() => Preference.ShowsNumbers = !Preference.ShowsNumbers);

    /// Seconds.
    public float RefreshDuration => gridAnimator.LengthOf(Refreshing);
    public bool IsActive => !animator.Is(Hidden);

    /// What moves the chance to get on base, if anything does.
    public string? Reason { get; set; }

    /// Values and colours without a partner are left out. The title has the share of all that is painted.
    /// <param name="before">The values without the order that is looked at.</param>
    /// <param name="forHitter">The player's side is at bat.</param>
    /// <param name="promise">Of the order that is looked at. Its card and the title tell the same chance, or a better one might seem worse.</param>
    public void Refresh(int gridType, List<float> values, List<float> before, bool forHitter, AimChance? promise = null)
    {
        spark.Active = false;
        if (GridColorLibrary.I?.GetGridColors(gridType) is not { } look) return;
        shownType = gridType;
        title.Key = look.titleKey;
        legend.Object.Active = gridType == LuaHelper.Constant.Grid.probabilityType.BallisticWeight;
        legend.Show(values, before, forHitter);
        reason.Object.Active = Reason != null && legend.Object.Active;
        if (Reason != null) reason.Value = Reason;
        var (percent, usual, isGood) = (Percent(values), Percent(before), forHitter != look.isForField);
        if (legend.Object.Active && promise is { } aim) (title.Key, percent, usual, isGood) = (aim.Aim.Key, aim.After, aim.Before, true);
        chance.Set(usual, percent, isGood);
        unaided.Object.Active = percent != usual;
        unaided.Value = $"{usual}%→";
        cells.Show(Theme.Colour(look.defaultColor), Steps(values), forHitter != look.isForField, Steps(before));
        gridAnimator.Play(Refreshing);

        IEnumerable<(float, SKColor)> Steps(List<float> shares)
        {
            var steps = shares.Zip(look.colors, (share, colour) => (share, Theme.Colour(colour)));
            return HasWalks(shares) ? steps.Prepend((shares[0] + shares[Walks], Theme.Colour(look.walkColor!))) : steps;
        }
        bool HasWalks(List<float> shares) => look.walkColor != null && shares.Count > Walks;
        int Percent(List<float> shares) => GridLegend.Percent(shares.FirstOrDefault()) + (HasWalks(shares) ? GridLegend.Percent(shares[Walks]) : 0);
    }

    /// A light looks for its cell, slower and slower.
    public IEnumerator Roll(float seconds)
    {
        reason.Object.Active = false;
        for (float hop = FirstHop; seconds > 0; seconds -= hop, hop *= Slower)
        {
            cells.Lit = ((cells.Lit ?? 0) + World.Random.Next(1, GridCells.Count)) % GridCells.Count;
            AudioManager.I.PlaySe(Sound.ScrollStep);
            yield return Wait.Seconds(hop);
        }
    }

    /// It has found it.
    public void Land(IUsableAtBat atBat)
    {
        cells.Lit = null;
        if (GridColorLibrary.I?.GetGridColors(shownType) is not { } look) return;
        string colour = ColourOf(atBat, look);
        int cell = cells.Find(Theme.Colour(colour), surrounds: colour == look.defaultColor);
        cells.Lit = cell;
        spark.Rect.Position = cells.MiddleOf(cell) * new Vector2(1, -1);
        spark.Active = true;
    }

    string ColourOf(IUsableAtBat atBat, GridColorLibrary.GridTypeToColors look) =>
        atBat.IsWalk() ? look.walkColor ?? look.colors[0]
        : atBat.IsHomeRun() ? look.colors[^1]
        : atBat.IsDouble() || atBat.IsTriple() ? look.colors[look.colors.Count / 2]
        : atBat.IsHit() || atBat.IsSacrificeBunt() && shownType == LuaHelper.Constant.Grid.probabilityType.SacrificeBuntSuccess ? look.colors[0] : look.defaultColor;

    public void SetActive(bool active)
    {
        if (IsActive != active) animator.Play(active ? Shown : Hidden);
    }
}
