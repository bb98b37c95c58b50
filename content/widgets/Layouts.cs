namespace Content.Widgets;

/// <summary>Areas that arrange their children whenever one appears or disappears. The children's own x and y are ignored.</summary>
static class Layouts
{
    const float BarWidth = 18;

    /// <summary>Children side by side, around the given point.</summary>
    public static SceneObject Row(this SceneObject parent, string name, float x, float y, float gap = 24) =>
        Arranged(parent.Area(name, x, y, 0, 0), new() { Gap = gap });

    /// <summary>Children one below the other, around the given point.</summary>
    public static SceneObject Column(this SceneObject parent, string name, float x, float y, float gap = 24) =>
        Arranged(parent.Area(name, x, y, 0, 0), new() { Gap = gap, Down = true });

    /// <summary>Children in lines of <paramref name="columns"/>, around the given point; a shorter last line is centred.</summary>
    public static SceneObject Grid(this SceneObject parent, string name, float x, float y, int columns, float gap = 24) =>
        Arranged(parent.Area(name, x, y, 0, 0), new() { Gap = gap, Columns = columns });

    /// <summary>A window onto a list that can be scrolled with the wheel, by dragging, or with the bar just outside it.</summary>
    /// <param name="columns">How many entries are side by side; 0 makes one long row that scrolls across.</param>
    /// <returns>The parent for the entries; its own parent has the <see cref="ScrollView"/>.</returns>
    public static SceneObject List(
        this SceneObject parent,
        string name,
        float x,
        float y,
        float width,
        float height,
        int columns = 1,
        float gap = 30
    )
    {
        var across = columns == 0;
        var frame = parent.Area(name, x, y, width, height);
        var window = frame.Whole("Window");
        var entries = window.Area("Entries", 0, 0, 0, 0);
        var place = entries.Get<Rect>()!;
        place.AnchorMin = place.AnchorMax = place.Pivot = across ? new(0, 0.5f) : new(0.5f, 1);
        // The padding leaves room for the edges and shadows of tiles.
        Arranged(
            entries,
            new()
            {
                Gap = gap,
                Columns = columns,
                Padding = across ? new(20, 0, 20, 0) : new(0, 20, 0, 36),
                Align = new(0),
            }
        );
        var view = window.Add(
            new ScrollView
            {
                Inside = entries,
                MovesAcross = across,
                MovesUp = !across,
            }
        );

        var track = across
            ? frame.Area("Bar", 0, -height / 2 - BarWidth, width - 40, BarWidth)
            : frame.Area("Bar", width / 2 + BarWidth, 0, BarWidth, height - 40);
        track.Add(new Capsule { Fill = Tone.Cream.Lip, HasEdge = false });
        var grip = track.Area("Grip", 0, 0, BarWidth, BarWidth);
        grip.Add(new Capsule { Fill = Tone.Plum.Light, HasEdge = false });
        track.Add(
            new ScrollBar
            {
                View = view,
                Grip = grip.Get<Rect>()!,
                Seen = track.Add<FadeGroup>(),
            }
        );
        return entries;
    }

    static SceneObject Arranged(SceneObject area, Arrange how)
    {
        how.FitsItself = true;
        area.Add(how);
        return area;
    }
}
