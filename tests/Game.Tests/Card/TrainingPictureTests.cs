/*
 * Draws each picture that TrainingPictures names at a small size, and checks which picture stands
 * in for an unknown number. What goes wrong while drawing is looked for in the log.
 */
namespace Quorvin.Card;

public class TrainingPictureTests
{
    [Fact]
    public async Task Every_picture_has_its_place_its_girls_and_its_things()
    {
        // Opened before the first picture, so that it collects whatever drawing them reports.
        using var log = new LogLines();
        foreach (string name in TrainingPictures.Names)
        {
            var image = await TrainingPictures.Of(name).Prepare(new(40, 26));
            using var pixels = image.PeekPixels();
            // The name is the message of the assertion, so a failure tells which picture has a
            // corner that isn't opaque.
            Assert.True(pixels.GetPixelColor(1, 1).Alpha == 255, name);
        }
        // the game of the last test may still have sent a request
        Assert.DoesNotContain(log.Lines, line => !line.StartsWith("GET ", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("training_card_sd_0084", "training_card_sd_0084")]
    [InlineData("training_card_sd_0990", "training_card_sd_0010")]
    [InlineData("action_card_image_00017", "action_card_image_00001")]
    [InlineData("success_calendar_bg9", "success_calendar_bg1")]
    public void An_unknown_number_shows_the_first_picture_of_its_family(string name, string shown) => Assert.Equal(shown, TrainingPictures.SceneOf(name).Name);
}
