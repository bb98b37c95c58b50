/*
 * Fills the liquid places of a board with small separate drops whose look and tag come from a
 * table keyed by board sign. Pour visits each matching place, spreads six drops in it and lets
 * Make dress them; water and lava drops also get a Fluid that refers to one shared hidden stone.
 * Loop supplies two silent sounds for the Gurgle on the common parent. Fill tells other code
 * whether a sign belongs to the table.
 */
namespace PullTheString;

/// <summary>Puts drops into all places of a board that hold water, lava, embers or paint.</summary>
static class Liquids
{
    /// <param name="Light">Each drop gets a colour between Dark and Light, so that the player can see the flow.</param>
    /// <param name="Specks">The specks that rise from some of the drops.</param>
    sealed record Kind(string Tag, Color Dark, Color Light, float Thickness, Picture? Specks = null, Picture? Picture = null);

    // csharpier-ignore
    static readonly Dictionary<char, Kind> kinds = new()
    {
        ['~'] = new(PinTags.Water, "35AEF4", "52C2FF", 0.05f, Toys.Bubble),
        ['%'] = new(PinTags.Lava,  "F03A1C", "FFA524", 0.5f, Toys.Spark),
        ['*'] = new(PinTags.Fire,  "FFD9C0", "FFFFFF", 0.1f, Toys.Spark, Toys.Ember),
        ['g'] = new(PinTags.Paint, "72CC2E", "A6E84A", 0.12f, Toys.Bubble),
        ['p'] = new(PinTags.Paint, "F556A8", "FF86C6", 0.12f, Toys.Bubble),
    };

    const int InPlace = 6;

    public static bool Fill(char sign) => kinds.ContainsKey(sign);

    public static void Pour(ToyBox box)
    {
        // A board without these signs gets no parent part, no stone and no running sound loops.
        if (!box.Board.Has(string.Concat(kinds.Keys)))
            return;
        // The puzzle number is the seed, so a puzzle gets the same sizes, tilts and colours each
        // time. Adding or reordering draws in Make changes all the drops that follow.
        var random = new Random(box.Puzzle.Number);
        var drops = box.Root.Part("Liquids");
        var stone = Stone(drops);
        drops.Add(new Gurgle { Pouring = Loop(drops, "pin_pouring"), Hissing = Loop(drops, "pin_hiss") });
        foreach (var (sign, kind) in kinds)
        foreach (var at in box.Board.Find(sign.ToString()))
            for (var i = 0; i < InPlace; i++)
            {
                // Three rows of two drops, at -1/3, 0 and 1/3 of a cell in height. The middle row
                // is shifted sideways: x is -0.35 and 0.15 in the outer rows, -0.15 and 0.35 in
                // the middle one. i / 2 has to stay an integer division for this.
                var within = new Vector2((i % 2 - 0.5f) / 2 + (i / 2 % 2 - 0.5f) / 5, (i / 2 - 1) / 3f) * Board.Cell;
                var drop = drops.Part(kind.Tag, at.Middle + within);
                Make(drop, kind, random);
                // Only the first drop of a place streams specks, and only on every second place,
                // like the dark fields of a chessboard; the other drops pass null on.
                var specks =
                    i == 0 && (at.Column + at.Row) % 2 == 0 ? drop.Stream(kind.Specks, Color.White, 1.2f, 0.17f, 0.35f).Object : null;
                if (kind.Tag is PinTags.Water or PinTags.Lava)
                    drop.Add(new Fluid { Stones = stone, lavaEffect = specks });
            }
    }

    static void Make(SceneObject drop, Kind kind, Random random)
    {
        drop.Tag = kind.Tag;
        drop.LocalAngles = new(0, 0, kind.Picture == null ? 0 : random.Next(-30, 30));
        // Drops of equal size would settle in a stiff pattern instead of flowing.
        var radius = 0.1f + 0.02f * random.NextSingle();
        drop.Add(
            new Drop
            {
                Radius = radius,
                Thickness = kind.Thickness,
                Color = kind.Dark.Towards(kind.Light, random.NextSingle()),
                Picture = kind.Picture,
            }
        );
        // Both paints, 'g' and 'p', carry the same tag, so both get BlendingColor and the other
        // kinds do not.
        drop.Add(new MetaballParticleClass { BlendingColor = kind.Tag == PinTags.Paint });
    }

    /// <summary>
    /// One hidden stone serves all water and lava drops of the board. Its steam is a single speck
    /// that rises through negative gravity, grows from 0.35 to 0.9 and fades to clear.
    /// </summary>
    static SceneObject Stone(SceneObject parent)
    {
        var stone = parent.Part("Stone", shown: false);
        stone.Tag = PinTags.Stone;
        stone.Layer = PinLayers.Ground;
        stone.Add(new Drop { Thickness = 1, Picture = Toys.Pebble });
        stone.Add(new SphereCollider { Radius = 0.125f });
        stone.Add(new Fluid { objectType = Fluid.ObjectType.stone });
        stone.Add<Pebble>();
        var steam = stone.Burst(null, "FFFFFFB0", 1, size: 0.35f, speed: 1.3f);
        steam.Gravity = -0.5f;
        steam.EndSize = 0.9f;
        steam.EndColor = Color.Clear;
        return stone;
    }

    /// <summary>
    /// The loop runs from the start but at volume 0, so it stays unheard until its volume is
    /// raised.
    /// </summary>
    static AudioSource Loop(SceneObject on, string sound) =>
        on.Add(
            new AudioSource
            {
                Clip = Clip(sound),
                Loop = true,
                PlaysOnWake = true,
                Volume = 0,
            }
        );
}
