/*
 * Checks the people in the background of a place, first how two groups laid out alike differ by
 * pose alone, then that the layouts of the content ask for no body without a drawing.
 */
using System.Xml.Linq;

namespace Quorvin.Dirarorev;

public class BystanderTests
{
    readonly TestHost host = new();

    [Fact]
    public void People_of_a_place_grow_toward_us_and_keep_their_faces_when_they_do_something_else()
    {
        const string people = """<Bystander at="200,400" /><Bystander at="300,500" pose="sit" />""";
        var place = host.Show($"""
            <Object size="1280x720">
              <Object name="talk" component="Bystanders" size="1280x720" horizon="300" growth="1.5">{people}</Object>
              <Object name="sit" component="Bystanders" size="1280x720" horizon="300" growth="1.5">{people}</Object>
            </Object>
            """);
        host.Step();
        var (talking, sitting) = (Of("talk"), Of("sit"));
        // The height grows with the distance below the horizon: (400 - 300) * 1.5 = 150 and (500 -
        // 300) * 1.5 = 300.
        Assert.Equal([150, 300], talking.Select(person => MathF.Round(person.Rect.Size.Y)));
        Assert.Equal(talking.Select(person => person.Person), sitting.Select(person => person.Person));
        Assert.NotEqual(talking[0].Person, talking[1].Person);

        List<Bystander> Of(string group) => place.Find(group)!.AllInChildren<Bystander>();
    }

    [Fact]
    public void Nobody_in_the_background_lacks_a_body()
    {
        // A person without attributes counts as school/stand, and school is wanted in summer too,
        // so she asks for school/stand and summer/stand.
        var wanted = ContentFiles.List("layouts/Episode/Mob").SelectMany(file => XElement.Load(ContentFiles.Open(file)!).Descendants(nameof(Bystander)))
            .Select(person => (Outfit: (string?)person.Attribute("outfit") ?? "school", Pose: (string?)person.Attribute("pose") ?? "stand"))
            .SelectMany(person => person.Outfit == "school" ? [person, person with { Outfit = "summer" }] : new[] { person })
            .Select(person => $"{person.Outfit}/{person.Pose}").Distinct().ToList();
        // An empty list would let the next check pass without looking at a single body.
        Assert.NotEmpty(wanted);
        Assert.DoesNotContain(wanted, body => ContentFiles.Read($"art/characters/parts/sd/bodies/{body}.svg") == null);
    }
}
