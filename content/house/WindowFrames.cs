/*
 * Turns a window plan into scene objects: a part at the window's place, an opening that leads to
 * the room, and either one fixed mesh or two hinged casements. Set does the placing and describes
 * the meshes to Shape, which keeps them under text keys so that windows of equal size share one.
 * Sash draws the frame, bars and glass for both sorts. The removable window also gets a separate
 * opening and a fixed pane that starts inactive.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>
/// Builds the windows. Each window is an object at the centre of its sill, facing outdoors.
/// A window that opens has a hinge for each casement.
/// </summary>
static class WindowFrames
{
    const double Rim = 0.055,
        Thickness = 0.045;

    /// A level can take this window out.
    const Window Removable = Window.Bedroom;

    public static SceneObject Set(Site site, WindowPlan window, Room room)
    {
        var place = site.Object.Part(window.Name, new((float)window.X, (float)window.Sill, (float)window.Z), (float)window.Facing);
        double width = window.Width,
            height = window.Head - window.Sill;
        // The hole in the wall stays when the window is taken out.
        var hole = window.Called == Removable ? site.Object.Part("Window hole", place.LocalPosition, (float)window.Facing) : place;
        hole.Add(
            new Opening
            {
                From = room,
                IsWindow = true,
                Size = new((float)width, (float)height),
            }
        );
        if (!window.Opens)
        {
            place.Add(new Model { Mesh = Fixed(), IsStill = true });
            return place;
        }

        // The first leaf reaches from its hinge towards +x and the second towards -x, so they meet
        // in the middle. With a width of 1.2 the hinges are at -0.6 and 0.6, and each leaf is 0.6
        // wide.
        var first = Casement("Hinge", -width / 2, 0);
        if (window.Called == Removable)
        {
            first.Tag = "Trap_window";
            var glass = site.Object.Part("FixedPane", place.LocalPosition, (float)window.Facing).Part("Glass");
            glass.Add(new Model { Mesh = Fixed() });
            Site.Block(glass, new(width, height, Thickness));
            glass.Active = false;
        }
        Casement("Hinge2", width / 2, -width / 2);
        return place;

        Mesh Fixed() =>
            Shape(
                $"window {width:0.00} {height:0.00} {window.Panes}",
                m =>
                {
                    for (var i = 0; i < window.Panes; i++)
                        Sash(m, -width / 2 + i * width / window.Panes, width / window.Panes, height);
                }
            );

        SceneObject Casement(string name, double hinge, double left)
        {
            var mesh = Shape($"casement {left:0.00} {width:0.00} {height:0.00}", m => Sash(m, left, width / 2, height));
            return Site.Leaf(place, name, mesh, hinge, 0, 0, new(left + width / 4, 0, 0, width / 2, height, Thickness));
        }
    }

    static readonly Dictionary<string, Mesh> shapes = [];

    /// <summary>
    /// The key must hold every number that make depends on, because a known key returns the stored
    /// mesh and ignores make. Keys round sizes to two decimals, so widths of 1.201 and 1.204 share
    /// whichever mesh came first.
    /// </summary>
    static Mesh Shape(string name, Action<MeshBuilder> make)
    {
        if (!shapes.TryGetValue(name, out var shape))
            shapes[name] = shape = MeshBuilder.Later(name, make);
        return shape;
    }

    /// <summary>A frame with crossing bars.</summary>
    static void Sash(MeshBuilder m, double left, double width, double height)
    {
        var middle = left + width / 2;
        m.Use(Satin, Ivory);
        m.Box(left + Rim / 2, 0, 0, Rim, height, Thickness, 0.005);
        m.Box(left + width - Rim / 2, 0, 0, Rim, height, Thickness, 0.005);
        m.Box(middle, 0, 0, width - 2 * Rim, Rim, Thickness, 0.005, Faces.Ends);
        m.Box(middle, height - Rim, 0, width - 2 * Rim, Rim, Thickness, 0.005, Faces.Ends);
        if (width > 0.45)
            m.Box(middle, Rim, 0, 0.022, height - 2 * Rim, 0.024, 0.005, Faces.UpDown);
        // Three rows of glass need two crossbars, two rows need one. Subtracting 0.011, half a
        // bar's height, centres the bar: at height 0.9 it runs from 0.439 to 0.461.
        var rows = height > 1.2 ? 3 : 2;
        for (var row = 1; row < rows; row++)
            m.Box(middle, height * row / rows - 0.011, 0, width - 2 * Rim, 0.022, 0.024, 0.005, Faces.Ends);
        m.Use(Glass, Doorways.GlassTint);
        m.Wall(left + Rim, left + width - Rim, Rim, height - Rim, []);
    }
}
