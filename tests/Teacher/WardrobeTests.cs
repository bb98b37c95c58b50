/*
 * Plays levels and compares the picture on her body with her usual clothes. Three plays in a row
 * must show three different pictures, with the usual one back in the menu between them, while
 * certain levels decide by themselves whether she wears it.
 */
using Content.People;

namespace Tests;

/// She doesn't wear the same clothes every day.
public class WardrobeTests
{
    static Picture Worn => GameManager.Instance!.neighbourController.bodyMesh.Material!.Picture!;

    [Fact]
    public void Three_plays_show_three_costumes_and_the_menu_none_of_them()
    {
        var seen = new List<Picture>();
        var pilot = Pilot.Plays("Ep1Lvl1Free");
        for (var play = 0; play < 3; play++)
        {
            pilot.WatchesTheOpening();
            // The picture is noted while the level is still loaded, because Worn looks at the
            // current scene.
            seen.Add(Worn);
            SceneNames.Menu.Load();
            pilot.Waits(1);
            Assert.Same(Vorla.UsualClothes, Vorla.Dyes.Cloth.Picture);
            Pilot.Choose("Ep1Lvl1Free");
            pilot.Presses("Sneak in", within: 30);
        }
        Assert.Equal(3, seen.Distinct().Count());
    }

    /// <summary>
    /// The flag tells whether the usual picture is expected; false means that any other one will
    /// do.
    /// </summary>
    [Theory]
    [InlineData("Ep1Lvl4Cat", false)]
    [InlineData("Ep3Lvl5Moustache", false)]
    [InlineData("Ep4Lvl5Chilli", true)] // her skirt glows, and nothing else
    [InlineData("Ep1Lvl5Dye", true)]
    [Film("Clothes-{0}")]
    public void Where_the_joke_changes_her_clothes_she_wears_her_usual_ones(string level, bool isUsual)
    {
        Pilot.Plays(level).WatchesTheOpening();
        Assert.Equal(isUsual, Worn == Vorla.UsualClothes);
    }
}
