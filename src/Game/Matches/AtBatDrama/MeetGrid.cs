namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Game.NeoUi;

/// The chance on the card that was chosen, as lamps: the more are lit, the likelier. What comes of the at-bat lights more of them, or puts them out.
public sealed class MeetGrid : Component
{
    const string Shown = "Shown", Hidden = "Hidden", Refreshing = "Refresh";
    const int Widest = 4; // lamps
    const float Hop = 0.09f; // seconds

    [Layout] readonly Animator animator = null!, gridAnimator = null!;
    [Layout] readonly GridCells cells = null!;
    [Layout] readonly Text title = null!, chance = null!;

    /// Flashes when what was hoped for has come.
    [Layout] readonly SceneObject spark = null!;

    int percent;

    /// Seconds.
    public float RefreshDuration => gridAnimator.LengthOf(Refreshing);
    public bool IsActive => !animator.Is(Hidden);

    /// What an order has added lights up after the rest.
    public void Show(AimChance promise)
    {
        (title.Value, chance.Value) = (promise.Aim.MarkedChanceName, $"{promise.After}%");
        spark.Active = false;
        Light(promise.After, promise.Before);
        animator.Play(Shown);
    }

    public void Hide()
    {
        if (IsActive) animator.Play(Hidden);
    }

    /// Those at the edge go on and off until somebody stops it.
    public IEnumerator Roll()
    {
        while (true)
        {
            cells.Waver = World.Random.Next(1, Widest) * (cells.Waver > 0 ? -1 : 1);
            AudioManager.I.PlaySe(Sound.ScrollStep);
            yield return Wait.Seconds(Hop);
        }
    }

    /// The play has changed it to that. The card's chance stays beside it, or it would seem to be that of the play.
    public void Land(int percent)
    {
        if (percent != this.percent) chance.Value = $"{this.percent}→{percent}%";
        spark.Active = percent == 100;
        Light(percent, this.percent);
    }

    void Light(int percent, int before)
    {
        this.percent = percent;
        cells.Show(percent, before);
        gridAnimator.Play(Refreshing);
    }
}
