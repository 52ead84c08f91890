/*
 * Requests supporters and visitors together and lets the player choose from one of two tabs. Show
 * starts the request, and its success fills both lists and calls SetList, which also runs when the
 * tab or the elements change. SetList applies the filter and gives the pool the number of rows;
 * the pool then asks for rows by index through OnShow, which reads Shown. Choosing closes with the
 * supporter, and the clear button with a Choice that holds null.
 */
using Quorvin.Model.Enum;
using Quorvin.Success;
using R3;

namespace Quorvin.Dialog;

/// Chooses a supporter for a training run: the captain of another school, or a visitor. Without an answer, the current one stays.
public sealed class SuccessSupporterSelectDialog : DialogBase<SuccessSupporterSelectDialog, UserSuccessStory, SuccessSupporterSelectDialog.Choice>
{
    /// <param name="Supporter">Null when the player wants no supporter.</param>
    public sealed record Choice(Supporter? Supporter);

    [Layout] readonly ScrollListPool list = null!;
    [Layout] readonly Text emptyText = null!, titleText = null!;
    [Layout] readonly Toggle sisterTab = null!, normalTab = null!;
    [Layout] readonly Button backButton = null!, clearButton = null!, switchButton = null!;
    [Layout] readonly ElementFilterButtonGroup elementFilter = null!;

    UserSuccessStory story = new();
    List<Supporter> supporters = [], visitors = [], filtered = [];
    bool requesting, skillView = true;      // shared by all visitors

    /// <summary>
    /// Row indexes refer to this list, so SetItemCount must follow a change of the tab or of
    /// filtered.
    /// </summary>
    List<Supporter> Shown => normalTab.IsOn ? visitors : filtered;

    public override void Load()
    {
        backButton.OnOneClick(OnBackEvent);
        clearButton.OnOneClick(() => Close(new(null)));
        list.OnShow += (index, row) =>
        {
            var item = row.Get<SuccessSupporterSelectItem>()!;
            item.SetSupporter(Shown[index], story.storyId, skillView);
            // Rows are used again, so the handler is taken off first; otherwise one press would
            // call Choose several times.
            item.OnSelect -= Choose;
            item.OnSelect += Choose;
        };
        switchButton.OnClick(() =>
        {
            skillView = !skillView;
            list.Refresh(resetPosition: false);
        });
        elementFilter.OnSelectChange += SetList;
        Own(normalTab.Changes.Subscribe(_ => SetList()));
    }

    protected override void OnBackEvent()
    {
        // Going back waits for the request. The clear button doesn't, so OnSuccess still has to
        // check that the dialog is alive.
        if (!requesting) base.OnBackEvent();
    }

    public override void Show(UserSuccessStory wanted)
    {
        (story, requesting) = (wanted, true);
        sisterTab.IsOn = true;
        emptyText.Value = "";
        NetworkManager.I.Connect(new(new SupportersTask(), new VisitorTask())
        {
            OnSuccess = () =>
            {
                if (!this.Alive()) return;
                supporters = Helpers.For(story);
                visitors = Player.Visitor.ToSupporterList();
                requesting = false;
                SetList();
            },
            OnError = error =>
            {
                requesting = false;
                NetworkManager.ShowApiErrorDialog(error);
            },
        });
    }

    void Choose(Supporter supporter) => Close(new(supporter));

    void SetList()
    {
        titleText.Value = Localize.I.Get(normalTab.IsOn ? "VisitorChoose" : "SupporterChoose");
        var elements = elementFilter.SelectedElements;
        // A helper without CharacterMaster counts as Element.None.
        filtered = supporters.FindAll(helper => elements.Contains(helper.supportCharacter!.CharacterMaster?.Element ?? Element.None));
        elementFilter.Object.Active = !normalTab.IsOn;
        switchButton.Object.Active = normalTab.IsOn && visitors.Count > 0;
        list.SetItemCount(Shown.Count);
        // While the request runs, an empty list isn't reported as having nobody to choose.
        emptyText.Value = Shown.Count > 0 || requesting ? "" : Localize.I.Get(normalTab.IsOn ? "ParticipationSuccessVisitorNotExist" : "SupporterNotExist");
    }
}
