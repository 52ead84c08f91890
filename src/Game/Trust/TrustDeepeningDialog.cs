using Quorvin.Characters;
using Quorvin.Model.Master;

namespace Quorvin.Dialog;

/// Who can trust the player more now, what that brings, what it takes and how much of that stays. It stays until that is done, so that
/// nobody sees the old strength again.
public sealed class TrustDeepeningDialog : DialogBase<TrustDeepeningDialog, TrustDeepeningDialog.Argument>
{
    /// How far a girl comes, and whether she learns something.
    public sealed record Growth(int Profile, (int Rank, int Level) Now, (int Rank, int Level) Then, bool Learns)
    {
        public bool Deepens => Then != Now;
    }

    /// <param name="Price">What the new levels take.</param>
    /// <param name="Strength">That of the team.</param>
    /// <param name="Deepen">Gets what closes the dialog.</param>
    public sealed record Argument(IReadOnlyList<Growth> Girls, IReadOnlyList<TrustRankMaterialRequirement> Price,
        (int Now, int Then) Strength, Action<Action> Deepen);

    [Layout] readonly Portrait speaker = null!;
    [Layout] readonly Text gainText = null!, strengthText = null!, costs = null!;
    [Layout] readonly SceneObject prices = null!, price = null!, girls = null!, girl = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!;

    protected override void OnCreated() => cancelButton.OnOneClick(Close);

    public override void Show(Argument argument)
    {
        okButton.OnOneClick(() => argument.Deepen(Close));
        var growing = argument.Girls.OrderByDescending(girl => girl.Then.Rank - girl.Now.Rank)
            .ThenByDescending(girl => girl.Then.Level - girl.Now.Level).ToList();
        foreach (var growth in growing) girl.Copy<TrustDeepeningGirl>(girls).Show(growth);
        speaker.Person = PersonIds.Of(growing[0].Profile);
        // Only a new level is seen in the list. Steps on the way count where nobody gets further.
        var (rising, deepening, learning) =
            (growing.Count(girl => girl.Then.Rank > girl.Now.Rank), growing.Count(girl => girl.Deepens), growing.Count(girl => girl.Learns));
        string key = (rising, deepening, learning) switch
        {
            ( > 0, _, 0) => "TrustRises",
            ( > 0, _, _) => "TrustRisesAndTeaches",
            (_, _, 0) => "TrustDeepens",
            (_, 0, _) => "TrustTeaches",
            _ => "TrustDeepensAndTeaches",
        };
        gainText.Value = Localize.I.Format(key, rising > 0 ? rising : deepening, learning);
        strengthText.Value = argument.Strength.Then > argument.Strength.Now
            ? Localize.I.Format("TeamGrown", argument.Strength.Now, argument.Strength.Then) : "";
        costs.Object.Active = argument.Price.Count > 0;
        foreach (var thing in argument.Price)
        {
            var line = price.Copy(prices);
            int held = GiftableTypeHelper.GetAmount(thing.GiftableType, thing.itemTrustRankMaterialId);
            line.InChildren<GiftableObjectIcon>()!.SetGiftItem(thing.GiftableType, thing.itemTrustRankMaterialId, 0);
            line.Find<Text>("leftText").Value = $"{held:N0} → {held - thing.amount:N0}";
        }
    }
}
