/*
 * Plays one press of the pointer through the game loop and compares what a thing in the world
 * heard, in order. The constructor places a camera and, five units before it, a thing with a Bell
 * that writes each call into a list shared with the test. Each case changes the scene or the
 * pointer's path first.
 */
namespace Tests;

/// Things in the world are pressed and dragged as widgets are.
public class WorldPointerTests : IDisposable
{
    readonly List<string> heard = [];
    readonly Camera camera;

    public WorldPointerTests()
    {
        Session.Begin([], []);
        var eye = new SceneObject("eye") { Tag = "MainCamera", Position = new(0, 1, -5) };
        camera = eye.Add<Camera>();
        World.Place(eye);
        Thing(new(0, 1, 0)).Add(new Bell { Heard = heard });
    }

    public void Dispose() => Session.End();

    class Bell : Component, IPointerTarget
    {
        [Fresh]
        public List<string> Heard = [];
        /// <summary>
        /// Lets a press turn into a drag, which the last case needs.
        /// </summary>
        public bool TakesDrag => true;

        public void PointerDown() => Heard.Add("down");

        public void PointerUp() => Heard.Add("up");

        public void PointerClicked() => Heard.Add("clicked");

        public void DragBegan() => Heard.Add("drag began");

        public void DragEnded() => Heard.Add("drag ended");
    }

    static SceneObject Thing(Vector3 at)
    {
        var thing = new SceneObject("thing") { Position = at };
        thing.Add<BoxCollider>();
        return World.Place(thing);
    }

    [Theory]
    [InlineData("", "down, up, clicked")]
    [InlineData("flat camera", "down, up, clicked")]
    [InlineData("beside it", "")]
    [InlineData("wall before it", "")]
    [InlineData("button before it", "")]
    [InlineData("dragged away", "down, drag began, drag ended, up")]
    public void A_thing_hears_the_pointer(string case_, string expected)
    {
        if (case_ == "flat camera")
            camera.FlatHeight = 4;
        // Stands at z = -2, between the eye at -5 and the thing at 0. It has no Bell, so nothing
        // at all is heard.
        if (case_ == "wall before it")
            Thing(new(0, 1, -2));
        if (case_ == "button before it")
        {
            var canvas = new SceneObject("canvas");
            canvas.Add<Canvas>();
            var button = new SceneObject("button");
            button.Add(new Rect { SizeDelta = new(400, 400) });
            button.Add<Image>();
            button.Add<Button>();
            button.SetParent(canvas, keepWorldPose: false);
            World.Place(canvas);
        }
        GameLoop.Step();
        // Eye and thing are both at height 1, so the middle of the screen falls on the thing,
        // while x = 50 is far enough to the left to miss it.
        var middle = new Vector2(Screen.Width, Screen.Height) / 2;
        Input.Feed(InputKind.PointerTo, case_ == "beside it" ? middle with { X = 50 } : middle);
        GameLoop.Step();
        // Moving, pressing and letting go each get a step of their own, so the game meets them one
        // after another.
        Input.Feed(InputKind.PointerDown);
        GameLoop.Step();
        if (case_ == "dragged away")
            Input.Feed(InputKind.PointerTo, new Vector2(50, 50));
        GameLoop.Step();
        // After a drag the pointer is let go at (50, 50), away from the thing: it hears the drag
        // end and then "up", but no click.
        Input.Feed(InputKind.PointerUp);
        GameLoop.Step();
        Assert.Equal(expected, string.Join(", ", heard));
    }
}
