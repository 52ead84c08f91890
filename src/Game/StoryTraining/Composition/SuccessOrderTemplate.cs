/*
 * Lets the player rename, load and overwrite one saved set of a story. Show ties the row to the
 * current line-up and a set number, and the buttons and the name field work on that pair from then
 * on. Load hands the stored line-up to OnSelectEvent, while Save writes the current one through
 * Keep, which also renews the faces.
 */
using R3;

namespace Quorvin.Success;

/// One saved set, with its name and its nine girls.
public sealed class SuccessOrderTemplate : Component
{
    [Layout] readonly TextInput orderName = null!;
    [Layout] readonly FaceRow faces = null!;
    [Layout] readonly SceneObject emptyText = null!;
    [Layout] readonly Button loadButton = null!, saveButton = null!;

    SuccessMyOrder current = null!;
    int set;

    public event Action<SuccessOrder>? OnSelectEvent;

    protected override void OnCreated()
    {
        loadButton.OnOneClick(Load);
        saveButton.OnOneClick(Save);
        orderName.SoundWhenPressed();
        Own(orderName.Changes.Subscribe(name =>
        {
            // A name that RemoveNgWord changes goes back into the field and isn't saved in this
            // pass. A name equal to the present one isn't saved either, so the default that Show
            // fills in doesn't become a stored name.
            string clean = NgWords.RemoveNgWord(name);
            if (clean != name) orderName.Value = clean;
            else if (name != SuccessOrderRegistration.NameOf(current.StoryId, set)) SuccessOrderRegistration.SaveOrderName(current.StoryId, set, name);
        }));
    }

    public void Show(SuccessMyOrder order, int number)
    {
        (current, set) = (order, number);
        orderName.Value = SuccessOrderRegistration.NameOf(order.StoryId, number);
        Renew();
    }

    void Renew()
    {
        var kept = SuccessOrderRegistration.Load(current.StoryId, set);
        (emptyText.Active, loadButton.Interactable) = (kept == null, kept != null);
        faces.Show(kept?.Characters.Select(place => place.Character) ?? []);
    }

    // The places of girls who are away stay empty.
    void Load()
    {
        if (SuccessOrderRegistration.Load(current.StoryId, set) is not { } kept) return;
        var away = kept.Characters.FindAll(place => place.Character?.IsInPractice() == true);
        if (away.Count == 0) OnSelectEvent?.Invoke(kept);
        else OkCancelDialog.ShowYesNoDialog(Localize.I.Get("ParticipationInOrderTitle"), Localize.I.Get("ParticipationInOrderConfirm")).Subscribe(yes =>
        {
            if (!yes) return;
            // Only the loaded line-up loses them, as nothing is written to the set here.
            away.ForEach(place => place.id = 0);
            OnSelectEvent?.Invoke(kept);
        });
    }

    void Save()
    {
        // A line-up of empty places is refused, since Load would report it as no set at all. Where
        // Load gives null there is nothing to lose, so the set is written without asking.
        if (current.GetStartingMemberList().TrueForAll(place => place.id == 0))
            DialogUtil.ShowOkDialog(Localize.I.Get("OrderSetRecordErrorTitle"), Localize.I.Get("OrderSetRecordErrorBody"));
        else if (SuccessOrderRegistration.Load(current.StoryId, set) == null) Keep("OrderSetRecord");
        else OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("OrderSetOverWriteTitle"),
            description = Localize.I.Get("OrderSetOverWriteConfirmBody"),
            okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("OverWrite")),
        }, yes =>
        {
            if (yes) Keep("OrderSetOverWrite");
        });
    }

    /// <summary>
    /// The argument is the start of two localization keys: OrderSetRecord gives OrderSetRecordTitle
    /// and OrderSetRecordBody.
    /// </summary>
    void Keep(string texts)
    {
        SuccessOrderRegistration.Save(current, set);
        Renew();
        DialogUtil.ShowOkDialog(Localize.I.Get($"{texts}Title"), Localize.I.Format($"{texts}Body", SuccessOrderRegistration.NameOf(current.StoryId, set)));
    }
}
