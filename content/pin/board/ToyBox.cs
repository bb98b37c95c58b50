using static PullTheString.Cutouts;

namespace PullTheString;

/// <summary>Builds the parts that all kinds of levels have: the wooden block, its pins, and everything in its rooms.</summary>
sealed class ToyBox
{
    /// <summary>Signs in a puzzle's grid that only stand for a picture on the wall, with that picture and its width.</summary>
    static readonly (char Sign, Picture Picture, float Width)[] hangings = [('w', Toys.Window, 1.35f), ('f', Toys.Portrait, 1.05f)];

    public ToyBox(Puzzle puzzle)
    {
        Puzzle = puzzle;
        Root = new($"Level{puzzle.Number}");
        Verdict = Root.Add(new Verdict { Title = puzzle.Name, Goal = puzzle.Says });
        var aftermath = Root.Add(new Aftermath { Puzzle = puzzle.Number });
        Root.Add(new CloseUp { Aftermath = new(Call.To(aftermath, a => a.Begins())) });
        Root.Cutout(BoardPictures.Wood(Board, puzzle.Number), BoardPictures.Width, Depth.Wood, Board.Middle);
        Walls();
        foreach (var (sign, picture, width) in hangings)
        foreach (var at in Board.Find(sign.ToString()))
            Root.Cutout(picture, width, Depth.Furniture + 0.5f, at.Middle).Material!.Tint = Color.White.WithAlpha(0.6f);
    }

    public Puzzle Puzzle { get; }
    public Board Board => Puzzle.Board;
    public SceneObject Root { get; }
    public Verdict Verdict { get; }

    /// <summary>The wood under the lowest rooms.</summary>
    public List<SceneObject> Bottom { get; } = [];

    void Walls()
    {
        foreach (var (first, wide, high) in Board.Blocks())
        {
            var block = Root.Solid(
                "Wood",
                (first.Middle + first.Step(wide - 1, high - 1).Middle) / 2,
                new Vector2(wide, high) * Board.Cell
            );
            if (first.Row + high == Board.Rows)
                Bottom.Add(block);
        }
        const float Thick = 0.26f;
        foreach (var at in Board.Find(@"/\"))
        {
            var along = Vector2.Normalize(new(1, Board[at] == '/' ? 1 : -1));
            Root.Solid("Slope", at.Middle + new Vector2(along.Y, -along.X) * Thick / 2, new(Board.Cell * MathF.Sqrt(2), Thick), along);
        }
    }

    /// <summary>Adds a pin; the caller decides what kind it is.
    /// Its load rests on solid pieces, which disappear as the pin's tip is pulled past them.</summary>
    public PinBar Pin(PinLine line, Tone tone)
    {
        var place = Root.Part($"Pin {line.Number}", line.Head);
        var pin = Root.Part($"Shaft {line.Number}", line.Head);
        pin.LocalRotation = Lying(line.Along);
        pin.Cutout(BoardPictures.Pin(line.Length, tone), line.Length + 2 * BoardPictures.PinMargin, Depth.Pin, new(line.Length / 2, 0));
        pin.Grip(new(line.Length, 0.36f), new(line.Length / 2, 0));
        // The ring can be gripped in front of the shafts, so that a click on it doesn't pull another pin whose shaft crosses it.
        pin.Grip(new(0.56f), depth: -2.5f);

        var bar = place.Add(
            new PinBar
            {
                Shaft = pin,
                Along = line.Along,
                Length = line.Length,
            }
        );
        // Liquid pours from the tip first, so a pin that holds liquid needs several pieces, which disappear one by one.
        // Other pins have a single piece, so that a ball drops straight down instead of rolling off the tip.
        var count = line.HoldsLiquid ? (int)MathF.Ceiling(line.Length / Board.Cell) : 1;
        var piece = line.Length / count;
        bar.Pieces =
        [
            .. Enumerable
                .Range(0, count)
                .Select(i => place.Solid("Piece", line.Along * piece * (i + 0.5f), new(piece, Board.PinThickness), line.Along)),
        ];
        Tags(bar, line);
        bar.Sparkle = place.Burst(Toys.Spark, Color.White, 10, size: 0.3f, speed: 2.4f).Object;
        bar.Sparkle.Active = false;
        return bar;
    }

    /// <summary>Adds the signs of a pin: the key that pulls it, the pins that lock it, and the pins that it freezes.</summary>
    void Tags(PinBar bar, PinLine line)
    {
        var sign = bar.Tags = bar.Object.Sign("Tags");
        var isUpright = line.Along.X == 0;
        var key = sign.Area($"Pull {line.Number}", isUpright ? 68 : MathF.Sign(line.Along.X) * 12, isUpright ? 6 : 66, 54, 54);
        key.Add(new KeyCap { Says = line.Number.ToString(), TakesPointer = true });
        key.Add(
            new Button
            {
                Key = Key.D1 + (line.Number - '1'),
                ClicksAtOnce = true,
                OnClick = new(Call.To(bar, b => b.Tap())),
            }
        );

        if (Puzzle.Keys(line.Number).Any())
        {
            bar.Padlock = Tag(sign, Stickers.Lock, Puzzle.Keys(line.Number), Tone.Plum, line.Along * 128);
        }
        bar.Frost = sign.Show("Frost", Toys.Ice, MathF.Sign(line.Along.X) * 10, 0, 110, 110).Object;
        bar.Frost.Active = false;
        bar.Frost.Add<Pops>();
        Warning(sign, line.Number, isUpright ? new(-108, 6) : new(MathF.Sign(line.Along.X) * 128, -66));
    }

    /// <summary>Adds a snowflake with the numbers of the pins that are frozen by `freezer`, which is another pin or the lift.</summary>
    public void Warning(SceneObject sign, char freezer, Vector2 at)
    {
        if (Puzzle.Jammed(freezer).Any())
            Tag(sign, Toys.Snowflake, Puzzle.Jammed(freezer), Tone.Sky, at);
    }

    static SceneObject Tag(SceneObject sign, Picture picture, IEnumerable<char> pins, Tone tone, Vector2 at)
    {
        var numbers = string.Join(", ", pins);
        var wide = 88 + numbers.Length * 22;
        var tag = sign.Area(picture.Name, at.X, at.Y, wide, 64);
        tag.Add(
            new Tile
            {
                Tone = tone,
                Lip = 6,
                Rim = 4,
                TakesPointer = false,
            }
        );
        tag.Show("Picture", picture, 33 - wide / 2f, 0, 60, 60);
        tag.Word(numbers, tone, 48, 27, 0, wide - 58, 64);
        return tag;
    }

    /// <summary>A round thing that falls and rolls.</summary>
    public SceneObject Thing(Place at, Picture picture, float radius, float width)
    {
        var thing = Root.Part(picture.Name, at.Middle + new Vector2(0, MathF.Max(0, radius - Board.Cell / 2)));
        thing.Add(new SphereCollider { Radius = radius });
        thing.Add(
            new Body
            {
                IsFlat = true,
                Friction = 0.02f,
                Bounce = 0.1f,
                Drag = 0.25f,
                TopSpeed = 8,
            }
        );
        thing.Cutout(picture, width, Depth.Thing);
        return thing;
    }
}
