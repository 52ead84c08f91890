/*
 * Switches one screen between the menu, the lists of help and a text page, and keeps the way back
 * through the help. Open or a button picks the view, and each change goes through Show, which sets
 * the mode, the visible object and the title. Choosing an entry in a help list pushes that list
 * with its scroll position on a stack. Back pops the stack while help is shown, and otherwise
 * returns to the menu or leaves the scene.
 */
using System.Numerics;
using Quorvin.GUI.ExternalLink;
using Quorvin.QKL;

namespace Quorvin.Scene;

/// The menu, and the help with its categories, lists and pages.
public sealed class OtherView : StaticPageView
{
    public enum ViewMode { Other, HowToPlay, HowToPlayContent, AlternativeHTML }

    /// The id that stands for the list of categories.
    const int FirstCategoryId = 0;

    [Layout] readonly SceneObject helpScrollView = null!, pageObject = null!, buttonBase = null!, howToHelpTitle = null!;
    [Layout] readonly ScrollView howToPlayScrollView = null!;
    [Layout] readonly Button
        buttonPlay = null!, buttonSerial = null!, modelChange = null!, buttonContact = null!, buttonTerms = null!,
        buttonPrivacyPolicy = null!, buttonLicense = null!, buttonAbout = null!, buttonBirth = null!, backToTitle = null!, deleteAccount = null!;

    /// The menus on the way back, with their scroll positions.
    readonly Stack<(int Category, Vector2 Place)> backButtonTransitionDestination = [];

    bool isBackNonHelpScene;

    /// Passes the text key of the new title.
    public event Action<string>? OnTitleChange;

    public ViewMode CurrentViewMode { get; private set; }

    protected override void OnCreated()
    {
        buttonPlay.OnOneClick(() => SetHowToPlay(FirstCategoryId));
        buttonSerial.OnOneClick(() => SerialCodeScene.ChangeScene());
        modelChange.OnOneClick(() => ModelChangeIssueScene.ChangeScene());
        buttonContact.OnOneClick(ContactUrlHelper.OpenContactUrlWithConfirmation);
        buttonTerms.OnOneClick(() => ExternalLink.OpenURLConfirmation(yes => { if (yes) ExternalLink.OpenURL(GameDefine.TermsOfServiceUrl); }));
        buttonPrivacyPolicy.OnOneClick(() => AlternativeHTMLViewLoad("PrivacyPolicy", PrivacyPolicyFile));
        buttonLicense.OnOneClick(() => AlternativeHTMLViewLoad("License", LicenseFile));
        buttonAbout.OnOneClick(() => ExternalLink.OpenURL(GameDefine.OfficialHomepageUrl));
        buttonBirth.OnOneClick(() => AgeLimitationWarningDialog.Open());
        backToTitle.OnOneClick(() => ReturnToTitle.Ask(go => go()));
        deleteAccount.OnOneClick(() => DeleteAccountScene.ChangeScene());
    }

    /// <param name="link">"help/" with the ids of a page, its category and its position there; empty for the menu.</param>
    /// <param name="isBackNonHelpScene">The screen was opened only for this page, so the back button closes it.</param>
    public void Open(string link, bool isBackNonHelpScene)
    {
        this.isBackNonHelpScene = isBackNonHelpScene;
        backButtonTransitionDestination.Clear();
        // A negative category leads to the menu, 0 to the list of categories, and a higher one to
        // the pages of that category.
        int category = GetHelpIds(link)[1];
        if (!isBackNonHelpScene && category >= 0) backButtonTransitionDestination.Push((FirstCategoryId, Vector2.UnitY));
        if (GetHelpData(link) is { } page)
        {
            // Builds the way back that the player would have made by hand. For a page in category
            // 5 the stack holds 0 and then 5, so Back pops category 5 first and the list of
            // categories after it.
            if (!isBackNonHelpScene && category > FirstCategoryId) backButtonTransitionDestination.Push((category, Vector2.UnitY));
            InitContent(page.id);
        }
        else if (category >= 0) SetHowToPlay(category);
        else SetOther();
    }

