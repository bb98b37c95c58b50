/*
 * Checks that film names differ even when case is ignored, and that a script played by Shoot.Of
 * yields its frames in the right number, shape and colour.
 */
namespace Tests;

public class FilmTests
{
    [Fact]
    public void No_two_films_have_one_name() =>
        Assert.Empty(Films.All.CountBy(f => f.Name.ToLowerInvariant()).Where(n => n.Value > 1).ToList());

    [Fact, Trait("Category", "Window")]
    public void A_film_has_the_frames_that_its_script_asks_for_lying_or_upright()
    {
        var (frames, failure) = Shoot.Of(() =>
        {
            var pilot = Pilot.Among(Painted("FF0000")).BeginsFilm().Waits(1).Shows();
            World.FindAll<Image>().Single().Color = "0000FF";
            Screen.IsPortrait = true;
            pilot.Watches(seconds: 1, frames: 2);
            Scenes.Register("next", () => [Painted("FF00FF")]);
            Scenes.Load("next");
            pilot.Waits(1).Shows();
        });
        // A static setting, set before the assertions so that a failing one can't skip it.
        Preparation.IsLazy = false;

        Assert.Null(failure);
        // Width, red and blue of each frame: red lying, blue twice upright, then the next scene's
        // magenta, still upright. 720 * 9 / 16 = 405, and row 360 is the middle of 720.
        Assert.Equal(
            [(1280, 255, 0), (405, 0, 255), (405, 0, 255), (405, 255, 255)],
            frames
                .Select(f => (f.Picture.Width, Middle: f.Picture.GetPixel(f.Picture.Width / 2, 360)))
                .Select(f => (f.Width, (int)f.Middle.Red, (int)f.Middle.Blue))
        );
    }

    static SceneObject Painted(string color)
    {
        var sheet = new SceneObject("sheet");
        var paint = new SceneObject("paint");
        sheet.Add<Canvas>();
        paint.SetParent(sheet);
        paint.Add<Rect>();
        paint.Add(new Image { Color = color });
        return sheet;
    }
}
