using Quorvin.Match.Game.Ui;

namespace Quorvin.GUI;

/// A status value as a gauge with its number. The color shows how well she plays in her position.
public sealed class CharacterProgressBar : Component
{
    [Layout] readonly Gauge progressBar = null!;
    [Layout] readonly Text statusText = null!;
    [Layout] readonly StatusSpriteSelector? rank;

    static CharacterProgressBarSetting Setting => CharacterProgressBarSetting.I;

    /// <param name="suitability">Colors the bar; null for the usual color.</param>
    public void SetValue(int status, int? suitability = null)
    {
        Set(StatusRanks.Share(status), status, Setting.GetSprite(suitability));
        rank?.SetRankImage(status);
    }

    public void SetBallSpeedValue(int max, int current, int? suitability = null) =>
        Set((float)current / max, current + Setting.ballSpeedBias, Setting.GetSprite(suitability));

    void Set(float share, int shown, Fill? fill)
    {
        if (fill != null && progressBar.Bar?.Object.Get<Shape>() is { } bar) bar.Fill = fill;
        progressBar.Value = share;
        statusText.Value = $"{shown:N0}";
    }
}
