namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

/// A message beside the field, for which the match waits.
/// <param name="Face">The girl whom the text is about.</param>
/// <param name="Below">Additional text in smaller letters.</param>
public sealed record Notice(string Words, PlayerBase? Face = null, string Below = "")
{
    const float Stay = 1.55f;       // as in the layout

    // Even for a long text.
    const float LongestStay = 3.2f;

    // Players who watch fast don't have to read every word.
    const float Hurry = 2;

    // The room between the scoreboard and the edge. Longer texts take two lines.
    const float Widest = 366;

    // As a share of its time.
    const float NearlyOver = 0.9f;

    /// The player has missed this, so it is shown long enough at any speed. Beside the orders it stays until she presses
    /// something, because she reads the cards first.
    public bool IsNews { get; init; }

    public IEnumerator Play()
    {
        var isSkipped = Speed.HearSkip();
        if (Context.Displays.OrderVerdict is { IsSeen: true } verdict)     // both have the same place
        {
            while (!verdict.IsRead && !isSkipped()) yield return null;
            verdict.Leave();
        }
        var plate = Layouts.Get("Match/Notice").Copy<Animator>(Context.Sequence!.CutInParent);
        plate.Speed = Math.Min(Speed.ScenePace,
            Stay / Math.Min(ReadingTime.AtAGlance(Words + Below), LongestStay) * (Directing.HasShortBanners && !IsNews ? Hurry : 1));
        var words = plate.Object.Find<Text>("words");
        words.Value = Words;
        words.Object.GetOrAdd<LayoutElement>().PreferredWidth = Math.Min(Widest, words.Measure(Axis.X).Preferred);
        plate.Object.Find("below")!.Active = Below != "";
        plate.Object.Find<Text>("belowWords").Value = Below;
        if (Face?.PlayerCharacter is { } girl)
        {
            var face = plate.Object.Find<CharacterListItem>("face");
            face.Object.Active = true;
            face.SetCharacter(girl, skinOn: true);
        }
        Context.Displays.Announcer?.LeaveOut(Words);
        float pace = plate.Speed;
        while (IsNews && Speed.IsAsking && !plate.World.Pointer.Down && !IsInTheWay)
        {
            if (plate.Is("Stay") && plate.NormalizedTime > NearlyOver) plate.Speed = 0;
            yield return null;
        }
        plate.Speed = pace;
        yield return new LayoutWait(() =>
        {
            if (IsInTheWay || isSkipped()) plate.SetTrigger("Leave");
            return plate.Is("Over");
        }, $"The plate \"{Words}\" never went");
        plate.Object.Destroy();
    }

    /// The hint of a button above is in the same place.
    static bool IsInTheWay => Context.Displays.Speed?.Object.AllInChildren<Hint>().Exists(hint => hint.IsShown) == true;
}
