namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Data;
using SkiaSharp;

/// What to expect of the coming at-bat: the more lamps a colour has, the likelier. As on the plates of results, gold is good for the player's side and red is bad.
public sealed class MeetGrid : Component
{
    const string Shown = "Shown", Hidden = "Hidden", Refreshing = "Refresh";
    const int LongHits = 1, Walks = 3; // where the scripts list them
    const float Hop = 0.09f; // seconds

    [Layout] readonly Animator animator = null!, gridAnimator = null!;
    [Layout] readonly GridCells cells = null!;
    [Layout] readonly Text title = null!, scope = null!, reason = null!;
    [Layout] readonly GridLegend legend = null!;
    [Layout] readonly SKColor outside, good, best, bad, worst;

    /// Flashes where the ball has come to rest.
    [Layout] readonly SceneObject spark = null!;

    SKColor painted, farther;
    bool isWhole;

    /// Seconds.
    public float RefreshDuration => gridAnimator.LengthOf(Refreshing);
    public bool IsActive => !animator.Is(Hidden);

    /// Whose at-bat it is.
    public string Batter { get; set; } = "";

    /// What moves the chance to get on base, if anything does.
    public string? Reason { get; set; }

    /// It shows by itself how likely she gets on. A number above it would only be taken for the one on the cards, which is about the inning. What an order adds lights up after the rest.
    /// <param name="before">The values without the order that is looked at.</param>
    /// <param name="forHitter">The player's side is at bat.</param>
    public void Refresh(int gridType, List<float> values, List<float> before, bool forHitter)
    {
        spark.Active = false;
        if (GridTypeLibrary.I?.Get(gridType) is not { } type) return;
        isWhole = gridType == LuaHelper.Constant.Grid.probabilityType.BallisticWeight;
        (painted, farther) = forHitter != type.isForField ? (good, best) : (bad, worst);
        title.Value = Localize.I.Format(isWhole ? "MatchDuelGrid" : "MatchDuelGridOther", Batter);
        scope.Object.Active = isWhole;
        legend.Explain(isWhole ? null : type.key);
        legend.Paint(painted, farther);
        legend.Show(values, before, forHitter);
        reason.Object.Active = Reason != null && isWhole;
        if (Reason != null) reason.Value = Reason;
        cells.Show(outside, Steps(values), Steps(before));
        gridAnimator.Play(Refreshing);

        IEnumerable<(float, SKColor)> Steps(List<float> shares) =>
            isWhole && shares.Count > Walks ? [(shares[0] + shares[Walks], painted), (shares[LongHits], farther)] : [.. shares.Take(1).Select(share => (share, painted))];
    }

    /// A light runs over the lamps until somebody stops it. It rests on none, or that would seem to be what came.
    public IEnumerator Roll()
    {
        reason.Object.Active = false;
        for (int cell = 0; ;)
        {
            cell = (cell + World.Random.Next(1, GridCells.Count)) % GridCells.Count;
            cells.Lit = (cell, Stays: false);
            AudioManager.I.PlaySe(Sound.ScrollStep);
            yield return Wait.Seconds(Hop);
        }
    }

    /// This one is drawn.
    public void Land(IUsableAtBat atBat)
    {
        bool isOnBase = atBat.IsHit() || atBat.IsWalk() || atBat.IsSacrificeBunt() && !isWhole;
        int cell = cells.Find(!isOnBase ? outside : atBat.IsDouble() || atBat.IsTriple() || atBat.IsHomeRun() ? farther : painted, isAbove: !isOnBase);
        cells.Lit = (cell, Stays: true);
        spark.Rect.Position = cells.MiddleOf(cell) * new Vector2(1, -1);
        spark.Active = true;
    }

    public void SetActive(bool active)
    {
        if (IsActive != active) animator.Play(active ? Shown : Hidden);
    }
}
