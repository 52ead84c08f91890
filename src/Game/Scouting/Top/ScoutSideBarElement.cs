using Quorvin.Characters;

namespace Quorvin.Scene;

/// One scouting in the side bar.
public sealed class ScoutSideBarElement : Component
{
    const int Laughing = 1; // the one in the middle of the poster

    long shownAt;
    bool first = true;

    [Layout] readonly Image thumbnail = null!;
    [Layout] readonly Portrait girl = null!;
    [Layout] readonly Text titleText = null!, timeText = null!;
    [Layout] readonly SceneObject frame = null!, time = null!;

    public Gacha? Gacha { get; private set; }
    public Action<Gacha>? OnClickAction { get; set; }

    public bool Selected { set => frame.Active = value; }

    protected override void OnCreated() => Get<Button>().OnOneClick(() => OnClickAction?.Invoke(Gacha!));

    public void SetData(Gacha gacha)
    {
        Gacha = gacha;
        thumbnail.Picture = gacha.Place;
        if (gacha.Girls.ElementAtOrDefault(Laughing) is { } card) girl.Shot = card.Standing() with { Crop = "card", Expression = "laugh" };
        titleText.Value = gacha.title;
        timeText.Value = Localize.I.Get("ScoutAlways");
    }

    protected override void OnFrame()
    {
        if (Gacha is { } gacha && (gacha.EnableEndAt() || gacha.EnableCountDown()))
            CountdownTimer.UpdateRemainTime(timeText, gacha.endAt, ref shownAt, ref first, time);
    }
}