    void SetOther() => Show(ViewMode.Other, "Other");

    void SetHowToPlay(int categoryId)
    {
        Show(ViewMode.HowToPlay, "Help");
        CreateMenuButton(categoryId);
    }

    void CreateMenuButton(int categoryId)
    {
        // The hidden category is left out of the list of categories only. The query for pages
        // doesn't filter it, so its pages can still be listed by its id.
        bool categories = categoryId == FirstCategoryId;
        (int Id, string Title)[] entries = categories
            ? [.. Master.HelpCategory.ObjectList.Where(row => row.id != SharedConstants.I.nonDisplayHelpCategory).OrderBy(row => row.order)
                .Select(row => (row.id, row.title))]
            : [.. Master.Help.ObjectList.Where(row => row.categoryId == categoryId).OrderBy(row => row.order).Select(row => (row.id, row.title))];
        // A category with a single page opens that page directly. Nothing is pushed here, so Back
        // goes to the list the player came from. A single category is still shown as a list.
        if (entries is [var only] && !categories)
        {
            InitContent(only.Id);
            return;
        }
        var list = howToPlayScrollView.Content!.Object;
        list.DestroyChildren();
        foreach (var (id, title) in entries)
            buttonBase.Copy(list).Get<HelpMenuButton>()!.Show(title, () =>
            {
                // Must run before the list is rebuilt, because CreateMenuButton resets the scroll
                // position that is saved here.
                backButtonTransitionDestination.Push((categoryId, howToPlayScrollView.NormalizedPosition));
                if (categories) CreateMenuButton(id);
                else InitContent(id);
            });
        // The new buttons are arranged before the position is set, since a normalized position
        // depends on the size of the content. Stopping the movement keeps an earlier swipe from
        // carrying the new list along.
        World.Arranger.Rebuild(list);
        howToPlayScrollView.StopMovement();
        howToPlayScrollView.NormalizedPosition = Vector2.UnitY;
    }

    public void InitContent(int helpId)
    {
        Show(ViewMode.HowToPlayContent, "Help");
        Destroy();
        // An unknown id ends here, with the page view already shown but without a new title or
        // text.
        if (Master.Help.ObjectList.Find(row => row.id == helpId) is not { } page) return;
        howToHelpTitle.Copy(parent).InChildren<Text>()!.Value = page.title;
        InitContent(page.content, showAfterAuthContent: true);
    }

    void AlternativeHTMLViewLoad(string title, string filename)
    {
        Show(ViewMode.AlternativeHTML, title);
        Run(Load(filename));
    }

    /// <summary>
    /// The mode is stored before the event is raised, so a handler that reads CurrentViewMode sees
    /// the new one. Help pages and the other texts share pageObject.
    /// </summary>
    void Show(ViewMode mode, string title)
    {
        CurrentViewMode = mode;
        helpScrollView.Active = mode == ViewMode.Other;
        howToPlayScrollView.Object.Active = mode == ViewMode.HowToPlay;
        pageObject.Active = mode is ViewMode.HowToPlayContent or ViewMode.AlternativeHTML;
        OnTitleChange?.Invoke(title);
    }

    public void Back()
    {
        // The stack is popped only in the two help modes, so Back from the privacy policy or the
        // license leaves it untouched.
        if (CurrentViewMode is ViewMode.HowToPlay or ViewMode.HowToPlayContent && backButtonTransitionDestination.TryPop(out var menu))
        {
            SetHowToPlay(menu.Category);
            // Restored last, because SetHowToPlay moves the list to its start.
            howToPlayScrollView.NormalizedPosition = menu.Place;
        }
        else if (CurrentViewMode == ViewMode.Other || isBackNonHelpScene) SceneManager.I.ChangePrevious();
        else SetOther();
    }
}
