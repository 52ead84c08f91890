using Quorvin.Dirarorev;

namespace Quorvin;

/// The scripts of one drama: the main script, and those that it depends on.
sealed class DramaScripts
{
    /// The first figures are drawn before the start. After this many lines, there was enough time to draw the others.
    const int LinesAhead = 6;

    readonly List<string> texts = [];

    public IReadOnlyList<string> Texts => texts;

    /// Null when there is no such script, or when it is empty.
    public ScriptReader? Open(string file)
    {
        if (ResourceManager.I.LoadObject<string>(file) is not { Length: > 0 } text) return null;
        text = InPlayersLanguage(file, text);
        texts.Add(text);
        return new(file, text);
    }

    // A downloaded script is in the player's language. Those in the content folder have a separate file with texts.
    static string InPlayersLanguage(string file, string text)
    {
        if (Localize.I.IsJapanese || ContentFiles.Open($"story/dramas/{file.Replace("EpisodeScript/", "")}.en.csv") is not { } texts) return text;
        using (texts)
            return DramaTranslation.Apply(text, Csv.Read(texts).Rows.ConvertAll(row => new DramaTranslation.Line(row.Fields[1], row.Fields[2])), out _);
    }

    /// Lets worker threads draw all figures of the scripts in order. Completes when the first lines can be shown.
    public Task ComposeFigures()
    {
        var made = new List<Task>();
        int lines = 0;
        var time = CommonDef.BackgroundTimeSlot.Daylight;
        var people = new Dictionary<string, (int Id, bool Far, int Gaze, CommonDef.RimLightEffect Light)>();
        foreach (string line in texts.SelectMany(text => text.Split('\n')))
            if (CommandLine.Parse(line.TrimStart()) is { Name: "prefabBG" or "changeBgTime" or "chara" or "charaChangeFaceBody"
                or "messageWindow" or "input" } command)
            {
                var arguments = new Arguments(command.Arguments);
                if (command.Name == "input") lines++;
                if (command.Name == "messageWindow") Add(MessageWindow.Prepare(arguments.Int("thumbnailId"), arguments.Path("faceId", "01")));
                if (command.Name == "prefabBG") Add(HeadStart.DrawPictures(ResourceManager.I.LoadObject<SceneObject>(arguments.Path("file")), inactive: true));
                if (int.TryParse(arguments.Text("backgroundTime"), out int slot)) time = (CommonDef.BackgroundTimeSlot)slot;
                if (int.TryParse(arguments.Path("charaId"), out int id))
                {
                    _ = int.TryParse(arguments.Text("rimLight"), out int light);
                    people[arguments.Target] = (id, arguments.Float("sy", 1) < 1, StageFigure.GazeFrom(arguments.Float("x")), (CommonDef.RimLightEffect)light);
                }
                if (people.TryGetValue(arguments.Target, out var girl))
                    Add(StageFigure.Prepare(girl.Id, arguments.Path("bodyId"), arguments.Path("faceId"), girl.Far, girl.Gaze, girl.Light, time));
            }
        return Task.WhenAll(made);

        void Add(Task drawn)
        {
            if (lines < LinesAhead) made.Add(drawn);
        }
    }
}
