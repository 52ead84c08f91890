namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.VictoryCondition;

/// A plate over the field that the match waits for.
/// <param name="Face">Whom the words are about.</param>
/// <param name="Below">What follows from them, in smaller letters.</param>
public sealed record Notice(string Words, PlayerBase? Face = null, string Below = "")
{
    const float Stay = 1.55f;       // in the layout

    // However much there is to read.
    const float LongestStay = 3.2f;

    // Who watches fast needn't read every word.
    const float Hurry = 2;

    // While she thinks about her orders, outs, boards and all who play can be seen.
    static readonly Vector2 BesideOrders = new(0, 47);

    // Where the stage's goal ends, with some room.
    const float BesideGoal = 336;

    // Of its time.
    const float NearlyOver = 0.9f;

    /// She has missed it. Then it has its time however fast she watches, and beside the orders it stays until she presses something: the cards are read first.
    public bool IsNews { get; init; }

    public IEnumerator Play()
    {
        var plate = Layouts.Get("Match/Notice").Copy<Animator>(Context.Sequence!.CutInParent);
        plate.Speed = Math.Min(Speed.ScenePace, Stay / Math.Min(ReadingTime.AtAGlance(Words + Below), LongestStay) * (Directing.HasShortBanners && !IsNews ? Hurry : 1));
        if (Speed.IsWaiting) plate.Rect.Position += BesideOrders;
        plate.Object.Find<Text>("words").Value = Words;
        plate.Object.Find("below")!.Active = Below != "";
        plate.Object.Find<Text>("belowWords").Value = Below;
        if (Face?.PlayerCharacter is { } girl)
        {
            var face = plate.Object.Find<CharacterListItem>("face");
            face.Object.Active = true;
            face.SetCharacter(girl, skinOn: true);
        }
        Context.Displays.SpeedHints?.MakeWay(true);
        yield return null;      // until it has been laid out
        float left = (Screen.Width - plate.Object.Find("plate")!.Rect.Width) / 2;
        if (StageGoal.Current != null && left < BesideGoal) plate.Rect.Position += new Vector2(BesideGoal - left, 0);
        float pace = plate.Speed;
        while (IsNews && Speed.IsAsking && !plate.World.Pointer.Down)
        {
            if (plate.Is("Stay") && plate.NormalizedTime > NearlyOver) plate.Speed = 0;
            yield return null;
        }
        plate.Speed = pace;
        yield return new LayoutWait(() => plate.Is("Over"), $"The plate \"{Words}\" never went");
        plate.Object.Destroy();
        Context.Displays.SpeedHints?.MakeWay(false);
    }
}
