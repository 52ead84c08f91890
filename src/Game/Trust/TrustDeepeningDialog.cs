using Quorvin.Characters;
using Quorvin.Model.Master;

namespace Quorvin.Dialog;

/// The girls who can trust the player more, the gain, the cost and the remaining materials. It stays open
/// until the request is complete, so that the old strength doesn't appear again.
public sealed class TrustDeepeningDialog : DialogBase<TrustDeepeningDialog, TrustDeepeningDialog.Argument>
{
    /// How far a girl's trust rises, and whether she learns a skill.
    public sealed record Growth(int Profile, (int Rank, int Level) Now, (int Rank, int Level) Then, bool Learns)
    {
        public bool Deepens => Then != Now;
    }

    /// <param name="Price">The cost of the new levels.</param>
    /// <param name="Strength">The strength of the team.</param>
    /// <param name="Deepen">Receives the action that closes the dialog.</param>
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
        // The list shows only new levels. Smaller steps are mentioned only if nobody gains a level.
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
