using Content.Levels;

namespace Tests;

/// Icons at the edge of the screen for things that are out of view.
public class MarkerTests : Playing
{
    [Theory]
    [InlineData(0, 10, null, null)]
    [InlineData(30, 10, 1251, -90f)]
    [InlineData(-30, 10, 29, 90f)]
    // Behind the player, to his left: the icon sends him round to the left, and the arrow points back.
    [InlineData(-3, -10, 29, 163.3f)]
    public void An_icon_and_an_arrow_show_where_a_hidden_thing_lies(float x, float z, int? icon, float? arrow)
    {
        Screen.Width = 1280;
        Screen.Height = 720;
        Place<Camera>().Object.Tag = "MainCamera";
        var ball = Place<Model>(m => m.Mesh = MeshBuilder.Later("ball", b => b.Box(0, 0, 0, 0.2, 0.2, 0.2)));
        ball.Position = new(x, 0, z);
        ball.Object.Add<OffscreenMarker>();
        Pass(0.2f);

        var pictures = World.FindAll<Image>().Select(i => i.Object).ToList();
        Assert.Equal((icon != null ? 1 : 0) + (arrow != null ? 1 : 0), pictures.Count);
        if (icon != null)
            Assert.Equal(icon.Value, WidgetLayer.MiddleOf(pictures[0])!.Value.X, 1f);
        if (arrow != null)
            Assert.Equal(arrow.Value, Turn.Signed(pictures[1].LocalAngles.Z), 1f);
    }

    [Theory]
    [InlineData("Energy", "Cans", -9)]
    [InlineData("Run", "Run", 9)]
    public void An_icon_low_at_the_side_stays_above_the_drinks_and_the_buttons_wherever_they_are(string moved, string highest, float x)
    {
        Screen.Width = 1920;
        Screen.Height = 1080;
        PlaceHub();
        Pass(0.2f);
        // The thing moves with him, so that it stays out of his view on the same side.
        var thing = new SceneObject("Thing").Marked(Content.Screens.HudStickers.Home);
        thing.SetParent(Camera.Main!.Object, keepWorldPose: false);
        thing.LocalPosition = new(x, -12, 6);
        foreach (var higher in new[] { 0, 50, 100 })
        {
            Shown(moved).AnchoredPosition += new Vector2(0, higher);
            Pass(0.2f);
            var icon = World.FindAll<Image>().Single(image => image.Picture == Content.Screens.HudStickers.Home).Get<Rect>()!;
            var below = Shown(highest);
            var apart = WidgetLayer.MiddleOf(below.Object)!.Value - WidgetLayer.MiddleOf(icon.Object)!.Value;
            Assert.InRange(apart.X, -60, 60);
            // The icon is so far above the other widget that its arrow fits in between.
            Assert.InRange(apart.Y - (icon.Size.Y + below.Size.Y) / 2, icon.Size.Y / 3, icon.Size.Y / 2 + 1);
        }

        static Rect Shown(string name) => World.FindAll<Rect>().Single(rect => rect.Name == name && rect.Object.ActiveInScene);
    }

    [Fact]
    public void With_the_trap_in_the_cellar_he_is_shown_the_stairs_and_then_the_doors()
    {
        var pilot = Pilot.Plays("Ep1Lvl4Cat").WatchesTheOpening().IsOverlooked().Takes(ItemName.BEAR_TRAP).Waits(0.5f);
        var arrow = World.FindAll<TargetArrowHandler>().Single(arrow => arrow.Name == "Pointer");
        Assert.True(arrow.targetPos is { X: > 8.4f and < 10.2f, Y: < -1.5f, Z: > 12 and < 14 }, $"It hangs at {arrow.targetPos}");
        pilot.WalksTo(8, 0, 20).Waits(0.3f);
        Assert.True(arrow.targetPos is { Y: > 0.5f, Z: > 24.5f and < 25.3f }, $"It hangs at {arrow.targetPos}");
    }

