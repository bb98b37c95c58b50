/*
 * Draws small scenes in a hidden window of 320 by 180 and reads the pixels back, to check lamps,
 * cameras, labels, changes of scene and that scenes left behind can be collected. Show registers a
 * scene with a room and an eye, loads it and steps the game once. Brightness and Pixel draw a
 * frame themselves before they read, so a change to an object can be measured without another
 * step. The constructor changes static settings that outlive a test, and Dispose sets them again.
 */
namespace Tests;

/// What a real window shows of a small room.
[Trait("Category", "Window")]
public sealed class WindowTests : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor's body, so this still gets the folder that was
    /// set before the temporary one.
    /// </summary>
    readonly string before = Prepared.Folder;
    readonly GameWindow window;

    public WindowTests()
    {
        Prepared.Folder = Directory.CreateTempSubdirectory("prepared").FullName;
        Preparation.IsHasty = true;
        Preparation.IsLazy = true;
        Session.Begin([], []);
        window = GameWindow.Open("test", 320, 180, isHidden: true);
    }

    public void Dispose()
    {
        window.Dispose();
        Session.End();
        Preparation.IsHasty = false;
        Preparation.IsLazy = false;
        // Must come before the folder is put back: the path is read from Prepared.Folder, so in
        // the other order the earlier folder would be deleted and the temporary one would stay.
        Directory.Delete(Prepared.Folder, recursive: true);
        Prepared.Folder = before;
    }

    [Fact]
    public void A_lamp_lights_the_room_that_it_hangs_in_and_can_be_switched()
    {
        var room = Show();
        var lit = Brightness();
        room.AllInChildren<Lamp>()[0].Enabled = false;
        var dark = Brightness();
        // Both are averages from 0 to 255. With 30 for the lit room, the dark one must stay below
        // 10.
        Assert.True(lit > 15 && dark < lit / 3, $"{lit} with the lamp, {dark} without");
    }

    [Fact]
    public void A_second_run_in_the_same_window_looks_the_same()
    {
        Show();
        var first = Brightness();
        Session.Begin([], []);
        // The window isn't opened again for the second run, so the size is given by hand, equal to
        // the one it was opened with.
        Screen.Width = 320;
        Screen.Height = 180;
        Show();
        Assert.Equal(first, Brightness(), tolerance: 1);
    }

    [Fact]
    public void A_room_that_stays_from_one_scene_to_the_next_obeys_the_lamps_and_things_of_the_new_one()
    {
        Preparation.IsHasty = false;
        Preparation.IsLazy = false;
        var first = Settled("first");
        var lit = Brightness();
        // The room's light is no longer in memory, and is read again while the game goes on.
        first.AllInChildren<Lamp>()[0].Enabled = false;
        // Each try draws a frame through Brightness, so the waiting itself keeps the window at
        // work while the light is being read.
        Assert.True(SpinWait.SpinUntil(() => Brightness() < lit / 3, TimeSpan.FromSeconds(20)), "the lamp doesn't go out");

        var second = Settled("second");
        // The first room's lamp was switched off, so the old brightness can only return if the new
        // room's lamp is the one that counts.
        Assert.Equal(lit, Brightness(), tolerance: 1);
        var wall = Pixel(160, 90);
        // Hides the shell of the second room. If the window still drew the first room's things,
        // the middle pixel would stay as it was.
        second.AllInChildren<Model>()[0].Enabled = false;
        Assert.NotEqual(wall, Pixel(160, 90));

        SceneObject Settled(string scene)
        {
            var room = Show(scene);
            for (var step = 0; step < 3; step++)
                GameLoop.Step();
            window.Draw();
            return room;
        }
    }

    [Fact]
    public void Nothing_is_kept_of_the_people_of_a_scene_that_has_ended()
    {
        var before = ShowsSomebody();
        // The next scene holds only an eye. It is stepped and drawn before the collection, so that
        // the window has had a frame without the person in which to let go of it.
        Scenes.Register("nobody", () => [Eye()]);
        Scenes.Load("nobody");
        GameLoop.Step();
        window.Draw();
        GC.Collect();
        Assert.False(before.TryGetTarget(out _));

        // A method of its own, so that no local variable of the test still refers to the person
        // when the collector runs. Only the weak reference leaves it.
        WeakReference<SceneObject> ShowsSomebody()
        {
            var still = Enumerable.Repeat(Matrix4x4.Identity, (int)Bone.Count).ToArray();
            var builder = new MeshBuilder();
            builder.Use(new("skin"));
            builder.Ball(0, 0, 0, 1);
            var skin = builder.ToMesh("skin");
            // Each vertex hangs on bone 0 with the weights (1, 0, 0, 0), and the bones are
            // identity matrices, so the ball keeps its shape.
            skin.Bones = [.. skin.Positions.Select(_ => new BoneWeights(0, 0, 0, 0, Vector4.UnitX))];
            Scenes.Register("somebody", () => [Somebody(), Eye()]);
            Scenes.Load("somebody");
            GameLoop.Step();
            // Brightness draws a frame, so the person has been through the window's drawing before
            // the scene is left. Without that the test would prove little.
            Assert.True(Brightness() > 0);
            return new(World.WithName("somebody")!);

            SceneObject Somebody()
            {
                var somebody = new SceneObject("somebody") { Position = new(2, 1, 2) };
                somebody.Add(
                    new SkinnedModel
                    {
                        Mesh = skin,
                        Bones = still,
                        EarlierBones = still,
                    }
                );
                return somebody;
            }
        }
    }

    [Fact]
    public void Nothing_is_kept_of_a_room_whose_things_were_seen_once_it_is_left()
    {
        var before = ShowsThings();
        Show("bare");
        Assert.True(Brightness() > 0);
        GC.Collect();
        Assert.False(before.TryGetTarget(out _));

        // Kept apart from the test for the same reason as ShowsSomebody: a local variable holding
        // the room could keep it alive through the collection.
        WeakReference<SceneObject> ShowsThings()
        {
            var room = Show();
            var builder = new MeshBuilder();
            builder.Use(new("ball"));
            builder.Ball(0, 0, 0, 0.3);
            var ball = builder.ToMesh("ball");
            // Three things at x = 1, 2 and 3 share one mesh, all inside the room, which is 4 wide.
            for (var x = 1; x < 4; x++)
            {
                var thing = new SceneObject("thing") { Position = new(x, 1.5f, 3) };
                thing.Add(new Model { Mesh = ball });
                World.Place(thing);
            }
            GameLoop.Step();
            Assert.True(Brightness() > 0);
            return new(room);
        }
    }

    static SceneObject Eye()
    {
        var eye = new SceneObject("eye") { Tag = "MainCamera", Position = new(2, 1.5f, 0.5f) };
        eye.Add<Camera>();
        return eye;
    }

    [Fact]
    public void A_small_view_in_the_corner_is_drawn_over_the_large_one_and_one_with_a_target_is_not_in_the_window()
    {
        Show();
        var small = new SceneObject("small") { Position = new(2, 1.5f, 0.5f), Angles = new(90, 0, 0) };
        // The view covers the last quarter of the width and a quarter of the height: x from 240 to
        // 320 and 45 rows. Pixel (300, 20) lies in it and (100, 90) doesn't. It looks straight
        // down, so it shows something other than the large view.
        small.Add(new Camera { Viewport = new(0.75f, 0, 0.25f, 0.25f), Order = 1 });
        var before = Pixel(300, 20);
        World.Place(small);
        GameLoop.Step();
        Assert.NotEqual(before, Pixel(300, 20));

        var large = Pixel(100, 90);
        var picture = new RenderPicture(64, 64);
        // With a target the camera draws into the picture instead, so the corner must show the
        // large view again, just as before the small one was placed.
        small.Get<Camera>()!.Target = picture;
        Assert.Equal(large, Pixel(100, 90));
        Assert.Equal(before, Pixel(300, 20));
    }

    /// <summary>A view must not begin with the picture from its last use, such as a room of the previous game.</summary>
    [Fact]
    public void A_view_that_is_switched_on_shows_at_once_what_it_sees()
    {
        Show();
        var picture = new RenderPicture(64, 64);
        var sheet = new SceneObject("sheet");
        sheet.Add(new Canvas { Reference = new(320, 180) });
        var shown = new SceneObject("shown");
        shown.Add(new Rect { SizeDelta = new(100) });
        shown.Add(new Image { Picture = picture });
        shown.SetParent(sheet, keepWorldPose: false);
        World.Place(sheet);
        var first = View(0);
        GameLoop.Step();
        var before = Pixel(160, 90);
        // Only the second view may fill the picture from here on. It looks down where the first
        // looked ahead, so an unchanged pixel means that the old picture is still shown.
        first.Active = false;

        View(90);
        GameLoop.Step();
        Assert.NotEqual(before, Pixel(160, 90));

        SceneObject View(float down)
        {
            var view = new SceneObject("view") { Position = new(2, 1.5f, 0.5f), Angles = new(down, 0, 0) };
            // At one drawing in 1000 frames, a view that missed its first frame would leave the
            // earlier picture standing for long.
            view.Add(new Camera { Target = picture, DrawsEvery = 1000 });
            return World.Place(view);
        }
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(2)]
    public void A_label_that_grows_shows_nothing_of_what_was_painted_beside_it(int lettersTyped)
    {
        var sheet = new SceneObject("sheet");
        sheet.Add(new Canvas { Reference = new(320, 180) });
        // A black ground of 400 by 400 covers the whole 320 by 180 sheet. Whitewash is then the
        // only thing that isn't black, and any light after it is hidden must be left over from its
        // paint.
        Put(new Image { Color = Color.Black }, new(400));
        var neighbour = Put(new Whitewash(), new(30));
        World.Place(sheet);
        GameLoop.Step();
        Assert.True(Brightness() > 0);

        neighbour.Active = false;
        var label = Put(
            new Label
            {
                Text = "MM",
                Color = Color.Black,
                Shown = lettersTyped,
            },
            new(100, 50)
        );
        // Goes through the scales 1, 1.37, 1.74, 2.11, 2.48 and 2.85, so the label is drawn anew
        // at six sizes.
        for (var scale = 1f; scale < 3; scale += 0.37f)
        {
            label.LocalScale = new(scale);
            GameLoop.Step();
            Assert.Equal(0, Brightness());
        }

        SceneObject Put(Widget widget, Vector2 size)
        {
            var part = new SceneObject("part");
            part.Add(new Rect { SizeDelta = size });
            part.Add(widget);
            part.SetParent(sheet, keepWorldPose: false);
            return part;
        }
    }

    /// Paints its whole area white, up to the very edge.
    sealed class Whitewash : Widget
    {
        protected override int Look => 0;

        protected override void Paint(SkiaSharp.SKCanvas canvas, float width, float height) => canvas.Clear(SkiaSharp.SKColors.White);
    }

    [Fact]
    public void A_new_scene_is_seen_only_once_it_has_begun()
    {
        var newcomer = new Newcomer();
        var sheet = new SceneObject("sheet");
        sheet.Add(new Canvas { Reference = new(320, 180) });
        sheet.Add(new Rect { SizeDelta = new(100) });
        sheet.Add(newcomer);
        Scenes.Register("new", () => [sheet]);
        Scenes.Load("new");
        // Runs until the newcomer has been painted, because its OnFrame then asks the session to
        // end.
        window.Run();
        Assert.True(newcomer.HadBegunWhenSeen);
    }

    [Fact]
    public void A_curtain_is_seen_before_the_next_scene_takes_its_time()
    {
        var curtain = new Newcomer();
        var sheet = new SceneObject("sheet") { Active = false };
        sheet.Add(new Canvas { Reference = new(320, 180) });
        sheet.Add(new Rect { SizeDelta = new(100) });
        sheet.Add(curtain);
        World.Place(sheet);
        var wasSeen = false;
        Scenes.Register(
            "slow",
            () =>
            {
                // Runs when the scene is built, which must happen after the curtain's first
                // painting although both fall into the one step below. Any value but null means
                // that it was painted.
                wasSeen = curtain.HadBegunWhenSeen != null;
                return [];
            }
        );

        sheet.Active = true;
        Scenes.Load("slow");
        GameLoop.Step();
        Assert.True(wasSeen);
    }

    /// <summary>
    /// Notes at its first painting whether OnStart had already run. Null means that it hasn't been
    /// painted yet.
    /// </summary>
    sealed class Newcomer : Widget
    {
        bool hasBegun;

        public bool? HadBegunWhenSeen { get; private set; }

        protected override int Look => 0;

        protected override void OnStart() => hasBegun = true;

        protected override void OnFrame()
        {
            if (HadBegunWhenSeen != null)
                Session.WantsToEnd = true;
        }

        /// <summary>
        /// Later paintings keep the first answer, otherwise a start that came too late would be
        /// covered up by the next frame.
        /// </summary>
        protected override void Paint(SkiaSharp.SKCanvas canvas, float width, float height) => HadBegunWhenSeen ??= hasBegun;
    }

    /// <summary>
    /// The room is called "room" whatever the scene's name is, so the lookup works for each scene
    /// shown this way.
    /// </summary>
    static SceneObject Show(string scene = "room")
    {
        Scenes.Register(scene, () => [Room(), Eye()]);
        Scenes.Load(scene);
        GameLoop.Step();
        return World.WithName("room")!;
    }

    /// A red floor, white walls, one lamp, no window.
    static SceneObject Room()
    {
        var room = new SceneObject("room");
        room.Add(new Room { Space = new(Vector3.Zero, new(4, 3, 4)) });
        var shell = new SceneObject("shell");
        shell.Add(
            new Model
            {
                IsStill = true,
                Mesh = MeshBuilder.Later(
                    "shell",
                    static b =>
                    {
                        b.Use(new("white"));
                        // The boxes are given by their middle in x and z but by their underside in
                        // y. The ceiling starts at 3 and the floor's top is at -0.1 + 0.1 = 0,
                        // while a wall at 4.05 that is 0.1 thick begins at 4, so the inside stays
                        // exactly 4 by 3 by 4.
                        b.Box(2, 3, 2, 4, 0.1, 4, 0);
                        b.Box(2, 0, 4.05, 4, 3, 0.1, 0);
                        b.Box(2, 0, -0.05, 4, 3, 0.1, 0);
                        b.Box(-0.05, 0, 2, 0.1, 3, 4, 0);
                        b.Box(4.05, 0, 2, 0.1, 3, 4, 0);
                        // Colours what is added after it, here the floor alone.
                        b.Color = "D03020";
                        b.Box(2, -0.1, 2, 4, 0.1, 4, 0);
                    }
                ),
            }
        );
        shell.SetParent(room);
        var lamp = new SceneObject("lamp") { Position = new(2, 2.5f, 2) };
        lamp.Add(new Lamp { Strength = 2 });
        lamp.SetParent(room);
        return room;
    }

    double Brightness()
    {
        window.Draw();
        // Leaves out every fourth byte, the opacity. Counted in, it would lift an opaque black
        // picture from 0 to 63.75.
        return GameWindow.Pixels().Where(static (_, i) => i % 4 != 3).Average(static v => (double)v);
    }

    (byte, byte, byte) Pixel(int x, int y)
    {
        window.Draw();
        var pixels = GameWindow.Pixels();
        // Four bytes a pixel and 320 pixels a row, as the window was opened: (300, 20) begins at
        // (20 * 320 + 300) * 4 = 26800.
        var at = (y * 320 + x) * 4;
        return (pixels[at], pixels[at + 1], pixels[at + 2]);
    }
}
