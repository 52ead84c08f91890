/*
 * Lets the player fill the positions of her nine, registers them with the server, and draws a girl
 * from her nine or from another school's. Load fetches her order and the schools; ShowOrder then
 * fills the slots, and ShowState derives the message, buttons and marks from them. A choice goes
 * through Take, which sets edited. Confirm uses edited and Order.Organized to decide whether to
 * register, invite, or do one after the other. Register loads everything again before it goes on,
 * because inviting relies on the order of schools.
 */
using Quorvin.Model.AssortmentOrderGacha;
using R3;

namespace Quorvin.Scene;

/// The nine girls whom the player would like to have. She can invite some of them, or some from the nines of other schools.
[TipsTag("common")]
[SceneManifest("AssortmentTop", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class AssortmentTopScene : SceneBase<AssortmentTopScene>
{
    const int SecondsCounted = 48 * 60 * 60;

    List<FriendshipOrder> schools = [];     // her own comes first once she has chosen
    /// <summary>
    /// True from the first Take until ShowOrder shows the server's state again. Together with
    /// Order.Organized it separates a first choice from a change.
    /// </summary>
    bool edited;

    [Layout] readonly OrderCharacter[] slots = [];
    [Layout] readonly Text title = null!, promise = null!, endAtText = null!, messageText = null!;
    [Layout] readonly Button autoButton = null!, submitButton = null!, othersButton = null!;
    [Layout] readonly SocialShareController shareButton = null!;

    static PlayerAssortmentMyOrderController Order => Player.AssortmentMyOrder;

    /// The server's date has a time zone offset.
    static DateTimeOffset End => DateTimeOffset.TryParse(Order.EndAt, System.Globalization.CultureInfo.InvariantCulture, out var end) ? end : default;

    protected override void OnCreated()
    {
        // Pairs slots and positions by index, so the order of the slots in the layout decides
        // which position each one stands for.
        foreach (var (slot, position) in slots.Zip(AssortmentLineupBuilder.Positions))
        {
            slot.Position = position;
            slot.OnSelect = () => Choose(slot);
        }
        autoButton.OnOneClick(FillAll);
        submitButton.OnOneClick(Confirm);
        // Once she has chosen, the first school is her own and is left out here. Before that, the
        // list holds only others.
        othersButton.OnOneClick(() => AssortmentSchoolsDialog.Ask([.. schools.Skip(Order.Organized ? 1 : 0)], school =>
        {
            if (school != null) Invite(school);
        }));
        shareButton.Message = () => Localize.I.Get("SocialShare.AssortmentOrder");
        Watch(() => Order.IsValid() ? TimeManager.ClientTimeStamp : 0, _ => endAtText.Value = Order.IsValid() ? EndText() : "");
    }

    static string EndText()
    {
        long end = End.ToUnixTimeSeconds();
        // With 47 hours left the text counts down; with exactly 48 hours or more it names the
        // date.
        return end < TimeManager.ClientTimeStamp + SecondsCounted ? TimeLeft.Ticking(end)
            : Localize.I.Format("AssortmentEnd", $"{TimeUtil.FromUnixTime(end):M/d HH:mm}");
    }

    protected override void SceneStart() => Load(ShowOrder);

    void Load(Action then)
    {
        var others = new SisterSchoolOrderTask();
        NetworkManager.I.ConnectParallel(new(new AssortmentMyOrderTask(), others)
        {
            OnSuccess = () =>
            {
                // Replaced before then runs, so a callback already sees the new list. After an
                // error then isn't called, and the screen keeps what it showed.
                schools = others.Result?.friendshipOrder ?? [];
                then();
            },
            OnError = ScoutConfirmProxy.ShowErrorDialog,
        });
    }

    void ShowOrder()
    {
        // Has to come before ShowState, whose button label depends on it through IsChange.
        edited = false;
        promise.Value = Localize.I.Format("AssortmentOrderGain", Order.ExecutableCount);
        title.Value = Localize.I.Get(Order.Organized ? "AssortmentOrderChosen" : "AssortmentOrderChoose");
        var nine = Order.CharacterModels;
        // Without a registered nine every slot becomes empty. Otherwise the list needs an entry
        // for each slot, in the order in which Register numbered them.
        foreach (var (i, slot) in slots.Index()) slot.SetCharacter(nine?[i]);
        ShowState();
    }

    void ShowState()
    {
        // An empty slot decides the message first, and the remaining draws matter only when the
        // nine are complete. The same value switches between the automatic button and the submit
        // button, so Confirm can't be reached from there with a gap.
        var next = FirstEmpty;
        bool drawsLeft = Order.CurrentExecutableCount > 0;
        messageText.Value = next != null ? Localize.I.Get("AssortmentOrderMakeMessage1")
            : drawsLeft ? Localize.I.Format("AssortmentDrawsLeft", Order.CurrentExecutableCount) : Localize.I.Get("ScoutNoDrawLeft");
        foreach (var slot in slots) slot.IsNext = slot == next;
        (autoButton.Object.Active, submitButton.Object.Active) = (next != null, next == null);
        submitButton.Object.Find<Text>("label").Value = Localize.I.Get(IsChange ? "Submit" : drawsLeft ? "AssortmentInvite" : "ScoutNow");
        submitButton.OpenUnless(drawsLeft ? null : "ScoutNoDrawLeft");
        othersButton.OpenUnless(drawsLeft ? null : "ScoutNoDrawLeft");
    }

    /// <summary>
    /// Searches in the order of the slots, not from the one last filled. If the first and the fifth
    /// are empty and she fills the fifth, the first comes next.
    /// </summary>
    OrderCharacter? FirstEmpty => Array.Find(slots, slot => slot.Model == null);

    /// Why the nine can no longer be changed.
    static string? WhySettled => Order.CurrentExecutableCount == 0 ? "ScoutNoDrawLeft" : Order.Changeable ? null : "AssortmentNoChangeLeft";

    /// Continues with the next empty position, until all are filled.
    void Choose(OrderCharacter slot)
    {
        if (WhySettled is { } settled) PassingNote.Show(Localize.I.Get(settled), "InfoToast");
        else WishSelectDialog.Open(new(slot.Position, girl =>
        {
            // Updates the other nine with the player's current cards, too.
            if (!edited && Order.Organized)
                foreach (var other in slots) other.Renew();
            // Must come before FirstEmpty is read, or the slot just filled would be offered again.
            // It also sets edited, so the renewal above happens only before the first choice.
            Take(slot, girl);
            if (FirstEmpty is not { } next) return null;
            // The dialog calls this same function for each choice, so moving the captured slot
            // sends the next girl to the next position. Returning null above closes the dialog.
            slot = next;
            return next.Position;
        }));
    }

    /// <summary>
    /// Keeps the girls already chosen and fills only the gaps. The loop ends because each Take
    /// fills the slot it was given, so GetBest has to return a card for each position.
    /// </summary>
    void FillAll()
    {
        while (FirstEmpty is { } slot) Take(slot, AssortmentLineupBuilder.GetBest(slot.Position));
    }

    void Take(OrderCharacter slot, ICharacter girl)
    {
        slot.SetCharacter(girl);
        edited = true;
        ShowState();
    }

    /// The first nine are free to choose. The first invitation makes them final.
    bool IsChange => edited && Order.Organized;

    void Confirm()
    {
        if (!IsChange)
        {
            // schools[0] is read inside the callback, after Register has loaded the list again.
            // Only then does her own nine come first.
            if (edited) Register(() => Invite(schools[0]));
            else Invite(schools[0]);
            return;
        }
        // The number of changes left after this one. With 1 remaining it is 0, and the question
        // uses the second text.
        int left = Order.CurrentChangeableCount - 1;
        string question = left > 0 ? Localize.I.Format("AssortmentOrderRequestMessage1", left) : Localize.I.Get("AssortmentOrderRequestMessage2");
        OkCancelDialog.ShowYesNoDialog(Localize.I.Get("AssortmentOrderRequestTitle"), question).Where(yes => yes).Subscribe(_ => Register());
    }

    void Register(Action? then = null)
    {
        // Needs a girl in every slot. orderNum is the index of the slot, starting at 0.
        var request = new AssortmentOrderRegistrationTask(slots.Select((slot, i) => new AssortmentOrderRegistrationTask.Wish
        {
            characterId = slot.Model!.CharacterMaster!.id, userCharacterId = slot.Model.Id, level = slot.Model.Level, orderNum = i,
        }));
        NetworkManager.I.Connect(new(request)
        {
            OnSuccess = () => Load(() =>
            {
                ShowOrder();
                then?.Invoke();
            }),
            OnError = ScoutConfirmProxy.ShowErrorDialog,
        });
    }

    void Invite(FriendshipOrder school)
    {
        // Checked before the request, since the draw adds one girl.
        if (!Player.Character.CanScoutCharacter(1))
        {
            CharacterCapacityWarningDialog.Open(null);
            return;
        }
        var draw = new AssortmentOrdersLotteryTask(school.friendId);
        NetworkManager.I.Connect(new(draw, new CharacterMaterialsTask())
        {
            OnSuccess = () =>
            {
                // Lowers the count held on the client, so that AssortmentOrderPart shows the right
                // number, or hides at 0, without loading the home screen's data again.
                Player.Mypage.Data!.mypage!.icon.freeWishes--;
                GachaResultScene.ChangeScene(new()
                {
                    characters = [draw.ResultCharacter!], freebies = draw.Freebies, isAssortmentOrder = true,
                });
            },
            OnError = ScoutConfirmProxy.ShowErrorDialog,
        });
    }

    public override void SceneBackKeyDelegate() => SceneManager.I.GoBack(ScoutTopScene.ComeBack);
}