    /// The trap in his hands covers the path in front of him, and with it the place where he has to lay it.
    [Theory, Film("marker-over-trap-{0}")]
    [InlineData(4)]
    [InlineData(2.5f)]
    [InlineData(1.2f)]
    public void The_arrow_over_the_place_for_what_he_carries_shows_above_his_hands(float metres)
    {
        var doorstep = new Vector3(8, 0, 28.5f);
        var pilot = Pilot.Plays("Ep1Lvl4Cat").WatchesTheOpening().IsOverlooked().Takes(ItemName.BEAR_TRAP).Chooses(ItemName.BEAR_TRAP);
        pilot.Stands(doorstep + metres * Vector3.UnitZ).LooksAt(World.Place(new SceneObject("Ahead"), new Vector3(8, 1.05f, 20)));
        pilot.Waits(0.5f).Shows();
        var arrow = World.FindAll<TargetArrowHandler>().Single(arrow => arrow.Name == "Pointer").targetBody;
        Assert.True(arrow.Get<Model>()!.Enabled);
        Assert.InRange(Camera.Main!.ToScreen(arrow.Position).Y, 0, Screen.Height * 0.55f);
    }

    /// He carries her picture in both hands, which lifts the arrow over a place on his own storey.
    [Fact]
    public void The_arrow_over_a_place_in_the_hall_does_not_stick_out_of_the_floor_upstairs()
    {
        var pilot = Pilot.Plays("Ep2Lvl4Childhood").WatchesTheOpening().IsOverlooked().Stands(new(9.2f, 3.2f, 22));
        var steps = Helps.Hub.levelSpawner.currentLevelObject!.Get<LevelSteps>()!.steps;
        foreach (var done in steps.TakeWhile(step => step.carried != ItemName.PICTURE))
            done.marks[0].Active = true;
        Helps.Hub.inventoryManager.GetItemFromStock(ItemName.PICTURE);
        Helps.Wallet.currentStars = 1;
        pilot.Sees("Hang the picture").Waits(1).Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        pilot.WaitsUntil(() => FootstepsGuideManager.instance!.activePath).Waits(1);
        Assert.True(AboveHisHands.AreFull);
        Assert.InRange(TargetArrowHandler.Running.Single().targetBody.Position.Y, 1.5f, 2.5f);
    }

    [Fact]
    public void The_arrow_over_his_goal_neither_hides_what_is_in_front_of_him_nor_his_view_from_a_hiding_place()
    {
        var pilot = Helps.OnTheDrive(tickets: 1).IsOverlooked().WaitsUntil(() => Hand.Find("Footsteps") != null).Waits(0.1f).Presses(Key.F);
        pilot.WaitsUntil(() => FootstepsGuideManager.instance!.activePath).Waits(0.5f);
        var lipstick = pilot.Finds("LIPSTICK").Position;
        Assert.True(IsShown());
        pilot.Stands(Navigation.Nearest(lipstick + new Vector3(0, -0.7f, 0), 1.5f)!.Value).Waits(0.3f);
        Assert.False(IsShown());
        pilot.TakesCover().Waits(0.5f);
        Assert.False(IsShown());
        pilot.ComesOut().Waits(0.5f);
        Assert.True(IsShown());

        static bool IsShown() => TargetArrowHandler.Running.Exists(arrow => arrow.targetBody.AllInChildren<Model>().Exists(m => m.Enabled));
    }

    [Fact]
    public void Icons_for_the_same_side_keep_apart()
    {
        Place<Camera>().Object.Tag = "MainCamera";
        // One thing a little above the centre of the screen, one a little below it, and a third that doesn't fit between them.
        foreach (var height in new[] { 0.25f, -0.25f, 0.2f })
            Place<OffscreenMarker>().Position = new(-30, height, 10);
        Pass(0.2f);

        var icons = World.FindAll<Image>().Where(image => image.Object.LocalAngles.Z == 0).Select(icon => icon.Object);
        var heights = icons.Select(icon => WidgetLayer.MiddleOf(icon)!.Value.Y).Order().ToList();
        Assert.Equal(3, heights.Count);
        Assert.All(
            heights.Zip(heights.Skip(1)),
            pair => Assert.InRange(pair.Second - pair.First, Screen.Height / 25f - 1, Screen.Height / 10f)
        );
    }
}
