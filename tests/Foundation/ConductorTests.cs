/*
 * Checks which music theme plays as scenes load, a level is won or lost, and the neighbour comes
 * near or gives chase. Each test sets up the state, lets time pass, then reads Music.Theme or
 * Music.Danger, because the music follows in later steps.
 */
namespace Tests;

/// The music follows what happens.
public class ConductorTests : Playing
{
    [Fact]
    public void Menus_ends_and_a_chase_have_their_own_music_and_danger_rises_with_her()
    {
        Assert.Equal("menu", In(SceneNames.Menu));
        Constant.IS_LEVEL_COMPLETE = true;
        Assert.Equal("win", In(SceneNames.LevelCompleteFail));
        Constant.IS_LEVEL_COMPLETE = false;
        Pass(1);
        // The flag has been cleared by now, but the theme was chosen when the scene loaded. It
        // takes a new load to get "fail".
        Assert.Equal("win", Music.Theme);
        In(SceneNames.Menu);
        Assert.Equal("fail", In(SceneNames.LevelCompleteFail));

        In(SceneNames.Menu);
        var player = World.Place(new SceneObject("player"));
        var she = Place<NeighbourController>();
        she.wayPointMovement = Place<WayPointMovement>(route => route.neighborController = she);
        var hub = PlaceHub();
        hub.player = player;
        hub.neighbourController = she;
        // At x = 20 she is too far away to count as danger; at x = 6 danger must lie between 0.3
        // and 0.9.
        she.Position = new(20, 0, 0);
        Pass(0.1f);
        Assert.Equal(0, Music.Danger);
        she.Position = new(6, 0, 0);
        Pass(0.1f);
        Assert.InRange(Music.Danger, 0.3f, 0.9f);
        she.Begin(Doing.Chasing);
        she.alert = Place<AlertComponent>(a =>
            a.chaseSound = Place<AudioSource>(s =>
            {
                s.Clip = new("heart", 1, () => []);
                s.Loop = true;
            })
        );
        // Chasing alone doesn't change the theme: the chase sound must play too.
        Pass(0.1f);
        Assert.Equal("menu", Music.Theme);
        she.alert.PlayChaseSound();
        Pass(0.1f);
        Assert.Equal("chase", Music.Theme);
        she.End(Doing.Chasing);
        Pass(0.1f);
        Assert.Equal("menu", Music.Theme);
    }

    [Theory]
    [InlineData("1", "halloween")]
    [InlineData("0", "sneak")]
    public void Halloween_has_music_of_its_own_where_it_is_wanted(string wanted, string theme)
    {
        RemoteValues.Set("HalowenMusic", wanted);
        GameAnalyticsRemoteConfigs.MyOnRemoteConfigsUpdateFunction();
        Assert.Equal(theme, In(SceneNames.GamePlay_Halloween));
    }

    static string? In(SceneNames scene)
    {
        scene.Load();
        Pass(0.5f);
        return Music.Theme;
    }
}
