using Quorvin.Model.Master;

namespace Quorvin;

public static class ChapterPictures
{
    extension(OrivelleStairsChapter chapter)
    {
        /// What stands for the chapter on the map and in lists.
        public Picture? Sign => Picture.Find($"ui/parts/{(chapter.bannerImagePath == "" ? $"chapter-{chapter.id}" : chapter.bannerImagePath)}");

        /// Where its games are played.
        public Picture? Place => Picture.Find($"ui/backgrounds/stage-{chapter.id}");
    }
}
