using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.CatMode;

/// <summary>Valentines: plump hearts trimmed with lace, on a stick for waving.
/// The origin is the heart's tip, where the stick begins.</summary>
static partial class CatLooks
{
    const double HeartWidth = 0.42,
        // The picture is a little wider than the heart that is cut out of it.
        PictureWidth = HeartWidth * 1.12,
        PictureMiddle = 0.225;

    public static void ValentineStick(MeshBuilder m)
    {
        m.Use(Satin, Ivory);
        m.Bar((0, 0.04, 0), (0, -0.24, 0), 0.012);
        m.Use(Satin, Sun);
        foreach (var side in BothSides)
            using (m.Tipped(0, -0.005, 0.03, roll: side * 62))
                m.Puff(0, 0.045, 0, 0.05, 0.085, 0.03, 2.4, 4);
        m.Ball(0, -0.005, 0.035, 0.036);
    }

    /// <summary>Her valentine, with the cat on it.</summary>
    public static void CatInAHeart(MeshBuilder m) => Card(m, cat, HeartShape.Whole(HeartWidth));

    public static void LeftOfABrokenHeart(MeshBuilder m) => Card(m, cat, BrokenHeart(-1));

    public static void RightOfABrokenHeart(MeshBuilder m) => Card(m, cat, BrokenHeart(1));

    /// <summary>The cat's valentine, with a fish on it.</summary>
    public static void FishInAHeart(MeshBuilder m)
    {
        Card(m, fish, HeartShape.Whole(HeartWidth));
        // A bow on the back, because the back is seen first.
        m.Use(Gloss, "FFC0D6");
        using (m.Tipped(0.1, PictureMiddle + 0.08, -0.034, roll: -35))
            m.Puff(0, 0, 0, 0.044, 0.095, 0.01, 2, 4);
    }

    static readonly Material cat = Printed("Cat in a heart", CatPictures.CatInAHeart),
        fish = Printed("Fish in a heart", CatPictures.FishInAHeart);

    static Material Printed(string name, Picture picture) =>
        new(name)
        {
            Picture = picture,
            Tile = (float)PictureWidth,
            Roughness = 0.3f,
            Shine = 0.08f,
            Glow = 0.2f,
        };

    /// <summary>A heart puffed up on both sides, with the picture on the front.</summary>
    static void Card(MeshBuilder m, Material picture, (double X, double Y)[] shape)
    {
        const double Thick = 0.034,
            Bevel = 0.024;
        using (m.At(0, PictureMiddle, 0))
            CutOut(m, picture, shape, Thick, Bevel);
        m.Use(Gloss, CatPictures.HeartRed);
        using (m.Tipped(0, PictureMiddle, 0, yaw: 180))
            m.Plate([.. shape.Select(at => (-at.X, at.Y))], 0, Thick, Bevel, round: true);
        m.Use(Satin, Color.White);
        // Lace all round, but not along the crack of a broken heart.
        foreach (var (x, y) in shape.Where((at, i) => i % 2 == 0 && (Math.Abs(at.X) > 0.04 || at.Y < -0.15)))
            m.Puff(x, PictureMiddle + y, 0, 0.068, 0.068, 0.018, 2.4, 3);
    }

    /// <summary>Cuts a shape out of a picture. The picture's centre is at the origin.</summary>
    static void CutOut(MeshBuilder m, Material picture, (double X, double Y)[] shape, double thick, double bevel)
    {
        const double Half = PictureWidth / 2;
        m.Use(picture);
        // A picture's coordinates run to the right and down, so the shape is cut out upside down.
        using (m.Tipped(Half, Half, 0, roll: 180))
            m.Plate([.. shape.Select(at => (Half - at.X, Half - at.Y))], 0, thick, bevel, round: true);
    }

    /// <summary>A postage stamp with the cat on it. No post office sells these. The stamp's centre is at the origin.</summary>
    public static void Stamp(MeshBuilder m)
    {
        const double Wide = 0.185,
            High = 0.215;
        m.Use(Satin, Color.White);
        m.Plate([(-Wide, -High), (Wide, -High), (Wide, High), (-Wide, High)], -0.008, 0.008, 0.003, hasBack: true);
        for (var i = -4; i <= 4; i++)
            foreach (var side in BothSides)
            {
                m.Puff(i * Wide / 4, side * High, 0, 0.032, 0.044, 0.016, 4, 3);
                m.Puff(side * Wide, i * High / 4, 0, 0.044, 0.036, 0.016, 4, 3);
            }
        using (m.At(0, 0, 0.004))
            CutOut(m, cat, [(-0.15, -0.18), (0.15, -0.18), (0.15, 0.18), (-0.15, 0.18)], 0.01, 0.004);
    }

    /// <summary>One side of a heart, up to a jagged crack.</summary>
    static (double X, double Y)[] BrokenHeart(int side) =>
        [.. HeartShape.Side(HeartWidth).Select(at => (at.X * side, at.Y)), (0.012, -0.125), (-0.03, -0.07), (0.03, -0.015), (-0.025, 0.04)];
}
