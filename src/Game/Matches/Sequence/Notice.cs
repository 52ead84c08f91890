namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

/// A plate beside the field that the match waits for.
/// <param name="Face">Whom the words are about.</param>
/// <param name="Below">What follows from them, in smaller letters.</param>
public sealed record Notice(string Words, PlayerBase? Face = null, string Below = "")
{
    const float Stay = 1.55f;       // in the layout

    // However much there is to read.
    const float LongestStay = 3.2f;

    // Who watches fast needn't read every word.
    const float Hurry = 2;

    // Between the board and the edge. Longer ones take two lines.
    const float Widest = 366;

    // Of its time.
    const float NearlyOver = 0.9f;

    /// She has missed it. Then it has its time however fast she watches, and beside the orders it stays until she presses something: the cards are read first.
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

    /// A button above it says something, which has the same place.
    static bool IsInTheWay => Context.Displays.Speed?.Object.AllInChildren<Hint>().Exists(hint => hint.IsShown) == true;
}
