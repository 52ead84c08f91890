/*
 * Draws one row of the side bar: colors, a girl, the title, the marks for draws without gems, and
 * the time left. SetData fills the row once, and OnFrame keeps the time and the title's height
 * current. The side bar reads IsMarked to choose and to point at rows, so SetData has to come
 * before that.
 */
using Quorvin.Characters;

namespace Quorvin.Scene;

/// One scouting in the side bar.
public sealed class ScoutSideBarElement : Component
{
    const int Laughing = 1; // the girl in the middle of the poster
    const float AboveTime = 42, Alone = 69;

    // The colors make it easy to tell scoutings apart. Permanent ones have fixed colors, the weekly ones take turns.
    static readonly Fill[] Lasting = Array.ConvertAll(
        [
            "#4B23A0,#C24A9E corner", "#4A5A78,#9FB2CF corner", "#D9480F,#FFA63D corner", "#A01E3A,#F0645A corner", "#1D4ED8,#5DB2FF corner",
            "#7A1FA2,#E58CE8 corner", "#4D6B12,#B4C94A corner", "#92600A,#F2C14E corner", "#0B6E99,#62C6EE corner",
        ], Fill.Parse);
    static readonly Fill[] Weekly = Array.ConvertAll(["#15803D,#7BCB4E corner", "#B3246B,#FF7FA8 corner", "#0E8C8C,#4FD1B5 corner"], Fill.Parse);

    Countdown countdown;

    [Layout] readonly Shape theme = null!;
    [Layout] readonly Portrait girl = null!;
    [Layout] readonly Text titleText = null!, timeText = null!;
    [Layout] readonly SceneObject frame = null!, time = null!, free = null!;
    [Layout] readonly CountPopupBalloon tickets = null!;

    public Gacha? Gacha { get; private set; }
    public Action<Gacha>? OnClickAction { get; set; }

    public bool Selected { set => frame.Active = value; }

    /// The player can draw there without gems.
    public bool IsMarked => free.Active || tickets.Object.Active;

    protected override void OnCreated() => Get<Button>().OnOneClick(() => OnClickAction?.Invoke(Gacha!));

    public void SetData(Gacha gacha)
    {
        Gacha = gacha;
        // Ids 1 to 9 take the fixed colors by position; other ids fall through to the remainder by
        // 3. Id 9 gets the last of Lasting, id 10 gets Weekly[1], id 11 Weekly[2] and id 12
        // Weekly[0].
        theme.Fill = Lasting.ElementAtOrDefault(gacha.id - 1) ?? Weekly[gacha.id % Weekly.Length];
        if (gacha.Girls.ElementAtOrDefault(Laughing) is { } card) girl.Shot = card.Standing() with { Crop = "card", Expression = "laugh" };
        titleText.Value = gacha.title;
        free.Active = gacha.IsFree();
        // Counts the tickets of the first variation that takes them and can be drawn now. Without
        // such a variation the count is 0.
        tickets.Count = gacha.variations.Find(way => way is { resourceType: GachaVariation.ResourceType.GachaTicket, IsDrawPossible: true, IsAffordable: true })
            ?.HeldTickets ?? 0;
    }

    protected override void OnFrame()
    {
        if (FromSecondDay.HasCome && Gacha is { } gacha && (gacha.EnableEndAt() || gacha.EnableCountDown()))
            countdown.Show(timeText, gacha.endAt, time);
        // Set on each frame, outside the condition, so that the title follows the time whether it
        // is showing or not.
        titleText.Rect.Height = time.Active ? AboveTime : Alone;
    }
}
