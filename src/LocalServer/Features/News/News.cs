namespace Quorvin.LocalServer;

/// The news of the broadcasting club, which appear day by day after the founding of a school.
sealed class News : Feature
{
    const string Comic = "comic", Information = "information";

    public News() => Get("/broadcasts", c => new Broadcasts
    {
        broadcasts =
        [
            .. from line in c.Content.Table<NewsLine>().ObjectList
               let start = (c.Save.Founded is > 0 and var founded ? founded : c.Now) + (line.day - 1) * TimeSpan.SecondsPerDay
               where start <= c.Now
               select new Broadcast
               {
                   id = line.id, title = line.title, category = line.category, content = line.text, priority = line.day, startAt = (int)start,
                   kind = line.comic == "" ? Information : Comic, url = line.comic, bannerImagePath = line.comic,
               },
        ],
    });
}
