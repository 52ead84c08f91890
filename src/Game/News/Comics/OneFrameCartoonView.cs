/*
 * Turns through a list of comics handed over by TipsComicComponent; each turn sets page and then
 * runs UpdatePage, which draws the number and the picture.
 */
namespace Quorvin;

/// A comic in full size, with buttons to the previous and the next one.
public sealed class OneFrameCartoonView : Component
{
    [Layout] readonly Button closeButton = null!, outside = null!, leftArrowButton = null!, rightArrowButton = null!, leftComicImageButton = null!,
        rightComicImageButton = null!;
    [Layout] readonly Text pageText = null!;
    [Layout] readonly Image comicImage = null!;

    List<Picture> comics = [];
    /// <summary>
    /// Counts from 1, as it is displayed; the picture is at page - 1.
    /// </summary>
    int page = 1;

    protected override void OnCreated()
    {
        foreach (var button in new[] { closeButton, outside }) button.OnOneClick(Close);
        foreach (var button in new[] { leftArrowButton, leftComicImageButton }) button.OnClick(OnPrevious);
        foreach (var button in new[] { rightArrowButton, rightComicImageButton }) button.OnClick(OnNext);
    }

    public void Initialize(int currentPage, List<Picture> all)
    {
        (page, comics) = (currentPage, all);
        Object.Active = true;
        UpdatePage();
    }

    public void Close() => Object.Active = false;

    /// <summary>
    /// Both ends are joined: of 5 comics, page 1 goes back to 5 and page 5 on to 1. An empty list
    /// keeps page at 1.
    /// </summary>
    public void OnPrevious() => Turn(page > 1 ? page - 1 : Math.Max(1, comics.Count));
    public void OnNext() => Turn(page < comics.Count ? page + 1 : 1);

    void Turn(int to)
    {
        page = to;
        UpdatePage();
    }

    public void UpdatePage()
    {
        pageText.Value = Localize.I.Format("OneFrameCartoonPageFormat", page, comics.Count);
        // An empty list gives null here instead of an exception.
        comicImage.Picture = comics.ElementAtOrDefault(page - 1);
    }
}
