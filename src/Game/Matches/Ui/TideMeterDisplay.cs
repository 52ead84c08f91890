namespace Quorvin.Match.Game.Ui;

using System.Collections;
using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Game.NeoUi.TideMeter;
using Quorvin.Match.NeoLogic.LuaData;

/// Shows which side has the momentum, and its effects.
public class TideMeterDisplay : Component
{
    const float FlashSeconds = 0.5f, NewsSeconds = 2;
    // Changes by a single point are only rounding.
    const int LeastNews = 2;

    [Layout] readonly Gauge tideMeter = null!;
    [Layout] readonly Text playerTideValue = null!, opponentTideValue = null!;
    [Layout] readonly SceneObject playerTideAnimation = null!, opponentTideAnimation = null!, rideMark = null!;
    [Layout] readonly ToggleButton detailButton = null!;
    [Layout] readonly TideEffectDisplay effectDisplay = null!;

    /// The reason for the last change, and its size.
    [Layout] readonly SceneObject? news;
    [Layout] readonly Text? newsWords;
    [Layout] readonly Image? newsWay;

    int? displayedPlayerTide, displayedShare;

    double flashEnds, newsEnds;

    static List<Tide> Tides => Context.Sequence!.Data.CurrentTide;

    protected override void OnCreated()
    {
        detailButton.Set(closed => SetActiveDetail(!closed));
        EveryFrame(() =>
        {
            if (World.Time >= flashEnds) playerTideAnimation.Active = opponentTideAnimation.Active = false;
            if (World.Time >= newsEnds || Speed.IsRushing) news?.Active = false;      // otherwise it would still be shown during later plays
        });
    }

    public void Reload()
    {
        var (own, rival) = (Tides[0], Tides[1]);
        displayedPlayerTide ??= own.CurrentTide();
        Show(own.CurrentTide(), rival.CurrentTide(), own.CurrentTier(), rival.CurrentTier());
    }

    /// Shows the momentum that was recorded with an at-bat. Returns false if there is none.
    public bool TryShow(TideDump? tideDump)
    {
        if (tideDump == null) return false;
        Show(tideDump.player.tide, tideDump.enemy.tide, tideDump.player.tier, tideDump.enemy.tier);
        return true;
    }

    public void Show(int playerTide, int opponentTide, int playerTier, int opponentTier)
    {
        if (displayedPlayerTide != playerTide) PlayTideAnimation(displayedPlayerTide < playerTide);
        displayedPlayerTide = playerTide;
        tideMeter.FillTo(ShareOf(playerTide, opponentTide));
        rideMark.Rect.AnchorMin = rideMark.Rect.AnchorMax = new(TideExtensions.ShareToRide / 100f, 0.5f);
        var (own, rival) = Momentum.SharesOf(playerTide, opponentTide);
        int before = displayedShare ??= own;
        if (Math.Abs(own - before) >= LeastNews)
        {
            Tell(own - before);
            displayedShare = own;
        }
        (playerTideValue.Value, opponentTideValue.Value) = ($"{own}", $"{rival}");
        if (effectDisplay.Object.Active) effectDisplay.Show(playerTier - opponentTier);
    }

    /// Part of the gain is lost with each half-inning. This isn't shown as news.
    void Tell(int gain)
    {
        string cause = Tides[gain > 0 ? 0 : 1].Cause;
        if (newsWords == null || cause == "") return;
        newsWords.Value = Localize.I.Format("MatchMomentumNews", $"{gain:+0;−0}", Localize.I.Get($"MatchMomentum{(gain > 0 ? "Own" : "Rival")}{cause}"));
        newsWords.Color = newsWay!.Color = Theme.Color(gain > 0 ? "ink.textAccentOnDark" : "ink.textOnDark");
        newsWay.Picture = Picture.Find($"ui/icons/chevron-{(gain > 0 ? "up" : "down")}");
        news!.Active = false; // restarts the animation
        news.Active = true;
        newsEnds = World.Time + NewsSeconds;
        ExplainOnce();
    }

    /// Explains momentum when it changes for the first time.
    void ExplainOnce()
    {
        if (Rect.Scale == Vector2.Zero || Preferences.GetInt(Data.Game.MomentumKey) > 0) return;
        Preferences.SetInt(Data.Game.MomentumKey, 1);
        Context.Displays.Announcer?.SayNews(Localize.I.Get("MatchFieldTideMoves"));
    }

    void PlayTideAnimation(bool playerTide)
    {
        playerTideAnimation.Active = opponentTideAnimation.Active = false; // restarts the animations
        (playerTide ? playerTideAnimation : opponentTideAnimation).Active = true;
        flashEnds = World.Time + FlashSeconds;
    }

    /// Also ends if another flash has replaced this one.
    public IEnumerator WaitForAnimation()
    {
        double end = flashEnds;
        while (end == flashEnds && World.Time < end) yield return null;
    }

    /// The details can be opened while the match is stopped.
    public void ShowDetail()
    {
        detailButton.Object.Active = !Sequence.Sequence.IsTutorial;
        detailButton.SetState(true);
    }

    public void HideDetail()
    {
        detailButton.Object.Active = false;
        effectDisplay.Hide();
    }

    /// The details show the current effects, while the meter may still show the last play.
    void SetActiveDetail(bool on)
    {
        effectDisplay.Object.Active = on;
        if (on)
        {
            Reload();
            newsEnds = 0;       // the details use the same place
        }
        else effectDisplay.Hide();
    }

    static float ShareOf(int own, int rival) => own + rival > 0 ? (float)own / (own + rival) : 0.5f;
}
