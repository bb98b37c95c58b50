/*
 * Models small toys and a crystal ball as static Piece objects, with positive z as the front.
 * Simple solids are sunk into one another to form a body, and mirrored parts come from loops over
 * both signs of x. Use stays in force until the next call, so loops that change surface set it
 * again at the start of a pass. Parts inside an At or Tipped block are measured from that block's
 * own origin, and the frame ends with the block.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>What the children forgot to hide.</summary>
static class Toys
{
    public static readonly Piece Blocks = new(
        "Blocks",
        m =>
        {
            // The third block rests on the first two: its y of 0.07 is one block's height and its
            // x of 0.04 lies between theirs. Palette.Toys needs a colour for every entry.
            ReadOnlySpan<(double X, double Y, double Z, double Yaw)> places =
            [
                (0, 0, 0, 10),
                (0.09, 0, 0.02, -14),
                (0.04, 0.07, 0.01, 30),
                (-0.16, 0, 0.10, 50),
                (0.22, 0, 0.16, 20),
            ];
            for (var i = 0; i < places.Length; i++)
            {
                m.Use(Satin, Palette.Toys[i]);
                using (m.At(places[i].X, places[i].Y, places[i].Z, places[i].Yaw))
                {
                    m.Box(0, 0, 0, 0.07, 0.07, 0.07, 0.006);
                    m.Use(Satin, Ivory);
                    // The disc ends at 0.0358 and the block's face is at 0.035, so 0.0008 of it
                    // stands out.
                    m.Plate(Curve.Oval(0, 0.035, 0.034, 0.034, 10), 0.034, 0.0358, 0.0005, round: true);
                }
            }
        }
    );

    /// <summary>A teddy bear in a scarf, sitting with its legs apart.</summary>
    public static readonly Piece Bear = new(
        "Bear",
        m =>
        {
            Color fur = "B07A4A",
                light = "E2BE8C";
            m.Use(Fabric, fur);
            // The body reaches up to 0.24 and the head down to 0.23; the scarf, at about that
            // height, covers the joint.
            m.Puff(0, 0.13, 0, 0.20, 0.22, 0.17, 2.3, 5);
            m.Puff(0, 0.315, 0.005, 0.19, 0.17, 0.17, 2.2, 5);
            foreach (var side in BothSides)
            {
                // The pass ends on the black of the eye, so the second side needs the fur set
                // again.
                m.Use(Fabric, fur);
                m.Ball(side * 0.070, 0.395, 0, 0.065);
                m.Tube(Curve.Through(3, (side * 0.075, 0.20, 0.02), (side * 0.135, 0.15, 0.05), (side * 0.125, 0.085, 0.09)), 0.032, 7);
                m.Tube(Curve.Through(3, (side * 0.055, 0.050, 0.04), (side * 0.095, 0.045, 0.11), (side * 0.115, 0.050, 0.17)), 0.040, 7);
                m.Use(Fabric, light);
                m.Ball(side * 0.118, 0.056, 0.188, 0.055);
                m.Use(Gloss, Soot);
                m.Ball(side * 0.038, 0.335, 0.083, 0.016, 2);
            }
            m.Use(Fabric, light);
            m.Puff(0, 0.288, 0.080, 0.078, 0.060, 0.055, 2.2, 3);
            m.Use(Gloss, Soot);
            m.Ball(0, 0.303, 0.108, 0.020, 2);
            m.Use(Fabric, Teal);
            // The four points ring the neck without repeating the first; closed: true joins the
            // tube's ends.
            m.Tube(Curve.Closed(3, (-0.075, 0.232, 0), (0, 0.225, 0.078), (0.075, 0.232, 0), (0, 0.235, -0.075)), 0.020, 6, closed: true);
            // The loose end of the scarf hangs from 0.225, the height of the ring at the front,
            // down to 0.115.
            m.Box(0.045, 0.115, 0.092, 0.040, 0.11, 0.014, 0.005);
        }
    )
    {
        Top = (0, 0.4, 0),
    };

    /// <summary>A horse that rocks by itself when nobody is looking.</summary>
    public static readonly Piece Horse = new(
        "Toy horse",
        m =>
        {
            m.Use(Satin, Tomato);
            foreach (var x in (ReadOnlySpan<double>)[-0.13, 0.13])
                m.Tube(Curve.Through(4, (x, 0.13, -0.46), (x, 0.035, -0.22), (x, 0.018, 0), (x, 0.035, 0.22), (x, 0.13, 0.46)), 0.022, 6);
            // The rungs lie at the height the rockers have at z = 0.22 and end at their x, so they
            // tie the two together.
            foreach (var z in (ReadOnlySpan<double>)[-0.20, 0.20])
                m.Bar((-0.13, 0.035, z), (0.13, 0.035, z), 0.016, 6);
            Color coat = "F2E2C0",
                mane = "8A5A3A";
            m.Use(Satin, coat);
            m.Puff(0, 0.42, -0.02, 0.20, 0.22, 0.50, 2.6, 5);
            // The body is centred at z = -0.02, so the hips are shifted by as much, to 0.14 and
            // -0.18. The feet spread to x = 0.125, beside the rockers at 0.13.
            foreach (var x in BothSides)
            foreach (var z in BothSides)
                m.Tube(
                    Curve.Line((x * 0.065, 0.38, z * 0.16 - 0.02), (x * 0.125, 0.04, z * 0.22)),
                    0.032,
                    7,
                    swell: static t => 1.2 - 0.4 * t
                );
            m.Tube(Curve.Through(4, (0, 0.44, 0.16), (0, 0.60, 0.25), (0, 0.72, 0.30)), 0.072, 8, swell: static t => 1.15 - 0.3 * t);
            // Everything in this block is measured from the middle of the head, so a new pitch
            // turns muzzle, bridle and nostrils together.
            using (m.Tipped(0, 0.73, 0.37, pitch: 32))
            {
                m.Puff(0, 0, 0, 0.115, 0.125, 0.26, 2.6, 4);
                m.Use(Satin, "D99A6C");
                m.Puff(0, -0.006, 0.092, 0.122, 0.122, 0.1, 2.4, 4);
                m.Use(Satin, Tomato);
                // The bridle is 0.011 wider and higher than the head, so a thin band of it shows
                // all round.
                m.Puff(0, 0, 0.022, 0.126, 0.136, 0.022, 3, 4);
                m.Use(Gloss, Soot);
                foreach (var x in BothSides)
                    m.Ball(x * 0.034, 0.018, 0.134, 0.016, 2);
            }
            m.Use(Fabric, mane);
            // Six tufts climb the back of the neck, from y 0.54, z 0.145 to y 0.78, z 0.265.
            for (var i = 0; i < 6; i++)
                m.Ball(0, 0.54 + i * 0.048, 0.145 + i * 0.024, 0.085, 2);
            m.Tube(Curve.Through(3, (0, 0.46, -0.26), (0, 0.44, -0.36), (0, 0.28, -0.39)), 0.030, 6);
            // Ears and eyes are placed in the horse's own space, outside the tipped block, so they
            // must be moved by hand when the head moves.
            foreach (var x in BothSides)
            {
                m.Use(Satin, coat);
                m.Lathe(x * 0.040, 0.79, 0.31, [(0.020, 0), (0.018, 0.03), (0, 0.06)], 6);
                m.Use(Gloss, Ivory);
                m.Puff(x * 0.05, 0.765, 0.365, 0.03, 0.05, 0.05, 2, 3);
                m.Use(Gloss, Soot);
                m.Ball(x * 0.058, 0.762, 0.372, 0.026, 2);
            }
            m.Use(Satin, SkyBlue);
            m.Puff(0, 0.535, -0.04, 0.22, 0.05, 0.24, 5, 3);
            m.Use(Satin, Tomato);
            // The handle passes through the neck, whose curve runs by y = 0.66 at about this z.
            m.Bar((-0.15, 0.66, 0.27), (0.15, 0.66, 0.27), 0.014, 6);
        }
    )
    {
        // The solid stops at 0.62, so the head rises above it, and at 0.80 long it is shorter than
        // the rockers.
        Solids = [new(0.34, 0.62, 0.80)],
        IsLoose = true,
    };

    /// <summary>A toy car, left where somebody is sure to trip over it.</summary>
    public static readonly Piece Car = new(
        "Toy car",
        m =>
        {
            m.Use(Gloss, SkyBlue);
            m.Puff(0, 0.085, 0, 0.17, 0.085, 0.32, 5, 5);
            m.Puff(0, 0.145, -0.02, 0.145, 0.095, 0.17, 4, 4);
            m.Use(Gloss, "E8F4FA");
            // The window block is 0.003 wider than the cabin but 0.02 shorter, so glass shows at
            // the sides.
            m.Puff(0, 0.147, -0.02, 0.148, 0.052, 0.150, 5, 3);
            m.Use(Gloss, Sun);
            foreach (var x in (ReadOnlySpan<double>)[-0.05, 0.05])
                m.Ball(x, 0.090, 0.150, 0.032);
            // A lathe turns about the upright axis, so each wheel is rolled a quarter turn, with
            // the sign of x making both hubs face outward. The axle height of 0.045 equals the
            // wheel's radius, which puts the tyre on the floor.
            foreach (var x in BothSides)
            foreach (var z in (ReadOnlySpan<double>)[-0.10, 0.10])
                using (m.Tipped(x * 0.072, 0.045, z, roll: x * -90))
                {
                    m.Use(Matt, Soot);
                    m.Lathe(0, 0, 0, [(0.045, 0), (0.045, 0.024), (0.036, 0.030), (0, 0.030)], 12);
                    m.Use(Gloss, Tomato);
                    // The hub starts 0.001 inside the tyre's face at 0.030 and domes out to 0.035.
                    m.Lathe(0, 0.029, 0, [(0.020, 0), (0, 0.006)], 8);
                }
        }
    )
    {
        IsLoose = true,
    };

    /// <summary>A crystal ball that knows who did it.</summary>
    public static readonly Piece CrystalBall = new(
        "Crystal ball",
        m =>
        {
            m.Use(Metal, Brass);
            m.Lathe(0, 0, 0, [(0.085, 0), (0.080, 0.012), (0.045, 0.030), (0.060, 0.050), (0.050, 0.052)], 14);
            m.Use(Gloss, "9FD0E8");
            // The ball's lowest point is 0.135 - 0.095 = 0.04, so it sinks about 0.01 into the rim
            // of the stand.
            m.Puff(0, 0.135, 0, 0.19, 0.19, 0.19, 2, 6);
            m.Use(Glow, "E9F8FF");
            m.Ball(0.035, 0.185, 0.055, 0.022, 2);
        }
    )
    {
        Top = (0, 0.24, 0),
    };
}
