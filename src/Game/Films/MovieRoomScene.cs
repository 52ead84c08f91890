/*
 * Fills the room with one thumbnail per film from three sources: login movies, bundled films and
 * seasonal title animations. Each thumbnail opens its player on top of this scene, and FinishMovie
 * runs when that player reports back.
 */
using Quorvin.Scene.MyPage.LoginMovie;

namespace Quorvin.Scene;

/// Lists all films that the player can watch again.
[TipsTag("common")]
[SceneManifest("MovieRoom", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class MovieRoomScene : SceneBase<MovieRoomScene>
{
    [Layout] readonly SceneObject thumbnailRoot = null!;
    [Layout] readonly MovieThumbnail movieThumbnailOrigin = null!;

    protected override void SceneStart()
    {
        thumbnailRoot.DestroyChildren();
        // A library that isn't there adds nothing. Login movies bring their title as text, whereas
        // the titles of the other two sources are keys to be localized.
        foreach (var film in LoginMovieLibrarian.I?.GetMovieLineup() ?? []) Add(film.title, film.thumbnailPath, () => PlayMovie(film.moviePath));
        foreach (var film in MovieList.I?.DataList ?? []) Add(Localize.I.Get(film.title), film.thumbnailPath, () => PlayMovie(film.moviePath));
        foreach (var season in LimitedTitleAnimation.GetMovieLineup())
            Add(Localize.I.Get(season.title), season.thumbnailPath, () => PlayTitleAnimation(season));
    }

    void Add(string title, string picture, Action play) => movieThumbnailOrigin.Object.Copy<MovieThumbnail>(thumbnailRoot).Set(title, picture, play);

    void PlayMovie(string path) => MovieScene.ChangeScene(new(path, FinishMovie), SceneOption.Additive);

    void PlayTitleAnimation(LimitedTitleAnimation.TitleAnimationDetail season) =>
        TitleAnimationScene.ChangeScene(new(FinishMovie, season), SceneOption.Additive);

    // Turns the lights on again.
    void FinishMovie()
    {
        // The callback belongs to another scene and may come when this one is already gone.
        if (!this.Alive()) return;
        thumbnailRoot.Active = false;
        thumbnailRoot.Active = true;
    }
}
