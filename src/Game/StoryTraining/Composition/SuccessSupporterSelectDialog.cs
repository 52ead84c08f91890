using System.Collections;
using Quorvin.Model.Enum;
using Quorvin.Success;
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Dialog;

/// Who comes along in a training story: the captain of another school, or a visitor. Without an answer it stays as it was.
public sealed class SuccessSupporterSelectDialog : DialogBase<SuccessSupporterSelectDialog, UserSuccessStory, SuccessSupporterSelectDialog.Choice>
{
    /// <param name="Supporter">Nobody, when the player wants no help.</param>
    public sealed record Choice(Supporter? Supporter);

    /// Strangers only fill the list up.
    const int ViewSupporterLimit = 15;

    [Layout] readonly ScrollListPool list = null!;
    [Layout] readonly Text emptyText = null!, titleText = null!;
    [Layout] readonly Toggle sisterTab = null!, normalTab = null!;
    [Layout] readonly Button backButton = null!, clearButton = null!, switchButton = null!;
    [Layout] readonly ElementFilterButtonGroup elementFilter = null!;

    UserSuccessStory story = new();
    List<Supporter> supporters = [], visitors = [], filtered = [];
    bool requesting, skillView = true;      // of all visitors alike

    List<Supporter> Shown => normalTab.IsOn ? visitors : filtered;

    public override void Load()
    {
        backButton.OnOneClick(OnBackEvent);
        clearButton.OnOneClick(() => Close(new(null)));
        list.OnShow += (index, row) =>
        {
            var item = row.Get<SuccessSupporterSelectItem>()!;
            item.SetSupporter(Shown[index], story.storyId, skillView);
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
                var friends = Player.Friendship.AllFriends.ConvertAll(friend => friend.ToSupporter());
                var others = Player.Supporter.Supporters.Where(other => friends.TrueForAll(friend => friend.id != other.id))
                    .Take(Math.Max(0, ViewSupporterLimit - friends.Count));
                supporters = [.. friends.Concat(others).Where(helper => helper.supportCharacter != null)
                    .OrderByDescending(helper => Suits(helper.supportCharacter!.CharacterMaster))
                    .ThenBy(helper => helper.supportCharacter!.CharacterMaster?.element)
                    .ThenByDescending(helper => helper.supportCharacter!.Rarity)];
                visitors = Player.Visitor.ToSupporterList();
                requesting = false;
                SetList();
                if (supporters.Count > 0 && !TutorialData.GetTipsDisplayed(TutorialTipsType.SuccessSupporter)) Run(Teach());
            },
            OnError = error =>
            {
                requesting = false;
                NetworkManager.ShowApiErrorDialog(error);
            },
        });
    }

    bool Suits(Model.Master.Character? card) => card != null && ((int)story.recommendElements & 1 << card.element) != 0;

    void Choose(Supporter supporter) => Close(new(supporter));

    // The first time the announcer asks somebody.
    IEnumerator Teach()
    {
        yield return null;
        if (list.Object.InChildren<SuccessSupporterSelectItem>()?.Object is not { } first) yield break;
        yield return GuidedTap.On(first, "successOverallGuide7", GuideFingerData.Direction.Down, Sound.Press);
        Choose(Shown[0]);
    }

    void SetList()
    {
        titleText.Value = Localize.I.Get(normalTab.IsOn ? "VisitorChoose" : "SupporterChoose");
        var elements = elementFilter.SelectedElements;
        filtered = supporters.FindAll(helper => elements.Contains(helper.supportCharacter!.CharacterMaster?.Element ?? Element.None));
        elementFilter.Object.Active = !normalTab.IsOn;
        switchButton.Object.Active = normalTab.IsOn && visitors.Count > 0;
        list.SetItemCount(Shown.Count);
        emptyText.Value = Shown.Count > 0 || requesting ? "" : Localize.I.Get(normalTab.IsOn ? "ParticipationSuccessVisitorNotExist" : "SupporterNotExist");
    }
}
