/*
 * Packs painted pictures into textures and takes their room back when they are no longer needed.
 * Pages.Put finds room through Page.Take, on a shared page or on a new one, and copies the pixels
 * there; the Place it returns must later go to Pages.Free, which hands it to Page.Give and may
 * dispose the page. Within a page, shelves are stacked from the top down, and each keeps a list of
 * its free gaps.
 */
namespace Engine;

/// <summary>A rectangle on a page, in pixels.</summary>
readonly record struct Place(Page? Page, int Left, int Top, int Width, int Height);

/// <summary>
/// A texture that many small pictures share. The pictures are arranged in rows (shelves), each for pictures of similar height.
/// </summary>
sealed class Page(int width, int height) : IDisposable
{
    sealed class Shelf(int top, int height, int width)
    {
        public readonly int Top = top,
            Height = height;
        /// <summary>
        /// The gaps are sorted from left to right and never touch, because Give merges neighbours.
        /// </summary>
        public readonly List<(int Left, int Width)> Free = [(0, width)];
    }

    public const int SharedSize = 2048;
    const int Step = 8;

    readonly List<Shelf> shelves = [];
    /// <summary>
    /// Counts the places taken and not yet given back.
    /// </summary>
    int used;

    public readonly Texture Texture = new(width, height);
    public bool IsEmpty => used == 0;
    public bool IsShared => width == SharedSize && height == SharedSize;

    /// <summary>Finds room for a picture. Returns null if there is none.</summary>
    public Place? Take(int wide, int high)
    {
        Shelf? best = null;
        // Picks the lowest shelf that fits but isn't wastefully high: a picture 20 high accepts
        // shelves from 20 to 36.
        foreach (var shelf in shelves)
            if (
                shelf.Height >= high
                && shelf.Height <= high * 1.4f + Step
                && shelf.Height < (best?.Height ?? int.MaxValue)
                && shelf.Free.Exists(f => f.Width >= wide)
            )
                best = shelf;
        if (best == null)
        {
            var top = shelves.Count == 0 ? 0 : shelves[^1].Top + shelves[^1].Height;
            // Rounds the height up to a multiple of 8, so 20 gives 24, but not past the page's
            // end. That lets a page made to measure hold its picture.
            var own = Math.Min((high + Step - 1) / Step * Step, height - top);
            if (own < high || wide > width)
                return null;
            shelves.Add(best = new(top, own, width));
        }
        var at = best.Free.FindIndex(f => f.Width >= wide);
        var (left, room) = best.Free[at];
        if (room == wide)
            best.Free.RemoveAt(at);
        else
            best.Free[at] = (left + wide, room - wide);
        used++;
        return new(this, left, best.Top, wide, high);
    }

    public void Give(Place place)
    {
        used--;
        var shelf = shelves.Find(s => s.Top == place.Top)!;
        var at = shelf.Free.FindIndex(f => f.Left > place.Left);
        shelf.Free.Insert(at < 0 ? shelf.Free.Count : at, (place.Left, place.Width));
        // Goes backwards, so that one pass merges the returned place with both neighbours: (0,
        // 10), (10, 20), (30, 10) becomes (10, 30), then (0, 40).
        for (var i = shelf.Free.Count - 2; i >= 0; i--)
        {
            var a = shelf.Free[i];
            var b = shelf.Free[i + 1];
            if (a.Left + a.Width != b.Left)
                continue;
            shelf.Free[i] = (a.Left, a.Width + b.Width);
            shelf.Free.RemoveAt(i + 1);
        }
        // Only free shelves at the end can go, since a new shelf starts where the last one stops.
        // An empty shelf in between keeps its height for reuse.
        while (shelves.Count > 0 && shelves[^1].Free is [(0, var room)] && room == width)
            shelves.RemoveAt(shelves.Count - 1);
    }

    public void Dispose() => Texture.Dispose();
}

/// <summary>All pages of painted pictures. Each large picture has its own page.</summary>
static unsafe class Pages
{
    const int Large = 1024;

    static readonly List<Page> pages = [];

    /// <summary>Makes a page in advance, because that takes as long as three frames.</summary>
    public static void KeepSpare()
    {
        if (!pages.Exists(static page => page.IsShared && page.IsEmpty))
            pages.Add(new(Page.SharedSize, Page.SharedSize));
    }

    public static Place Put(Painted painted)
    {
        // A picture without pixels takes no room. Its place has no page, which Free ignores.
        if (painted.Width == 0)
            return default;
        var place = Room(painted.Width, painted.Height);
        Gl.BindTexture(Gl.Texture2D, place.Page!.Texture.Id);
        fixed (uint* pixels = painted.Pixels)
            Gl.TexSubImage2D(Gl.Texture2D, 0, place.Left, place.Top, place.Width, place.Height, Gl.Rgba, Gl.UnsignedByte, pixels);
        return place;
    }

    static Place Room(int width, int height)
    {
        var isLarge = width > Large || height > Large;
        if (!isLarge)
            foreach (var page in pages)
                if (page.IsShared && page.Take(width, height) is { } found)
                    return found;
        var made = isLarge ? new Page(width, height) : new Page(Page.SharedSize, Page.SharedSize);
        pages.Add(made);
        // A new page has room for certain: it is either exactly as large as the picture, or 2048
        // wide and high for one of at most 1024.
        return made.Take(width, height)!.Value;
    }

    public static void Free(Place place)
    {
        if (place.Page is not { } page)
            return;
        page.Give(place);
        // An empty shared page stays as the spare unless another one is empty too; a page of any
        // other size goes as soon as it is empty.
        if (!page.IsEmpty || page.IsShared && !pages.Exists(other => other != page && other is { IsShared: true, IsEmpty: true }))
            return;
        pages.Remove(page);
        page.Dispose();
    }

    /// <summary>Called when the window closes.</summary>
    public static void Forget()
    {
        pages.ForEach(static page => page.Dispose());
        pages.Clear();
    }
}
