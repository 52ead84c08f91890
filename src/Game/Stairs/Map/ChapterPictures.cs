using Quorvin.Model.Master;

namespace Quorvin;

public static class ChapterPictures
{
    extension(OrivelleStairsChapter chapter)
    {
        /// The picture of the chapter on the map and in lists.
        public Picture? Sign => Picture.Find($"ui/parts/{(chapter.bannerImagePath == "" ? $"chapter-{chapter.id}" : chapter.bannerImagePath)}");

        /// The background of its games.
        public Picture? Place => Picture.Find($"ui/backgrounds/stage-{chapter.id}");
    }
}
